/*
 * Checks how records of the server reach what the game shows, and whether rule tables, texts,
 * sounds and pictures agree with each other. The first tests read records from JSON, hand them to
 * the pages of an Assets and look at the fields afterwards, directly or by a composed name. The
 * later ones go through the tables, so that an entry without its counterpart fails here and not
 * silently in the game.
 */
using Fortress.Game;
using Fortress.Game.Sound;
using Fortress.Rules;

namespace Fortress.Tests.Data;

public class AssetsTests
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so purse, chests and cups start
    /// afresh.
    /// </summary>
    readonly Assets assets = new();

    [Fact]
    public void The_player_is_taken_over_into_the_home_screen()
    {
        var player = KeyedRecord.Read<UserClass>("""
            {"userName":"Omid","coin":120,"levelRate":20,"levelRateEnd":100,"Ches2":"EpicChestCup3","ChesStatus2":"Lock",
             "ChesDate2":"2025-01-01T10:00:00Z","Badg1":"MaxLVLCards_Badg1"}
            """);
        assets.MainData.savedData(player);

        MainData home = assets.MainData;
        // The level text puts the goal first: levelRateEnd 100 and levelRate 20 give "100/20".
        Assert.Equal(("Omid", 120, "100/20", "MaxLVLCards_Badg1"), (home.userName, home.coin, home.textamountlevel, home.Badg1));
        // The keys count places from 1, so Ches2 lands at index 1. No Ches1 was sent, and the
        // first place stays null.
        Assert.Equal(("EpicChestCup3", "Lock", 0), (home.Chests[1].Ches, home.Chests[1].ChesStatus, home.Chests[1].ChesDate));
        Assert.Null(home.Chests[0].Ches);
        Assert.True(home.DataReceived);
    }

    [Fact]
    public void A_card_list_leaves_decks_and_purse_alone()
    {
        CardPageData page = assets.CardPageData;
        page.coin = 7;
        page.Set("cardBD3", "ZUSCard");
        page.savedCardData(KeyedRecord.Read<MyCardClass>(
            """{"MSKcard":"MSKCard2","MSKpower":48,"MSKpower1":5,"ARLVReversehealth":4,"Response_ID":"a"}"""));

        Card masked = Cards.Find("MSK")!;
        // The list brings neither coin nor cardBD3, and what it lacks must not reset the page's
        // own values.
        Assert.Equal((7, "ZUSCard"), (page.coin, page.Text("cardBD3")));
        Assert.Equal((2, 48, 4), (page.LevelOf(masked), page[masked, "power"], page.Int("ARLVReversehealth")));
        Assert.False(page.Has("MSKpower1"));
        Assert.False(page.Has("Response_ID"));
    }

    [Fact]
    public void Everybody_shows_the_one_purse_and_the_newest_word_of_the_server_holds()
    {
        var signIn = KeyedRecord.Read<UserClass>("""{"coin":100,"gem":20,"level":1,"levelRateEnd":100}""");
        var cardRoom = KeyedRecord.Read<UserClass>("""{"coin":90,"gem":20,"level":1,"levelRateEnd":100}""");
        assets.MainData.savedData(signIn);
        assets.CardPageData.savedData(cardRoom);
        // The card room came last, so its 90 coins replace the 100. Paying 30 leaves 60; 20 gems
        // and 5 more can't cover 50 and stop at 0, while the coins are taken all the same.
        // Learning 130 fills the 100 of level 1 and leaves 30 in level 2.
        assets.Purse.Add(gems: 5);
        assets.Purse.Pay(coins: 30, gems: 50);
        assets.Purse.Learn(130);

        Assert.False(assets.Purse.Holds(coins: 61));
        // The two records read from JSON are checked too: they must follow the purse and not keep
        // their 100 and 90 coins.
        Assert.All((KeyedRecord[])[assets.Purse, assets.MainData, assets.CardPageData, signIn, cardRoom], shown =>
            Assert.Equal((60, 0, 2, 30f), (shown.Int("coin"), shown.Int("gem"), shown.Int("level"), shown.Float("levelRate"))));
        Assert.Contains("\"coin\":60,", signIn.Write());
    }

    /// <summary>
    /// What a battle brought is the new total, not a difference: 1 turns 9 into 1. With 0 nothing
    /// waits. NoCupsLeft empties 39 cups, but at 40 it changes nothing and goes on waiting.
    /// </summary>
    [Theory]
    [InlineData(0, 100, 100, 0)]
    [InlineData(1, 9, 1, 0)]
    [InlineData(130, 100, 130, 0)]
    [InlineData(MainData.NoCupsLeft, 39, 0, 0)]
    [InlineData(MainData.NoCupsLeft, 40, 40, MainData.NoCupsLeft)]
    public void Cups_of_a_battle_count_or_wait(int brought, int before, int after, int waiting)
    {
        assets.MainData.cup = before;
        assets.MainData.new_Cup = brought;
        assets.MainData.TakeNewCup();
        Assert.Equal((after, waiting), (assets.MainData.cup, assets.MainData.new_Cup));
    }

    [Fact]
    public void A_won_chest_takes_the_first_empty_place()
    {
        MainData home = assets.MainData;
        home.Chests[0].Ches = "NormalChestCup1";
        foreach (string chest in new[] { "Fullchest", "EpicChestCup1", "NormalChestCup2", "ScarceChestCup2", "LegendChestCup2" })
            home.PlaceChest(chest);
        // Fullchest takes no place, and the next three fill the free ones. LegendChestCup2 finds
        // all four taken and is dropped without an exception.
        Assert.Equal(["NormalChestCup1", "EpicChestCup1", "NormalChestCup2", "ScarceChestCup2"], home.Chests.Select(place => place.Ches));
    }

    [Fact]
    public void Tables_answer_to_composed_names()
    {
        Assert.Equal(30, assets.CardsBD_AmountUpgrade.Int("MUMCard_Health_LVL17"));
        Assert.Equal(6, assets.CardsFD_AmountUpgrade.Int("GRCard_Power1_LVL17"));

        CardInfoData info = assets.CardBDInfoData;
        Assert.Equal(Cards.Find("ZUS")!.NameFa, info.Text("ZeusNameFA"));
        Assert.Equal(Levels.Copies(Rarity.Epic, 7), info.Int("EPC_LRE7"));
        Assert.All(["MummyPowerLV1", "BodyguarHealthLV1", "DevilPower2LV1", "ArrowInLiverReverseHealthLV1", "CLTFA_18", "HealthTitle_BD"],
            name => Assert.NotNull(info.Text(name)));
        Assert.False(info.Has("ZeusPowerLV1"));

        Decorations_Data decorations = assets.Decorations_Data;
        Assert.All(["AllCardsEarned_Badg5_Title", "EightYearOfPlaying_Badg_Title", "YearOfPlaying_Badg_Description",
            "BattleWonWithFDCards_Badg0_Title", "BattleWonWithBDCards_Badg_Description"], name => Assert.NotNull(decorations.Text(name)));
        Assert.Equal(400, decorations.Float("BattleWon_Badg4_MissionNumberTarget"));
        // One fallback text for both would fail here.
        Assert.NotEqual(decorations.TitleOf("KingPalace_Flag"), decorations.TitleOf("FromTheFuture_Flag"));

        // A title may stand in any of the three; OfType leaves out lines without one.
        KeyedRecord[] titles = [info, assets.CardFDInfoData, assets.CardPageData];
        Assert.All(Cards.All.SelectMany(card => card.Lines).Select(line => line.Title).OfType<string>(),
            title => Assert.Contains(titles, asset => asset.Has(title)));
    }

    /// <summary>Such a card is never found, can't be helped, brings no badge or strikes without a sound, and nobody would tell.</summary>
    [Fact]
    public void No_table_leaves_a_card_out()
    {
        string[] codes = [.. Cards.All.Select(card => card.Code).Order()];
        IEnumerable<string> starters = Cards.All.Where(card => card.Starter).Select(card => card.Code);
        // Sorting keeps duplicates, so each card must come exactly once, in one arena or among the
        // starters: a doubled code fails as a missing one does.
        Assert.Equal(codes, Tables.Arenas.Arenas.SelectMany(arena => arena.NewCards).Concat(starters).Order());
        Assert.Equal(codes, Tables.Upgrade.Rarities.SelectMany(kind => kind.Order).Order());
        Assert.All(Tables.Upgrade.Rarities, kind => Assert.All(kind.Order, code => Assert.Equal(kind.Rarity, Cards.Find(code)!.Rarity)));
        // The fire dog never had one.
        Assert.Equal(["FRD"], codes.Except(Tables.Badges.SkillBadges.Select(badge => badge.Card)));
        // The last target of a badge, which must equal the number of cards it counts. Single also
        // fails if two badges share the name.
        int Most(string badge) => Tables.Badges.All.Single(one => one.Name == badge).Targets[^1];
        Assert.Equal(codes.Length, Most("AllCardsEarned_Badg"));
        Assert.All(Enum.GetValues<Rarity>(), rarity => Assert.Equal(Cards.All.Count(card => card.Rarity == rarity), Most($"{rarity}CardsEarned_Badg")));
        var sounds = new SceneSounds("game");
        // Compares both ways: a clip for a card without HitSound fails too.
        Assert.All(Cards.All, card => Assert.Equal(card.Battle.HitSound, sounds.Clip($"SoundHit_{card.Name}") is not null));
    }

    [Fact]
    public void Chests_and_arenas_have_pictures()
    {
        Assert.Equal("chests/epic", PictureOf.Chest("EpicChestCup12"));
        Assert.All(Tables.Chests.Kinds, chest => Assert.NotNull(PictureFile.Find(PictureOf.Chest(chest.Kind))));
        Assert.Equal("flag-stickers/unknown", PictureOf.Decoration("FromTheFuture_FlagSticker"));
    }

    [Fact]
    public void Everything_that_tables_and_server_name_has_a_picture_of_its_own()
    {
        string[] pictures =
        [
            .. Cards.All.SelectMany(card => new[] { $"cards/{card.Code}", $"cards-large/{card.Code}" }),
            .. Tables.Arenas.Arenas.Select(arena => $"arenas-wide/{arena.Number:00}"),
            .. Tables.ArenaRewards.Rewards.Select(PictureOf.Reward),
            .. Tables.Badges.Tiers.Values.Select(tier => PictureOf.BadgeEmblem(tier.Badge)),
            .. Tables.Badges.Tiers.Values.Select(tier => PictureOf.BadgeRing(tier.Step)),
            .. Tables.Badges.Decorations.All.Select(decoration => PictureOf.Decoration(decoration.Name)),
            .. Tables.Badges.Decorations.Flags.Select(flag => PictureOf.FlagStrip(flag.Name)),
            .. Enumerable.Range(1, 3).Select(number => PictureOf.Avatar($"Avatar{number}")),
            .. TutorialTexts.Home.Concat(TutorialTexts.Cards).Concat(TutorialTexts.Game).Select(bubble => $"speakers/{bubble.Speaker}"),
            .. Tables.Shop.CoinPacks.Select(pack => $"goods/{pack.Name}"),
            .. Tables.Shop.GemPacks.Select(pack => $"goods/{pack.Name}"),
            .. Tables.Shop.SuperCardPacks.Select(pack => $"goods/{pack.Kind}"),
        ];
        Assert.All(pictures, picture => Assert.NotNull(PictureFile.Find(picture)));
        // A picture named unknown can be found like the others, so the check above would let it
        // pass.
        Assert.DoesNotContain(pictures, picture => picture.EndsWith("/unknown"));

        string[] unknown = [PictureOf.BadgeEmblem(null), PictureOf.Avatar(null), PictureOf.FlagStrip(null), PictureOf.FlagSticker(null),
            PictureOf.Decoration(null), PictureOf.Decoration("FromTheFuture_CoverCard")];
        // A missing file becomes an empty text, which fails as well: the substitute must be chosen
        // and must exist.
        Assert.All(unknown, picture => Assert.EndsWith("/unknown", PictureFile.Find(picture) is null ? "" : picture));
    }
}
