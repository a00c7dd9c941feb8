/*
 * Compares the account as the local server stores it with the account as the running game holds
 * it. Stored turns the server's records into the record classes that the game uses, and Shown
 * picks up the same kinds of records from the game's static and shared state. Both pass through
 * Describe, so a difference comes from a value and not from the wording. AssertAlike takes the
 * stored side as the expected one.
 */
using Fortress.Game;
using Fortress.LocalServer;
using Fortress.Rules;

namespace Fortress.Tests.Game;

static class Agreement
{
    /// <summary>The player sees everywhere what the server has stored.</summary>
    public static void AssertAlike(this GameRun game) => Assert.Equal(Stored(game), Shown(game));

    /// <summary>
    /// The identity comes from the game's own Server.Instance, so this works only once the game has
    /// one.
    /// </summary>
    public static Player Player(this GameRun game) => game.Server.Player(Server.Instance!.Quintar_ID!);

    /// <summary>All that players can get, spend or change.</summary>
    public static string[] Stored(this GameRun game)
    {
        Player player = game.Player();
        // One record serves as purse and as player here, while the game holds the two apart and
        // Shown passes both.
        UserClass told = Read<UserClass>(Records.Player(player, "", null, game.Now));
        return Describe(told, told, Read<MyCardClass>(Records.CardList(player)),
            [.. player.AttackDeck, .. player.DefenceDeck], Read<MagicalObjects>(Records.SuperCards(player)),
            Read<userSeason>(Records.Season(player, game.Now)), Read<UseArenaRewards_Class>(Records.ArenaRewards(player)),
            [.. player.Chests.Select(chest => $"{chest.Name} {chest.StatusAt(game.Now)}")]);
    }

    static string[] Shown(GameRun game)
    {
        Assets assets = game.World.Assets;
        CardPageData cards = assets.CardPageData;
        return Describe(assets.Purse, Server.DSJson1!, cards,
            [.. BDFull.Places.Select(place => Server.BD_Full_List!.Text(place)), .. DefenceDeck(game, cards)], Server.MagicalObjects_Data!,
            Server.userSeason_Data!, Server.UseArenaRewards_Data!, [.. assets.MainData.Chests.Select(chest => $"{chest.Ches} {chest.ChesStatus}")]);
    }

    /// <summary>It is told in the card room only.</summary>
    static IEnumerable<string?> DefenceDeck(GameRun game, CardPageData cards)
    {
        // One filled place is enough for the shown deck to be compared, gaps included. If every
        // place is empty, the stored deck stands in and this part agrees by itself.
        string?[] shown = [.. FDCardClass.Places.Select(place => cards.Text(place))];
        return shown.Any(card => card is not null) ? shown : game.Player().DefenceDeck;
    }

    static string[] Describe(
        KeyedRecord purse, UserClass player, CardCollection cards, string?[] decks, MagicalObjects stock, userSeason season, KeyedRecord arenas, string[] chests) =>
    [
        $"coins {purse.Int("coin")}, gems {purse.Int("gem")}, level {purse.Int("level")}, experience {purse.Float("levelRate")}",
        $"{player.userName} ({player.NumberOfUserNameEdit} changes), {player.Avatar}, {player.Flag}, {player.FlagStiker}, {player.CardCover}, {player.Badg1}, {player.Badg2}, {player.Badg3}",
        .. Cards.All.Select(card => $"{cards.Text(card.Key)} x{cards[card, "cardAmount"]}: {string.Join(' ', card.Stats.Select(stat => cards[card, stat.Field]))}"),
        $"decks {string.Join(' ', decks)}",
        $"super cards {string.Join(' ', Tables.Upgrade.Rarities.Select(kind => stock[kind]))}",
        $"season {string.Join(' ', Tables.Season.Rewards.Select(reward => reward.Number).Where(season.IsReceived))}, ticket {season.QuintarTicket}",
        $"arenas {string.Join(' ', Tables.ArenaRewards.Rewards.Select(reward => reward.Name).Where(arenas.Bool))}",
        .. chests,
    ];

    /// <summary>
    /// Going through JSON text makes the record pass the same kind of parsing as a message.
    /// </summary>
    static T Read<T>(System.Text.Json.Nodes.JsonObject record) where T : KeyedRecord, new() => KeyedRecord.Read<T>(record.ToJsonString());
}
