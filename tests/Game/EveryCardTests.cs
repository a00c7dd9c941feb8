/*
 * Checks what the game shows and reckons for cards at levels 1 to 18 against the figures written
 * down here. Expected.Read turns a row of Table into shown lines and gains per level, with the
 * layout taken from Odd or Plain. The main test loads all cards at level 1, raises them level by
 * level, adds the gains to values of its own, and compares pages, prices and the record that the
 * server's side makes of the same player. Two further tests look at cards that aren't owned yet
 * and at the signs beside the blows.
 */
using Fortress.Game;
using Fortress.LocalServer;
using Fortress.Rules;

namespace Fortress.Tests.Game;

/// <summary>
/// All cards at all levels against a table of their own: what their pages say, what a level brings and takes, and that the server reckons
/// the same.
/// </summary>
public class EveryCardTests
{
    /// <summary>
    /// Titles in Persian as the pages show them. They are compared letter for letter, so a new
    /// wording in the game has to be entered here too.
    /// </summary>
    const string Life = "جان", Target = "آسیب به هدف", Around = "آسیب به اطراف", Everybody = "آسیب به میدان";

    /// <summary>Copies for levels 2 to 18.</summary>
    static readonly Dictionary<Rarity, int[]> Copies = new()
    {
        [Rarity.Normal] = [5, 10, 15, 60, 150, 300, 450, 600, 700, 850, 1000, 1200, 1400, 1600, 1800, 2000, 2500],
        [Rarity.Epic] = [5, 10, 15, 40, 80, 120, 200, 250, 300, 400, 450, 520, 650, 750, 800, 900, 950],
        [Rarity.Scarce] = [5, 10, 15, 30, 60, 90, 120, 160, 180, 220, 260, 320, 380, 460, 540, 580, 600],
        [Rarity.Legend] = [5, 10, 20, 30, 40, 60, 80, 100, 120, 140, 160, 180, 200, 220, 240, 260, 280],
    };

    /// <summary>
    /// Prices of levels 2 to 18, the same for each rarity and read at level - 2: level 2 costs 50,
    /// level 13 costs 6500 and level 18 costs 23000.
    /// </summary>
    static readonly int[] Coins = [50, 100, 200, 350, 600, 950, 1400, 2000, 2800, 3800, 5000, 6500, 8500, 11000, 14000, 18000, 23000];

    /// <summary>Cards that have more than health and one power, or another power.</summary>
    static readonly Dictionary<string, Line[]> Odd = new()
    {
        ["GNFNV"] = [new(Life, "heart", "health"), new(Target, "power", "power1")],
        ["SRRD"] = [new(Life, "heart", "health"), new(Target, "power", "power1")],
        ["DVL"] = [new(Life, "heart", "health"), new(Target, "power", "power1"), new(Everybody, "target", "power2") { Marker = "x5" }],
        ["ANBT"] = [new(Life, "heart", "health"), new(Target, "power", "power"), new(Around, "side-power", "power1") { Marker = "x2" }],
        ["ARLV"] = [new(Life, "heart", "health"), new(Target, "power", "power"), new("آسیب به خود", "skull", "Reversehealth")],
        ["GR"] = [new(Life, "heart", "health"), new(Target, "power", "power1"), new(Around, "side-power", "power2") { Marker = "x1", Rising = (Target, "target") }],
        ["SPX"] = [new(Life, "heart", "health"), new(Target, "power", "power1"), new(Around, "side-power", "power2") { Marker = "x1", Rising = (Target, "target") }],
        ["GNBS"] =
        [
            new(Life, "heart", "health"), new(Target, "power", "power1"),
            new(Around, "side-power", "power2") { Marker = "x2" }, new(Everybody, "target", "power3") { Marker = "x3" },
        ],
        ["WBLK"] = [new(Life, "heart", "health"), new(Target, "power", "power"), new("قدرت در هر نوبت", "power", "SelfAddpower")],
        ["RLDS"] = [new(Life, "heart", "health"), new(Target, "power", "power"), new("جان در هر نوبت", "heart", "powerPlus") { MarkerNotOwned = "x1" }],
        ["IBVK"] = [new(Life, "heart", "health"), new(Target, "power", "power1", "power")],
    };

    /// <summary>
    /// Layout of the cards that have no entry in Odd. Health takes the first column of gains in the
    /// table, and power the second.
    /// </summary>
    static readonly Line[] Plain = [new(Life, "heart", "health"), new(Target, "power", "power")];

