/*
 * Puts the pages of a two-player battle over a board and plays the server's part. Once the cards
 * lie there, Opening calls Begin, which writes the dealt cards into a record, reads it back as the
 * battle's data and adds a Connection. That raises the start flags, runs the sample's own opening
 * and waits until all parts are ready. Begin, Open and End are static, so that other boards can
 * use them as well. Much of the state is static too and outlives a scene, which is why Begin sets
 * it anew.
 */
using System.Text.Json.Nodes;

namespace Fortress.Gallery;

/// <summary>The board with the pages around a battle between two players, as the server might send them.</summary>
public class AroundBattle : BattleField
{
    /// <param name="opening">What happens when they lie there.</param>
    public AroundBattle(Action<BattlePages, GameSceneData> opening) => Opening = field => Begin(field, opening);

    /// <summary>
    /// Holds the players only; Record adds the cards, since they depend on what the board was
    /// dealt.
    /// </summary>
    const string Players = """
        {"BattleID": "B1", "Turn": true, "TurnNumber": 1,
        "userName_Player": "شیر البرز", "level_Player": 14, "cup_Player": 540, "Flag_Player": "KingPalace_Flag", "QuintarTicket_Player": true,
        "StikerFlag_Player": "AssassinationToTheKingsLife_FlagSticker", "CardCover_Player": "SwordsManCard_CoverCard",
        "BADG1_Player": "AllWinnedGames_Badg3", "BADG2_Player": "AllSuccessfulDefense_Badg4", "BADG3_Player": "BattleWonWithDRCard_Badg2",
        "userName_Opponent": "آریوبرزن", "level_Opponent": 13, "cup_Opponent": 528, "Flag_Opponent": "SwordsManCard_Flag",
        "StikerFlag_Opponent": "SwordsManCard_FlagSticker", "CardCover_Opponent": "FromTheFuture_CoverCard",
        "BADG1_Opponent": "AllKilledCards_Badg0", "BADG2_Opponent": "OneYearOfPlaying_Badg"}
        """;

    /// <summary>Lays the pages over a board, and hands them the battle.</summary>
    public static void Begin(BattleField field, Action<BattlePages, GameSceneData> opening)
    {
        GameSceneData data = field.World.Assets.GameSceneData;
        // Teach sets this to false, so it has to be restored for a battle that comes after a
        // lesson. Teach runs as an opening, later than this line, and so still has its way.
        Server.PassedTutorial = true;
        // Flags left from an earlier battle would let Connection open the way at once.
        Array.Clear(Server_Game_Scene.Start_Game);
        BattlePages pages = field.Add(new BattlePages(field.World, field.Board, () => { }));
        Server_Game_Scene.Game_DataClass = KeyedRecord.Read<GameDataClass>(Record(data).ToJsonString());
        data.savedData(Server_Game_Scene.Game_DataClass);
        // Added after the data has been saved, because its Started runs the opening, which may
        // change that data, as End does.
        field.Add(new Connection(pages, () => opening(pages, data)));
    }

    /// <summary>The board lies open.</summary>
    public static void Open(BattlePages pages) => pages.loadpage.Active = pages.IntroPage.Active = false;

    /// <summary>A new player has come to this step of the tutorial.</summary>
    public static void Teach(BattlePages pages, int step)
    {
        Open(pages);
        (Server.PassedTutorial, Server.TutorialStep) = (false, step);
    }

    /// <summary>The battle has been decided.</summary>
    public static void End(BattlePages pages, GameSceneData data, int kills, int losses, string? chest)
    {
        Open(pages);
        // Exactly one of the two end pages is asked for, as their flags are opposites. A win
        // brings 45 coins and a cup value of 30, anything else 0 and 10.
        bool won = Ending.IsWon(kills, losses);
        (data.ItsEndGame, data.TurnNumber, data.CoinReward, data.PLYCupValue, data.chest) = (true, 15, won ? 45 : 0, won ? 30 : 10, chest);
        (data.Player.NumberKilledCard, data.Player.Score) = (kills, Ending.Stars(kills));
        (data.Opponent.NumberKilledCard, data.Opponent.Score) = (losses, Ending.Stars(losses));
        (EndGamePages.Init_WinPage, EndGamePages.Init_GameOverPage) = (won, !won);
    }

    static JsonObject Record(GameSceneData data)
    {
        JsonObject record = JsonNode.Parse(Players)!.AsObject();
        foreach ((string side, BattleSide cards) in new[] { ("Player", data.Player), ("Opponent", data.Opponent) })
        {
            // Places count from 0 but the record's keys from 1: the player's first card becomes
            // Card1_Player, HealthCard1_Player and PowerCard1_Player.
            foreach ((int place, BattleCard card) in cards.Cards.Index())
            {
                record[$"Card{place + 1}_{side}"] = card.Id;
                record[$"HealthCard{place + 1}_{side}"] = card.Health;
                record[$"PowerCard{place + 1}_{side}"] = card.Power;
            }
        }
        return record;
    }

    /// <summary>Does what the battle's connection does: asks everybody to begin, and opens the way when all are ready.</summary>
    sealed class Connection(BattlePages pages, Action opening) : Component
    {
        protected override void Started()
        {
            // These flags ask the parts of the pages to set themselves up, so the pages must
            // already be on the field.
            PlayGround_Init.init_PlayGround = Flag_Init.init_Flag = InitCupIcons_StartPage.init_CupIcon = true;
            InitBadges_IntroPage.Init_BadgIcon = LevelCardsController.StartInitLevelCards = InitMusicBackground.init_BackgroundMusic = true;
            opening();
        }

        protected override void Update()
        {
            // Entry 0 is left out of the question. Once the others are true, the lines below run
            // again in each frame, so loadpage cannot be shown again while this component is at
            // work.
            if (!Server_Game_Scene.Start_Game[1..].All(ready => ready))
                return;
            pages.loadpage.Active = false;
            pages.IntroPage.Animator.Set("OffIntroPage", true);
        }
    }
}
