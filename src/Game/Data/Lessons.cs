namespace Fortress.Game;

/// <summary>One thing that a new player learns.</summary>
/// <param name="Step">By which the server knows how far the player has come.</param>
/// <param name="Target">What the hand points at, by the name that the scene has for it. Without one a button leads on.</param>
public sealed record Lesson(int Step, string? Target = null)
{
    public Bubble? Says { get; init; }

    /// <summary>Seconds before it begins.</summary>
    public float Delay { get; init; } = 1;
}

/// <summary>The way of a new player: home, to the cards, into the first battle, and back to its chest and the first upgrade.</summary>
public static class Lessons
{
    public static readonly Lesson
        Greeting = new(1) { Says = TutorialTexts.Home[0] },
        ToCards = new(3, "cards") { Says = TutorialTexts.Home[1], Delay = .5f },
        Alarm = new(10) { Says = TutorialTexts.Home[2] },
        Defenders = new(11) { Says = TutorialTexts.Home[3] },
        Army = new(12) { Says = TutorialTexts.Home[4] },
        ToBattle = new(13, "battle") { Delay = .1f };

    public static readonly Lesson
        Hall = new(3) { Says = TutorialTexts.Cards[0] },
        TwoDecks = new(4) { Says = TutorialTexts.Cards[1], Delay = .5f },
        Growing = new(5) { Says = TutorialTexts.Cards[2], Delay = .5f },
        Choose = new(7, "card") { Says = TutorialTexts.Cards[3], Delay = .5f },
        Use = new(8, "use") { Delay = .7f },
        Place = new(9, "place") { Delay = .5f },
        Ready = new(10, "home"),
        ChooseAgain = new(23, "card"),
        Read = new(24, "info") { Delay = .7f },
        Upgrade = new(25, "upgrade") { Delay = .5f };

    public static readonly Lesson
        BattleBegins = new(13) { Says = TutorialTexts.Game[0] },
        HowToStrike = new(14) { Says = TutorialTexts.Game[1], Delay = .5f },
        Attacker = new(15, "attacker"),
        Target = new(16, "target"),
        Fight = new(17),
        WayHome = new(18, "continue") { Delay = 4 };

    public static readonly Lesson
        WonChest = new(18, "chest"),
        Unlock = new(19, "unlock") { Delay = .3f },
        LockOpens = new(19, "chest"),
        OpenNow = new(20, "openNow") { Delay = .3f },
        Open = new(20, "chest"),
        NextReward = new(21, "reveal") { Delay = 3 },
        Rewards = new(22),
        ToUpgrade = new(23, "cards");
}