    /// <summary>
    /// Both decks in their order. A card's name, code and rarity, how often it strikes, and what each of its values gains on the way to levels
    /// 2 to 18. H9*15 is fifteen times the increase that starters know as Health_Up_VL9, and P3 is Power_Up_VL3.
    /// </summary>
    const string Table = """
        Echidna ECHD Epic x2 | H3*7 H6*8 H9 H12 | P1*7 P2*8 P3 P4
        Harpy HRP Legend x2 | H3*5 H6*8 H9*2 H12 H15 | P1*5 P2*8 P3*2 P4 P5
        Siren SRN Normal x1 | H9*15 H12 H15 | P3*15 P4 P5
        Zeus ZUS Scarce x1 | H9*15 H12 H15 | P3*15 P4 P5
        Mummy MUM Normal x1 | 3 3 4 4 5 6 7 8 9 11 12 14 17 19 22 26 30 | 1 1 1 1 1 1 2 2 2 2 3 3 4 4 5 6 7
        Matador MTD Legend x1 | 2 2 2 3 3 4 4 5 6 7 8 9 11 12 14 16 19 | 1 1 1 2 2 2 3 3 3 4 5 5 6 7 8 9 11
        IranianAthlete IRATH Normal x1 | 3 3 4 4 5 6 6 7 9 10 11 13 15 17 20 23 26 | 1 1 1 2 2 2 2 3 3 3 4 5 5 6 7 8 9
        PersianGirl PRGIRL Epic x1 | 2 3 3 4 4 5 5 6 7 8 10 11 13 15 17 19 22 | 1 1 1 1 2 2 2 2 3 3 4 4 5 6 6 7 9
        WhiteDemon WTDM Normal x1 | 4 4 5 6 6 7 9 10 11 13 15 17 19 22 25 29 33 | 1 1 1 1 1 2 2 2 2 3 3 4 4 5 5 6 7
        FireDragon FRDG Normal x1 | 4 4 5 5 6 7 8 9 10 12 13 15 17 19 22 25 28 | 1 1 1 1 2 2 2 2 3 3 4 4 5 5 6 7 8
        WhiteOwl WTOL Epic x1 | 3 3 4 4 5 5 6 7 8 9 10 11 12 14 16 18 20 | 1 2 2 2 2 3 3 3 4 4 5 5 6 7 8 9 10
        Doctor DR Epic x1 | 3 4 4 5 5 6 7 8 9 10 11 12 14 16 18 20 23 | 1 1 2 2 2 2 3 3 3 4 4 5 5 6 7 7 8
        Psychologist PST Legend x1 | 4 4 5 5 6 7 8 9 10 11 13 14 16 18 20 23 26 | 1 1 1 2 2 2 2 3 3 3 4 4 4 5 6 6 7
        Nurse NRS Epic x1 | 3 3 3 4 4 5 5 6 7 8 9 10 11 13 14 16 18 | 2 2 2 2 2 3 3 3 4 4 5 6 6 7 8 9 10
        CryingPrincess CRPR Epic x1 | 4 4 5 5 6 7 8 9 10 11 12 13 15 17 19 21 23 | 1 1 1 1 2 2 2 2 3 3 3 4 4 5 5 6 6
        FearlessLady FLLD Legend x1 | 3 3 4 4 5 5 6 7 7 8 9 10 11 13 14 16 18 | 2 2 2 2 2 3 3 3 4 4 5 5 6 6 7 8 9
        WoodenMan WOM Normal x1 | 3 4 4 5 5 6 7 7 8 9 10 11 13 14 16 17 19 | 1 2 2 2 2 2 3 3 3 4 4 4 5 6 6 7 8
        GodFather GDF Legend x1 | 4 5 5 6 6 7 8 9 9 11 12 13 14 16 18 20 22 | 1 1 1 2 2 2 2 3 3 3 3 4 4 5 5 6 6
        Bodyguard BDG Epic x1 | 3 4 4 5 5 6 6 7 8 9 10 11 12 13 14 16 18 | 1 1 2 2 2 2 2 3 3 3 4 4 5 5 6 6 7
        Electricgirl ELG Normal x1 | 3 4 4 5 5 6 6 7 8 9 9 10 11 13 14 15 17 | 2 2 2 2 2 3 3 3 4 4 4 5 5 6 7 7 8
        SavantVeyl SVL Legend x1 | 3 3 4 4 4 5 5 6 6 7 8 9 10 10 12 13 14 | 2 2 2 2 3 3 3 3 4 4 5 5 6 6 7 8 8
        AtomicClown ATC Epic x2 | 4 5 5 6 6 7 8 8 9 10 11 12 14 15 17 18 20 | 1 1 1 1 1 1 1 1 1 2 2 2 2 2 3 3 3
        Ranger RNG Epic x1 | 5 6 6 7 7 8 9 10 11 12 13 14 15 17 18 20 22 | 1 1 1 2 2 2 2 2 3 3 3 3 4 4 4 5 5
        Police PLC Epic x1 | 5 5 5 6 6 7 8 8 9 10 11 12 13 14 16 17 19 | 1 2 2 2 2 2 2 3 3 3 3 4 4 4 5 5 6
        Detective DCT Legend x1 | 4 4 4 5 5 6 6 7 7 8 9 9 10 11 12 13 15 | 2 2 2 2 3 3 3 3 4 4 4 5 5 6 6 7 7
        Medium MDU Epic x1 | 5 5 5 6 6 7 7 8 8 9 9 10 11 12 13 14 15 | 1 2 2 2 2 2 2 2 3 3 3 3 3 4 4 4 5
        BrideofGhosts BROG Legend x1 | 4 4 5 5 6 6 6 7 7 8 9 9 10 11 11 12 13 | 2 2 2 2 2 2 2 3 3 3 3 3 4 4 4 4 5
        EvilGhost EVG Epic x1 | 5 5 6 6 6 7 7 8 9 9 10 11 11 12 13 14 15 | 2 2 2 2 2 3 3 3 3 3 4 4 4 4 5 5 5
        Magician MGCN Legend x1 | 4 4 5 5 5 6 6 6 7 7 8 8 9 10 10 11 12 | 2 2 2 2 3 3 3 3 3 4 4 4 5 5 5 6 6
        Alchemist ALC Legend x1 | 5 5 6 6 7 7 8 8 9 9 10 11 12 12 13 14 15 | 2 2 2 2 2 2 2 2 3 3 3 3 4 4 4 4 5
        Afitaros AFT Normal x1 | H9*15 H12 H15 | P3*15 P4 P5
        Cerberus CRBS Epic x3 | H9*15 H12 H15 | P1*8 P2*5 P3*2 P4 P5
        GeneralFennivar GNFNV Epic x1 | 3 3 4 4 5 5 6 7 7 8 9 10 12 13 14 16 18 | 1 1 2 2 2 2 2 3 3 3 4 4 5 5 6 7 8
        Devil DVL Scarce x1 | 4 4 5 5 6 7 8 9 10 11 12 13 15 16 18 21 23 | 1 1 1 1 1 1 2 2 2 2 2 3 3 3 4 4 5 | 1 1 1 1 1 1 1 1 1 1 1 1 1 1 1 1 2
        SergeantRuvelDosko SRRD Epic x1 | 3 4 4 4 5 5 6 7 7 8 9 10 11 12 13 15 16 | 2 2 2 2 2 3 3 3 4 4 4 5 5 6 7 7 8
        Whistleblower WBLO Legend x1 | 4 5 5 6 7 7 8 9 10 11 12 13 15 16 18 20 22 | 1 1 2 2 2 2 2 3 3 3 3 4 4 5 5 6 6
        FaskaliWithAGun FSWG Epic x1 | 3 3 3 4 4 4 5 5 6 7 7 8 9 10 10 12 13 | 2 2 2 3 3 3 3 4 4 4 5 5 6 6 7 8 9
        Juggler JGLR Legend x1 | 4 4 5 5 6 6 7 8 8 9 10 11 12 14 15 16 18 | 1 2 2 2 2 2 3 3 3 3 4 4 5 5 6 6 7
        WereWolf WRWF Scarce x1 | 4 4 5 5 6 6 7 7 8 9 9 10 11 12 14 15 16 | 2 2 2 2 2 2 3 3 3 3 4 4 5 5 5 6 7
        FireFighter FRFT Epic x2 | 3 3 4 4 4 5 5 6 6 7 7 8 9 10 10 11 12 | 2 2 2 2 2 2 3 3 3 3 4 4 4 5 5 6 6
        ArrowInLiver ARLV Normal x1 | 3 3 4 4 4 5 5 6 6 7 7 8 9 9 10 11 12 | 2 2 2 2 3 3 3 3 4 4 4 5 5 6 6 7 7 | 1 1 1 1 1 1 1 1 1 1 1 2 1 1 1 1 1
        Heir HIR Legend x1 | 5 5 6 6 7 8 8 9 10 11 12 13 14 15 16 18 19 | 1 1 2 2 2 2 2 2 3 3 3 3 4 4 4 5 5
        Samurai SAMR Scarce x1 | 5 5 6 6 6 7 8 8 9 10 11 11 12 13 15 16 17 | 2 2 2 2 2 2 3 3 3 3 4 4 4 5 5 5 6
        AngryBeauty ANBT Epic x1 | 4 5 5 5 6 6 7 7 8 9 10 10 11 12 13 14 15 | 1 1 2 2 2 2 2 2 2 3 3 3 3 4 4 4 5 | 1 1 1 1 1 1 1 1 1 1 1 1 1 1 1 1 1
        PoisonMaker PSMK Legend x1 | 3 3 3 3 4 4 4 4 5 5 6 6 7 7 8 8 9 | 2 2 3 3 3 3 3 4 4 4 5 5 6 6 7 7 8
        DJ DJ Normal x2 | 4 4 5 5 5 6 6 7 7 8 8 9 10 11 11 12 13 | 2 2 2 2 2 2 2 3 3 3 3 4 4 4 4 5 5
        RPGLauncher RPGL Normal x1 | 3 4 4 4 5 5 5 6 6 7 7 8 9 9 10 11 12 | 2 2 2 2 2 3 3 3 3 3 4 4 4 5 5 5 6
        SunFlower SNFL Legend x1 | 4 5 5 5 6 6 7 7 8 8 9 10 11 11 12 13 14 | 2 2 2 2 2 3 3 3 3 4 4 4 5 5 5 6 6
        Masked MSK Legend x1 | 6 6 7 7 8 9 9 10 11 11 12 13 14 15 16 18 19 | 1 1 1 1 1 1 1 1 2 2 2 2 2 2 2 3 3
        Predictor PRCT Scarce x1 | 4 4 4 5 5 5 6 6 6 7 7 8 8 9 10 10 11 | 2 2 3 3 3 3 3 4 4 4 4 5 5 5 6 6 6
        Charlatan CLTN Legend x1 | 6 6 7 7 8 8 9 9 10 10 11 12 13 14 15 16 17 | 2 2 2 2 2 2 3 3 3 3 3 4 4 4 4 5 5
        MisplacedRooster MPRS Legend x1 | 5 5 5 6 6 6 7 7 8 8 9 10 10 11 12 13 13 | 2 2 2 2 3 3 3 3 3 4 4 4 4 5 5 5 6
        Neutralizer NTLZ Legend x1 | 6 6 7 7 8 8 9 9 10 10 11 12 13 13 14 15 16 | 2 2 2 2 2 2 2 3 3 3 3 3 4 4 4 4 5
        FullTimeBodyguard FTBG Legend x1 | 4 4 5 5 5 6 6 6 7 7 8 8 9 9 10 11 11 | 2 2 2 3 3 3 3 3 4 4 4 4 5 5 5 6 6
        AlphaX ALPX Legend x1 | 7 7 8 8 9 9 10 10 11 12 13 13 14 15 16 17 18 | 1 1 1 1 2 2 2 2 2 2 2 2 3 3 3 3 3
        DRTessik DRTS Legend x1 | 6 6 7 7 7 8 8 9 10 10 11 12 12 13 14 15 16 | 2 2 2 2 2 3 3 3 3 3 3 4 4 4 4 5 5
        OrdaviQuelesh ORQL Scarce x1 | 3 3 3 4 4 5 6 6 7 8 9 11 12 14 16 18 21 | 1 1 2 2 2 2 3 3 3 4 4 5 6 7 7 8 10
        Satyr STR Epic x1 | H9*15 H12 H15 | P3*15 P4 P5
        Gorgon GRGN Legend x3 | H3*4 H6*5 H9*6 H12 H15 | P1*4 P2*5 P3*6 P4 P5
        RomanSolider RMSO Normal x1 | 2 2 3 3 4 4 5 6 7 8 9 11 13 15 17 20 23 | 1 1 1 2 2 2 3 3 4 4 5 6 6 7 9 10 12
        Phoenix PNX Epic x1 | 3 4 5 5 6 7 8 9 11 12 14 16 19 21 25 28 33 | 1 1 1 1 1 1 2 2 2 2 3 3 4 4 5 6 6
        Griffin GR Epic x1 | 3 4 4 5 6 6 7 8 10 11 13 14 17 19 22 25 28 | 1 1 1 1 2 2 2 2 3 3 4 4 5 5 6 7 8 | 1 1 1 2 1 2 3 2 3 3 2 2 2 10 6 4 6
        Three_Headed_Snake TRHS Legend x3 | 3 4 4 5 5 6 7 8 9 10 11 13 14 16 19 21 24 | 1 1 1 1 1 2 2 2 2 3 3 4 4 5 5 6 7
        SnowKing SNKG Epic x1 | 3 4 4 5 6 6 7 8 9 10 12 13 15 17 19 21 24 | 1 1 1 2 2 2 2 3 3 3 4 4 5 6 6 7 8
        Cowboy CBY Epic x1 | 3 4 4 5 5 6 7 8 9 10 11 12 14 16 18 20 22 | 1 1 2 2 2 2 3 3 3 4 4 5 5 6 7 7 8
        Governor GVN Legend x1 | 3 3 4 4 5 6 6 7 8 9 10 11 12 14 16 18 20 | 1 2 2 2 2 2 3 3 3 4 4 5 6 6 7 8 9
        SpecialGuard SPGD Epic x1 | 4 5 6 6 7 8 9 10 11 13 14 16 18 20 22 25 28 | 1 1 1 1 1 2 2 2 2 2 3 3 3 4 4 5 5
        WearBlackKnight WBLK Normal x1 | 4 5 5 6 6 7 8 9 10 11 12 14 16 17 20 22 24 | 1 1 1 1 2 2 2 2 2 3 3 3 4 4 5 5 6 | 1 0 1 0 1 0 1 0 1 0 1 0 1 0 1 0 1
        FireDog FRD Normal x1 | 3 4 4 4 5 5 6 7 8 8 9 10 12 13 14 16 18 | 2 2 2 2 3 3 3 3 4 4 5 5 6 7 7 8 9
        WildMonkey WLM Epic x2 | 4 4 5 5 6 7 7 8 9 10 11 12 14 15 17 19 21 | 1 1 1 1 2 2 2 2 2 3 3 3 4 4 4 5 6
        GunMan GNM Legend x2 | 4 4 5 5 6 6 7 8 9 10 11 12 13 14 16 18 19 | 1 1 1 1 1 1 1 1 1 1 1 1 2 2 3 3 4
        CyberRobot CYR Normal x1 | 5 5 6 6 7 8 8 9 10 11 13 14 15 17 19 21 23 | 1 1 2 2 2 2 2 3 3 3 4 4 4 5 5 6 7
        Joker JK Legend x3 | 4 4 5 5 6 6 7 8 9 9 10 11 13 14 15 17 19 | 1 1 1 1 1 1 1 1 1 1 1 1 1 2 2 2 4
        CrazyMusician CRMU Epic x1 | 3 3 3 3 4 4 4 4 5 5 6 6 7 7 8 8 9 | 2 2 3 3 3 3 3 4 4 4 5 5 5 6 6 7 7
        Hangman HGM Normal x1 | 5 5 5 6 7 7 8 9 10 11 12 13 14 16 17 19 21 | 1 2 2 2 2 2 3 3 3 3 4 4 5 5 6 6 7
        Bandit BNT Epic x1 | 4 4 5 5 6 6 7 7 8 9 10 11 12 13 14 15 17 | 2 2 2 2 2 2 3 3 3 3 4 4 5 5 5 6 7
        Hunter HUN Epic x1 | 4 5 5 6 6 7 8 8 9 10 11 12 13 15 16 17 19 | 1 2 2 2 2 2 2 3 3 3 4 4 4 5 5 6 6
        Sniper SNP Legend x1 | 4 5 5 5 6 6 7 8 8 9 10 11 12 13 14 15 17 | 2 2 2 2 2 2 3 3 3 3 4 4 5 5 5 6 6
        GhostHunter GTHT Epic x1 | 6 6 7 7 8 8 9 10 10 11 12 13 14 15 16 17 18 | 1 1 1 1 1 2 2 2 2 2 2 2 3 3 3 3 3
        Wizard WZRD Epic x5 | 4 4 4 5 5 5 6 6 7 7 8 8 9 9 10 11 11 | 1 1 1 1 1 1 1 1 1 1 1 1 1 1 1 1 1
        QueenofWinds QOW Normal x1 | 4 5 5 5 6 6 7 7 8 8 9 10 10 11 12 13 13 | 2 2 2 2 2 3 3 3 3 4 4 4 4 5 5 5 6
        Sphinx SPX Epic x1 | H9*16 H15 | P2*16 P3 | P1*16 P2
        Minotaur MNTR Normal x1 | H9*15 H12 H15 | P3*15 P4 P5
        Chimera CHMR Normal x1 | H9*15 H12 H15 | P3*15 P4 P5
        Pegasus PGSS Normal x1 | H9*15 H12 H15 | P3*15 P4 P5
        Dovrek DVRK Epic x1 | 3 3 3 4 5 5 6 7 8 10 11 13 15 17 20 23 26 | 1 1 1 1 2 2 2 2 3 3 4 4 5 6 6 7 9
        AchaemenidSoldier ADSDR Normal x1 | 3 3 4 4 5 5 6 7 8 9 11 12 14 16 18 21 24 | 1 1 1 2 2 2 2 3 3 4 4 5 5 6 7 8 9
        Bomber BOMB Epic x1 | 4 4 4 5 5 6 6 7 8 8 9 10 11 12 13 15 16 | 2 2 2 2 2 3 3 3 4 4 4 5 5 6 6 7 8
        RulerOfDarkness RLDS Scarce x1 | 3 3 4 4 4 5 5 6 6 7 8 8 9 10 11 12 13 | 2 2 2 2 2 2 3 3 3 3 4 4 5 5 5 6 7 | 1 0 1 0 1 0 1 0 1 0 1 0 1 0 1 0 1
        GoddessofFire GDFR Normal x3 | 3 4 4 4 5 5 6 6 7 7 8 9 9 10 11 12 13 | 1 1 1 1 1 1 1 1 2 1 2 1 2 2 3 2 3
        GangBoss GNBS Scarce x1 | 4 5 5 5 6 6 7 8 8 9 10 11 12 13 14 15 16 | 1 1 1 1 1 2 2 2 2 2 2 3 3 3 3 4 4 | 1 1 1 1 1 1 1 1 1 1 1 1 1 1 1 1 1 | 1 1 1 1 1 1 1 1 1 1 1 1 1 1 1 1 1
        Sheriff SHRF Scarce x1 | 5 5 6 6 7 7 8 9 9 10 11 12 13 14 16 17 18 | 2 2 2 2 2 2 3 3 3 3 4 4 4 5 5 6 6
        Boxer BOXR Normal x1 | 3 3 4 4 4 5 5 6 6 7 7 8 9 9 10 11 12 | 2 2 2 2 3 3 3 3 4 4 4 5 5 6 6 7 7
        Zombie ZMBI Normal x1 | 3 3 4 4 4 4 5 5 6 6 7 7 8 8 9 10 11 | 2 2 2 2 2 3 3 3 3 4 4 4 5 5 5 6 6
        CursedScarecrow CDSW Scarce x1 | 6 6 7 7 8 8 9 10 11 12 13 14 15 16 17 19 20 | 1 1 1 1 1 1 2 2 2 2 2 2 2 3 3 3 3
        PixelArcher PXAR Normal x2 | 5 5 6 6 6 7 8 8 9 10 10 11 12 13 14 15 17 | 1 1 1 1 1 1 1 1 1 1 2 2 2 2 2 2 2
        PixelRuler PXRL Legend x1 | 5 6 6 7 7 8 9 9 10 11 12 13 14 15 16 17 19 | 1 1 1 1 2 2 2 2 2 2 3 3 3 3 3 4 4
        UFOTessik UFTS Scarce x1 | 4 4 4 4 5 5 6 6 7 7 8 8 9 10 10 11 12 | 2 2 2 2 3 3 3 3 3 4 4 4 5 5 5 6 6
        Pirate PIRT Normal x1 | 6 6 7 7 8 8 9 10 10 11 12 13 14 15 16 17 19 | 1 2 2 2 2 2 2 2 3 3 3 3 3 4 4 4 5
        EvilChemist EVCM Normal x1 | 4 5 5 5 6 6 7 7 8 8 9 10 11 11 12 13 14 | 2 2 2 2 2 3 3 3 3 4 4 4 5 5 5 6 6
        SkeletonBomber SKBM Legend x1 | 6 6 6 7 7 8 8 9 9 10 11 12 12 13 14 15 16 | 2 2 2 2 2 3 3 3 3 3 4 4 4 5 5 5 6
        Hedgehog HGOG Legend x1 | 6 6 7 7 8 8 9 10 10 11 12 12 13 14 15 16 17 | 2 2 2 2 2 2 2 2 3 3 3 3 3 4 4 4 4
        Witch WTH Legend x1 | 4 4 4 5 5 5 6 6 6 7 7 8 8 9 9 10 11 | 2 3 3 3 3 3 4 4 4 4 5 5 5 6 6 6 7
        KesmurTheMirror KSMR Legend x1 | 4 4 5 5 5 6 6 6 7 7 8 8 9 9 10 10 11 | 2 2 2 3 3 3 3 3 4 4 4 4 5 5 5 6 6
        UlvessaK ULVK Legend x1 | 7 7 8 8 9 9 10 10 11 12 13 13 14 15 16 17 18 | 1 1 1 1 2 2 2 2 2 2 2 2 3 3 3 3 3
        EvilScientist EVST Legend x1 | 5 6 6 6 7 7 8 8 9 9 10 11 11 12 13 14 14 | 2 2 2 3 3 3 3 3 3 4 4 4 4 5 5 5 6
        Anahita ANA Epic x1 | 4 4 5 6 6 7 8 9 11 12 14 16 18 21 24 27 31 | 1 1 1 1 2 2 2 2 3 3 3 4 4 5 6 6 7
        IbrenVosk IBVK Epic x1 | 3 4 4 5 6 7 7 8 10 11 12 14 16 18 20 23 26 | 1 1 1 1 1 1 1 2 4 4 2 3 6 6 8 8 9 | 1 1 2 2 2 2 3 3 3 4 4 5 6 6 7 8 9
        """;

