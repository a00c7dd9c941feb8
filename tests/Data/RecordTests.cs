/*
 * Checks how records turn into JSON and back, and which input they refuse. For the names, a new
 * record is written out, each value is replaced by one that isn't its default, and the result must
 * survive reading and writing unchanged. The other tests feed hand-written JSON to
 * KeyedRecord.Read and mark the line between what is passed over (missing and unknown names) and
 * what makes the whole record fail (values of the wrong kind or range).
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using Fortress.Game;
using Fortress.Rules;

namespace Fortress.Tests.Data;

public class RecordTests
{
    /// <summary>Every value set, so that a name spelled otherwise on one side would show.</summary>
    static JsonObject Filled(KeyedRecord record)
    {
        // The record's own output supplies the names and tells the kind of each value, so a new
        // property is covered without a change here.
        var json = JsonNode.Parse(record.Write())!.AsObject();
        int number = 1;
        // The copy is needed because the loop writes into the object that it walks through.
        foreach ((string name, JsonNode? value) in json.ToArray())
            json[name] = value?.GetValueKind() switch
            {
                null => "text " + number++,
                JsonValueKind.Number => number++,
                _ => true,
            };
        return json;
    }

    /// <summary>
    /// The count catches a value added or lost, the names catch a spelling that is wrong in both
    /// directions. A name that is written but not read would come back with its default and break
    /// the last comparison, which doesn't mind the order.
    /// </summary>
    static void ReadsAndWrites<T>(int values, params string[] names) where T : KeyedRecord, new()
    {
        JsonObject sent = Filled(new T());
        Assert.Equal(values, sent.Count);
        Assert.All(names, name => Assert.True(sent.ContainsKey(name), name));
        Assert.True(JsonNode.DeepEquals(sent, JsonNode.Parse(KeyedRecord.Read<T>(sent.ToJsonString()).Write())));
    }

    [Fact]
    public void Records_have_the_names_that_the_server_uses()
    {
        // Spellings such as "Badg3" and "Ches4" are part of what is exchanged with the server and
        // can't be tidied on this side alone.
        ReadsAndWrites<UserClass>(51, "_id", "QuintarID", "FlagStiker", "Badg3", "Ches4", "ChesStatus1", "ChesDate2", "__v", "Response_ID");
        // Beside the values of each card stand its id, its copies, and how many more of them the player can take.
        ReadsAndWrites<MyCardClass>(Cards.All.Sum(card => card.Fields.Length + 3) + 1,
            "ECHDcard", "ECHDhealth", "ECHDpower", "ECHDcardAmount", "GRpower2", "WBLKSelfAddpower", "SPXpower1", "RLDSpowerPlus", "GNBSpower3", "ARLVReversehealth", "MSKpower2", "IBVKpower1", "DJcardAmount", "Response_ID");
        ReadsAndWrites<BDFull>(7, "cardBD", "cardBD5");
        ReadsAndWrites<FDCardClass>(7, "cardFD", "cardFD5");
        ReadsAndWrites<MagicalObjects>(7, "userID", "LegendarySuperCards");
        ReadsAndWrites<UseArenaRewards_Class>(101, "Reward1", "Reward100");
        ReadsAndWrites<userSeason>(187, "QuintarTicket", "RewardName_1", "RewardValue_60", "Received_RW_60", "EndOfSeasonDate");
        // Five names for each of 100 places, and one value beside them, make 501.
        ReadsAndWrites<LeaderBoard_Data>(501, "userName_1", "cup_37", "Avatar_99", "userID_100", "QuintarTicket_100");
        ReadsAndWrites<Profile_Data_Class>(12, "BD_3Score_Won", "maxCupDoc");
        ReadsAndWrites<Profile_LB_User_Data_Class>(22, "userName", "FD_total_Killed");
        ReadsAndWrites<BattleDeckReports_Class>(251, "createdAt_1", "ReceivedCup_Player_10", "Card6_Opponent_10");
        ReadsAndWrites<FortressDefensiveReports_Class>(251, "GameResult_10", "ReceivedCup_Opponent_1", "Card1_Player_1");
        // Each badge has one value for the badge and one for its number, and again one stands
        // beside them all.
        ReadsAndWrites<Badgs_Class>(2 * Tables.Badges.All.Length + 1,
            "MaxLVLCards_Badg", "MaxLevelCards_Number", "YearsOfPlaying_Badg", "BattleWonWithDJCard_Number");
        ReadsAndWrites<CoverCard_Class>(101, "CardCover_1");
        ReadsAndWrites<Flag_Class>(101, "Flag_100");
        ReadsAndWrites<Flag_Sticker_Class>(101, "FlagStiker_7");
        ReadsAndWrites<RewardsChestClass>(8, "CoinAmu", "CardName1", "CardAmu3");
        ReadsAndWrites<SessionClass>(1, "DisposableToken");
    }

    [Fact]
    public void Missing_and_unknown_values_do_no_harm()
    {
        var cards = KeyedRecord.Read<MyCardClass>("""{"STRcard":"STRCard7","STRcardAmount":12,"GNFNVpower":9,"news":{"a":[1]},"HRPcard":null}""");
        Card satyr = Cards.Find("STR")!;
        // The level is taken from the end of the card's name, so "STRCard7" is 7. Health wasn't
        // sent and is 0.
        Assert.Equal((7, 12, 0), (cards.LevelOf(satyr), cards[satyr, "cardAmount"], cards[satyr, "health"]));
        // Null in place of a card's name means that it isn't owned, not that the record is broken.
        Assert.Equal(0, cards.LevelOf(Cards.Find("HRP")!));
        Assert.False(cards.Has("GNFNVpower"));

        var stock = new MagicalObjects { NormalSuperCards = 5 };
        stock.Set("NormalSuperCards_Full", 9);
        stock.Set("NormalSuperCards", "many");
        stock.Set("normalSuperCards", 7);
        // None of the three calls to Set took hold: one name is unknown here, one value is a text
        // for a number, and one name differs in its first letter's case.
        Assert.Equal((5, 0), (stock.NormalSuperCards, stock.Int("NormalSuperCards_Full")));
    }

    [Fact]
    public void A_record_may_come_as_a_text_that_holds_it_but_not_as_a_text_in_a_text()
    {
        // The name has quotation marks of its own, which must still be there after the outer text
        // is unwrapped.
        string record = """{"coin":5,"userName":"\"Sara\""}""", text = JsonSerializer.Serialize(record);
        UserClass player = Read(text);
        Assert.Equal((5, "\"Sara\""), (player.coin, player.userName));
        // Only one layer is taken off. Here a text is left after that, and a text is no record.
        Assert.ThrowsAny<JsonException>(() => Read(JsonSerializer.Serialize(text)));

        static UserClass Read(string json) => KeyedRecord.Read<UserClass>(JsonElement.Parse(json));
    }

    [Fact]
    public void One_gap_costs_nobody_else_a_place_on_the_board()
    {
        var board = KeyedRecord.Read<LeaderBoard_Data>("""
            {"userName_1":"Sara","cup_1":90,"userName_2":"Omid","cup_2":null,"QuintarTicket_2":null,"userName_3":"Nima","cup_3":70}
            """);
        // A null number counts as 0 here, while UserClass refuses one. The places follow the
        // numbers in the names and not the cups, so Omid stays second with 0.
        Assert.Equal([("Sara", 90), ("Omid", 0), ("Nima", 70)], Ranked.On(board, null, showsTickets: true).Select(one => (one.Name, one.Cups)));
    }

    [Theory]
    [InlineData("""{"coin":5,"userName":7}""")]
    [InlineData("""{"coin":"5"}""")]
    [InlineData("""{"coin":null}""")]
    [InlineData("""{"coin":5.5}""")]
    [InlineData("""{"coin":3000000000}""")]
    [InlineData("""{"levelRate":1e99}""")]
    [InlineData("""{"PassedTutorial":1}""")]
    [InlineData("""{"userName":"\ud800"}""")]
    [InlineData("""[{"coin":5}]""")]
    [InlineData("\"coin\"")]
    [InlineData("""{"coin":5""")]
    public void What_cannot_be_read_is_refused_whole(string json) =>
        Assert.ThrowsAny<JsonException>(() => KeyedRecord.Read<UserClass>(json));
}
