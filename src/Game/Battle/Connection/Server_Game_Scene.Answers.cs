using System.Text.Json;

namespace Fortress.Game;

// What the battle hears from the server.
public sealed partial class Server_Game_Scene
{
    /// <summary>One side acts once in so many seconds; what comes sooner is a repeat.</summary>
    const float ActionLatch = 3;

    EndGameResult? DSJson2;

    protected override IEnumerable<Answer> Answers() =>
    [
        new("gameData", "VerifySendStartGame", "Verify_SendStartGame", 2, json =>
        {
            if (Game_DataClass is null)
                savedData(KeyedRecord.Read<GameDataClass>(json));
        }),
        new("ResultEndGame", "VerifySendEndGame", "Verify_SendEndGame", 2, json =>
        {
            if (DSJson2 is null)
                savedDataEndGameResult(DSJson2 = KeyedRecord.Read<EndGameResult>(json));
        }),
        .. Enum.GetValues<Party>().SelectMany(ActionsOf),
    ];

    /// <summary>The server names the action that a card plays, in an event for each slot.</summary>
    IEnumerable<Answer> ActionsOf(Party side)
    {
        string? lastResponse = null;
        for (int slot = 1; slot <= 6; slot++)
        {
            int index = slot - 1;
            yield return new Answer($"ActionAnim_{side}{slot}", $"Verify_Hit_{side}", $"VerifyHit{side}", ActionLatch, json =>
            {
                var action = KeyedRecord.Read<NamedAction>(json);
                if ((action.Response_ID is string response && response == lastResponse) || (side == Party.OPP && GameSceneData.ItsEndGame))
                    return;
                lastResponse = action.Response_ID;
                SideActions actions = SideActions.Of(side);
                actions.AnimNameFromServer[index] = action.Name(side);
                actions.GetActionFromServer = true;
            })
            { Family = $"ActionAnim_{side}" };
        }
    }

    /// <summary>The battle has come: everybody who prepares a part of it may begin.</summary>
    void savedData(GameDataClass battle)
    {
        if (battle.BattleID is null)
            throw new JsonException("A battle has no id.");
        Game_DataClass = battle;
        GameSceneData.savedData(battle);
        AddProgress(10);
        initGame.init_Game = true;
        PlayGround_Init.init_PlayGround = Flag_Init.init_Flag = InitCupIcons_StartPage.init_CupIcon = true;
        InitBadges_IntroPage.Init_BadgIcon = LevelCardsController.StartInitLevelCards = InitMusicBackground.init_BackgroundMusic = true;
    }

    /// <summary>The battle is decided. Home counts cups and coins when the player comes back.</summary>
    void savedDataEndGameResult(EndGameResult result)
    {
        GameSceneData.ItsEndGame = true;
        (GameSceneData.newPLYCup, GameSceneData.PLYCupValue) = (result.newPLYCup, result.PLYCupValue);
        (GameSceneData.Player.Score, GameSceneData.Opponent.Score) = (Stars(result.PLYScore), Stars(result.OPPScore));
        MainData home = assets.MainData;
        home.Score = result.PLYScore;

        if (!result.PlayerStatus)
        {
            if (result.newPLYCup >= 0)
                home.new_Cup = result.newPLYCup == 0 ? MainData.NoCupsLeft : result.newPLYCup;
            EndGamePages.Init_GameOverPage = true;
            return;
        }

        GameSceneData.chest = result.chest is { Length: > 0 } chest ? chest : "NotValidChest";
        GameSceneData.CoinReward = home.CoinRW = result.CoinReward;
        home.Purse.Add(coins: result.CoinReward);
        home.new_Cup = result.newPLYCup;
        home.PlaceChest(GameSceneData.chest);
        EndGamePages.Init_WinPage = true;
    }

    /// <summary>There are three to earn; any other number shows none.</summary>
    static int Stars(int score) => score is > 0 and <= 3 ? score : 0;
}