    /// <summary>
    /// Has to stand below Odd and Plain. Static fields are initialized from top to bottom and Read
    /// uses both, so further up it would find them null. Table is a constant and may stand
    /// anywhere.
    /// </summary>
    static readonly Expected[] All = [.. Table.Split('\n').Select(Expected.Read)];

    /// <summary>
    /// xUnit makes a new object of the class for each test, so none sees the cards that another has
    /// loaded or raised.
    /// </summary>
    readonly Assets assets = new();

    /// <summary>
    /// Loops over All would pass over a card without a row. Comparing the two sequences finds
    /// missing and surplus rows as well as a wrong order, code or rarity.
    /// </summary>
    [Fact]
    public void The_table_has_every_card_in_its_place() =>
        Assert.Equal(
            Cards.BD.Concat(Cards.FD).Select(card => (card.Name, card.Code, card.Rarity)),
            All.Select(card => (card.Name, card.Code, card.Rarity)));

    /// <summary>
    /// Three reckonings run side by side: shown is the game's and grows through Raise, player is
    /// the server's and gets its level and copies by hand, and values is the test's own and grows
    /// by the gains of the table. They are compared at each step, so a failure tells the level at
    /// which they first part.
    /// </summary>
    [Fact]
    public void Every_card_rises_to_every_level_and_both_sides_agree()
    {
        var player = new Player { QuintarID = "" };
        // The object that ShownValue and Rise get at through assets, so a card raised here also
        // changes what they tell.
        CardPageData shown = assets.CardPageData;
        // Enough copies for all 17 steps and not one more. A Legend card gets 2145, pays 5 of them
        // for level 2 and has none left at level 18.
        foreach (Card card in Cards.All)
            player.Cards[card.Code] = new OwnedCard { Copies = Copies[card.Rarity].Sum() };
        shown.savedCardData(Told(player));
        // Only the values of level 1 are taken from the game. After that the gains of the table
        // are added, so that an error in Raise can't creep into what is expected.
        Dictionary<(string Code, string Field), int> values =
            All.SelectMany(card => card.Fields.Select(field => (card.Code, field))).ToDictionary(key => key, key => shown.Int(key.Code + key.field));

        // All cards reach a level before any goes on to the next, because the server's record is
        // compared for all of them at once.
        for (int level = 2; level <= 18; level++)
        {
            foreach (Expected expected in All)
            {
                Card card = Cards.Find(expected.Code)!;
                // One gain for each field, in the order of Fields. The columns begin with the step
                // to level 2, hence level - 2: for MUM on the way to level 4, index 2 gives 4 for
                // health and 1 for power.
                int[] gains = [.. expected.Gains.Select(column => column[level - 2])];
                int Gain(string field) => gains[Array.IndexOf(expected.Fields, field)];
                // Values that share a line are joined by a hyphen. That concerns only IBVK, whose
                // second line has two fields; elsewhere it is the bare number.
                string Of(Line line) => string.Join("-", line.Fields.Select(field => values[(card.Code, field)]));

                // The card is still at level - 1, so its page shows the old value beside the gain
                // to come. Card and level are part of the tuples just to name the culprit when the
                // comparison fails.
                Assert.Equal(
                    [.. expected.Lines.Select(line => ($"{card} {level - 1}", line.Title, "tokens/" + line.Token, line.Marker, Of(line), WriteGains(line, Gain)))],
                    ShownValue.Of(card, assets).Select(line => ($"{card} {level - 1}", line.Title, line.Token, line.Marker, line.Value, line.Gain)));

                // Asked for before Raise, since it describes the step from the present level to
                // the next.
                Rise rise = Rise.Of(card, assets);
                Assert.Equal((card, level, Copies[card.Rarity][level - 2]), (rise.Card, rise.Level, rise.Copies));
                // Lines that gain nothing are left out: SelfAddpower of WBLK is expected for level
                // 2, where it gains 1, but not for level 3, where it gains 0. A line with two
                // fields is judged by its first and gives an entry for each. Title and token come
                // from Rising, which for GR and SPX differs from the card's own page.
                Assert.Equal(
                    [.. expected.Lines.Where(line => Gain(line.Fields[0]) > 0).SelectMany(line => line.Fields.Select(field =>
                        ($"{card} {level}", line.Rising.Title, "tokens/" + line.Rising.Token, values[(card.Code, field)], Gain(field))))],
                    rise.Lines.SelectMany(line => line.Stats.Select(stat => ($"{card} {level}", line.Title, line.Token, stat.Before, stat.Gain))));

                // The exact price has to be enough, and one coin less too little. The first check
                // also shows that no copies are lacking, which leaves the coin as the only reason
                // for the second.
                shown.coin = Coins[level - 2];
                Assert.Equal(Lack.Nothing, shown.LackOf(card));
                shown.coin--;
                Assert.Equal(Lack.Coins, shown.LackOf(card));

                // Divides the step: the checks above describe the old level, those below the new
                // one.
                shown.Raise(card);
                // The addition inside the assertion is needed, for it carries the expected value
                // on to the next level. Without it the next round would compare pages with
                // outdated numbers.
                foreach ((string field, int gain) in expected.Fields.Zip(gains))
                    Assert.Equal((field, values[(card.Code, field)] += gain), (field, shown[card, field]));
                // Does by hand to the player what Raise has done to shown, because the record
                // below is made from the player.
                player.Cards[card.Code].Level = level;
                player.Cards[card.Code].Copies -= Copies[card.Rarity][level - 2];
            }
            // Only level and copies of the player were changed, so the stats in this record follow
            // from the level, while shown has got its own by adding up step after step. Both ways
            // must lead to the same numbers.
            MyCardClass told = Told(player);
            Assert.All(Cards.All, card => Assert.Equal(
                card.Stats.Select(stat => told[card, stat.Field]).Append(told[card, "cardAmount"]).Append(told.LevelOf(card)),
                card.Stats.Select(stat => shown[card, stat.Field]).Append(shown[card, "cardAmount"]).Append(shown.LevelOf(card))));
        }
        // Nothing is left over and nothing was short, so the copies paid over all steps add up to
        // the sum given at the start.
        Assert.All(Cards.All, card => Assert.Equal((0, 18), (shown[card, "cardAmount"], shown.LevelOf(card))));
        // No level follows 18, so no line may announce a gain, not even the one with two fields.
        Assert.All(Cards.All, card => Assert.All(ShownValue.Of(card, assets), line => Assert.Equal("", line.Gain)));
    }

