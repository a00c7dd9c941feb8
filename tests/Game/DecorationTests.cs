using Fortress.Game;
using Fortress.LocalServer;
using static Fortress.Tests.Game.CardRoomTests;

namespace Fortress.Tests.Game;

/// <summary>What players show of themselves is chosen and kept in the card room.</summary>
[Collection(nameof(GameRun))]
public class DecorationTests
{
    [Fact]
    public void Flag_sticker_and_cover_are_chosen_by_their_place_in_the_list_that_the_server_sent()
    {
        using GameRun game = Start(player => player.Decorations.UnionWith(["KingPalace_Flag", "GrunvelMissile_FlagSticker"]));
        game.Until(() => Server_Card_Scenes.BadgsClass is not null);
        Assert.Equal(["SwordsManCard_Flag", "KingPalace_Flag"], Server_Card_Scenes.FlagClass!.Owned);
        Assert.Equal(["SwordsManCard_FlagSticker", "GrunvelMissile_FlagSticker"], Server_Card_Scenes.FlagStickerClass!.Owned);
        Assert.Equal(["SwordsManCard_CoverCard"], Server_Card_Scenes.CoverCardClass!.Owned);

        UseButton_CustomizePage.FlagSelected_Name = "Flag_2";
        UseButton_CustomizePage.StickerFlagSelected_Name = "FlagSticker_2";
        UseButton_CustomizePage.CoverSelected_Name = "CoverCard_1";
        ClickedFlagsInScroller.FlagName_Selected = Server_Card_Scenes.FlagClass[2];
        ClickedFlagStickersInScroller.FlagStickerName_Selected = Server_Card_Scenes.FlagStickerClass[2];
        ClickedCoverCardsInScroller.CardCoverName_Selected = Server_Card_Scenes.CoverCardClass[1];
        Server_Card_Scenes.SaveDecoritionChanges_BT = Server_Card_Scenes.SaveCoverCardChanges_BT = true;
        game.Pass(2);

        (string?, string?, string?) chosen = ("KingPalace_Flag", "GrunvelMissile_FlagSticker", "SwordsManCard_CoverCard");
        Player stored = Stored(game);
        Assert.Equal(chosen, (stored.Flag, stored.FlagSticker, stored.CardCover));
        foreach (KeyedRecord told in (KeyedRecord[])[Server_Card_Scenes.UserClass_CardScenes!, Server.DSJson1!])
            Assert.Equal(chosen, (told.Text("Flag"), told.Text("FlagStiker"), told.Text("CardCover")));
    }

    /// <summary>K is earned by killed cards, W by battles won, and C, of which nothing is earned yet, by opened chests.</summary>
    [Theory]
    [InlineData("K1 W2", "K W -")]
    [InlineData("K1 W2 K2", "- K -")]
    [InlineData("K1 W2 W3 K3", "- - K")]
    [InlineData("K1 K1 W1", "W - -")]
    [InlineData("K1 C2", "K - -")]
    public void A_badge_is_worn_in_one_place(string choices, string worn)
    {
        using GameRun game = Start(player => (player.Deeds.Attack.Killed, player.Deeds.Attack.Won) = (60, 30));
        game.Until(() => Server_Card_Scenes.BadgsClass is not null);
        foreach (string choice in choices.Split(' '))
        {
            UseButton_CustomizePage.BadgeSelected_Name = choice[0] switch
            {
                'K' => "AllKilledCards_Badg",
                'W' => "AllWinnedGames_Badg",
                _ => "AllOpenedChests_Badg",
            };
            ClickedBadge_CustomizePage.Badges_NumberPlace = $"Badge{choice[1]}";
            Server_Card_Scenes.SaveDecoritionChanges_BT = true;
            game.Pass(1);
        }

        string?[] expected = [.. worn.Split(' ').Select(badge => badge switch { "K" => "AllKilledCards_Badg1", "W" => "AllWinnedGames_Badg1", _ => null })];
        Assert.Equal(expected, Stored(game).Badges);
        foreach (KeyedRecord told in (KeyedRecord[])[Server_Card_Scenes.UserClass_CardScenes!, Server.DSJson1!, game.World.Assets.MainData])
            Assert.Equal(expected, new[] { "Badg1", "Badg2", "Badg3" }.Select(place => told.Text(place)));
    }
}