    [Fact]
    public void A_card_that_is_still_to_be_found_shows_its_first_level()
    {
        MyCardClass told = Told(new Player { QuintarID = "" });
        assets.CardPageData.savedCardData(told);
        foreach (Expected expected in All)
        {
            Card card = Cards.Find(expected.Code)!;
            // Starters belong to a new player already. The others show the values of level 1, no
            // gain, and MarkerNotOwned, which differs from Marker only for RLDS: its third line
            // bears x1 here and no sign once the card is owned.
            if (!card.Starter)
                Assert.Equal(
                    [.. expected.Lines.Select(line => (line.Title, line.MarkerNotOwned, string.Join("-", line.Fields.Select(field => told[card, field])), ""))],
                    ShownValue.Of(card, assets).Select(line => (line.Title, line.Marker, line.Value, line.Gain)));
        }
    }

    /// <summary>Each value says how often it counts in an action. So many blows bear its sign.</summary>
    [Fact]
    public void Every_blow_has_the_sign_of_the_value_with_which_it_hits()
    {
        // All cards are owned here, so the signs are those of Marker and not those of a card that
        // is still to be found.
        assets.CardPageData.savedCardData(Told(new Player { QuintarID = "", Cards = Cards.All.ToDictionary(card => card.Code, _ => new OwnedCard()) }));
        var stage = new Stage();
        foreach (Card card in Cards.All)
        {
            var page = stage.Keep(new CardInfoPage(card, assets) { Name = card.Code, Upgrade = () => { }, IsBusy = () => false });
            // A frame in which no time passes, run before the rows of the page are read.
            stage.Frame(0);
            // Brings both sides to card, token and count. A value marked x2 gives 2, and the
            // skull, which has no marker, gets its 1 from PadLeft. On the page, a picture with two
            // texts is a blow if the second text begins with ×. Rows with the same picture are
            // added up, so ×1 and ×2 make 3. GroupBy keeps the order in which pictures first
            // appear, so the order of the values is checked too.
            Assert.Equal(
                ShownValue.Of(card, assets).Where(value => value.Marker != "" || value.Token == "tokens/skull")
                    .Select(value => $"{card} {value.Token} {value.Marker.Replace("x", "").PadLeft(1, '1')}"),
                Everything(page).Where(row => row.Children is [Picture, Text, Text { Value: ['×', ..] }])
                    .GroupBy(row => ((Picture)row.Children[0]).Texture, row => int.Parse(((Text)row.Children[2]).Value[1..]))
                    .Select(blows => $"{card} {blows.Key} {blows.Sum()}"));
        }
    }

    /// <summary>
    /// Goes through the tree depth first, parents before children and siblings in their order. The
    /// comparison of the blows relies on that order.
    /// </summary>
    static IEnumerable<SceneObject> Everything(SceneObject one) => one.Children.SelectMany(Everything).Prepend(one);

    /// <summary>
    /// Goes by way of JSON text, so that the server's writing of a card list and the game's reading
    /// of it are both put to the test.
    /// </summary>
    static MyCardClass Told(Player player) => KeyedRecord.Read<MyCardClass>(Records.CardList(player).ToJsonString());

    /// <summary>
    /// Writes gains as a card's page is expected to. Two fields are both written, even where one is
    /// zero: IBVK on the way to level 4 gains 1 and 2, with a comma between them and a plus behind.
    /// A single field that gains 4 gives "+4", and one that gains 0 gives nothing.
    /// </summary>
    static string WriteGains(Line line, Func<string, int> gain) => line.Fields is [string first, string second]
        ? $"{gain(first)}  ,  {gain(second)}  + "
        : gain(line.Fields[0]) > 0 ? $"+{gain(line.Fields[0])}" : "";

    /// <summary>
    /// One line on a card's page. Token lacks the folder "tokens/", which the tests put in front.
    /// Each of the Fields takes up one column of gains in the table.
    /// </summary>
    sealed record Line(string Title, string Token, params string[] Fields)
    {
        /// <summary>
        /// The sign beside the value, empty where there is none. In the second line of a card, Read
        /// replaces it with the one from the table.
        /// </summary>
        public string Marker { get; init; } = "";
        /// <summary>
        /// Falls back to Marker when it is read, not when the line is made. So a copy that Read
        /// gives another Marker shows that one here too, unless a sign of its own was set.
        /// </summary>
        public string MarkerNotOwned { get => field ?? Marker; init; }
        /// <summary>How the page of a new level shows it.</summary>
        public (string Title, string Token) Rising { get; init; } = (Title, Token);
    }

    /// <summary>
    /// One row of the table, taken apart. Gains[i] belongs to Fields[i] and holds 17 numbers, for
    /// levels 2 to 18.
    /// </summary>
    sealed record Expected(string Name, string Code, Rarity Rarity, Line[] Lines, int[][] Gains)
    {
        /// <summary>
        /// The fields of all lines in one sequence, which settles the order of the columns. For
        /// IBVK that is health, power1, power.
        /// </summary>
        public string[] Fields { get; } = [.. Lines.SelectMany(line => line.Fields)];

        /// <summary>
        /// The part before the first bar holds name, code, rarity and sign, and each later part the
        /// gains of one field. Rows are read while the static fields are set up, so one with an
        /// unknown rarity makes all tests of the class fail, not just those of its card.
        /// </summary>
        public static Expected Read(string row)
        {
            string[] columns = row.Split(" | "), who = columns[0].Split(' ');
            // Copies the array before its second line is replaced. Plain serves many cards, and
            // the sign of one would otherwise turn up with the next.
            Line[] lines = [.. Odd.GetValueOrDefault(who[1]) ?? Plain];
            // The sign in the table belongs to the second line, so each layout needs at least two,
            // with the main blow in second place. Signs of further lines stay as Odd gives them.
            lines[1] = lines[1] with { Marker = who[3] };
            // Increases are kept by deck, so a band like H9 can't be looked up without it.
            Deck deck = Cards.Find(who[1])!.Deck;
            return new(who[0], who[1], Enum.Parse<Rarity>(who[2]), lines, [.. columns[1..].Select(column => column.Split(' ').SelectMany(gain => Spell(deck, gain)).ToArray())]);
        }

        /// <summary>"7", or "H9*15".</summary>
        static IEnumerable<int> Spell(Deck deck, string text)
        {
            // Plain numbers are tried first, and whatever isn't one is read as a band.
            if (int.TryParse(text, out int gain))
                return [gain];
            string[] parts = text.Split('*');
            // H9 becomes Health_Up_VL9. Any first letter other than H counts as power, so P3
            // becomes Power_Up_VL3.
            string band = (parts[0][0] == 'H' ? "Health" : "Power") + "_Up_VL" + parts[0][1..];
            // Without a star the band counts once. So "H3*7 H6*8 H9 H12" of ECHD opens out to 7 +
            // 8 + 1 + 1 = 17 numbers, one for each step.
            return Enumerable.Repeat(Increments.Bands(deck)[band], parts is [_, string times] ? int.Parse(times) : 1);
        }
    }
}
