namespace Fortress.Gallery;

/// <summary>A card strikes; every card can be seen.</summary>
public sealed class Attack : BattleField
{
    /// <param name="card">Its code, such as "DR".</param>
    public Attack(string card = "SAMR", int to = 5) : base(
        IsAttacker(card) ? $"{card} FRDG ZUS ELG SRN MGCN" : "SAMR FRDG ZUS ELG SRN MGCN",
        IsAttacker(card) ? "SNKG MNTR GRGN CYR PXRL PIRT" : $"{card} MNTR GRGN CYR PXRL PIRT") =>
        Opening = field => field.Act(IsAttacker(card) ? Party.PLY : Party.OPP, 1, to);

    static bool IsAttacker(string card) => Cards.Find(card)!.Deck == Deck.BD;
}

/// <summary>In the middle of a battle, with most of the opponent's cards face up.</summary>
public abstract class Fight : BattleField
{
    protected Fight(Action<BattleField> opening) : base("SAMR FRDG DR ELG SRN DVL", "SNKG MNTR GRGN CYR PXRL GNBS") => Opening = field =>
    {
        field.Expose(1, 2, 3, 4, 5);
        opening(field);
    };
}

public sealed class FightQuiet() : Fight(_ => { });

public sealed class FightSpread() : Fight(field => field.Act(Party.OPP, 6, 2));

public sealed class FightDeath() : Fight(field =>
{
    field.Board.Player[4].Data.Used = true;
    field.Kill(Party.OPP, 6);
    field.Kill(Party.PLY, 1);
});

/// <summary>One card has grown stronger, another one healthier.</summary>
public sealed class Growing : BattleField
{
    public Growing() : base(opponent: "SNKG WBLK GRGN CYR RLDS PIRT") => Opening = field =>
    {
        field.Expose(2, 5);
        field.Board[Party.OPP, 2].ShowGrowth(ofHealth: false, 14);
        field.Board[Party.OPP, 5].ShowGrowth(ofHealth: true, 9);
    };
}

/// <summary>Both players meet.</summary>
public sealed class Versus() : AroundBattle((_, _) => { });

/// <summary>The clock runs out.</summary>
public sealed class Turn() : AroundBattle((pages, _) =>
{
    Open(pages);
    TurnController.Main_TurnTime = 3.4f;
    (pages.Clock.Text_TurnTime.Value, pages.Clock.Text_TurnNumber.Value) = ("3", "15/4");
});

/// <summary>Nobody is ahead after the last turn.</summary>
public sealed class AfterTime() : AroundBattle((pages, data) =>
{
    Open(pages);
    data.TurnNumber = 17;
    pages.TurnChangeStatus_Animator.Trigger("Overtime");
});

/// <summary>What a card can do.</summary>
public sealed class Paper() : AroundBattle((pages, _) =>
{
    Open(pages);
    CardPaperBack_Button.Paper_CardName = "CardPaper_PLY2";
    pages.BackPaperCardEvent_Page.Active = true;
});

/// <summary>The result is late.</summary>
public sealed class Waiting : AroundBattle
{
    public Waiting() : base((pages, _) =>
    {
        Open(pages);
        EndGamePages.WaitingPage_Active = true;
    }) => Moment = 7;
}

/// <summary>One side has a single card left, and loses it after two seconds.</summary>
public abstract class Finish : BattleField
{
    protected Finish(Party loser)
    {
        Moment = 4.5f;
        (int kills, int losses) = loser == Party.OPP ? (6, 3) : (3, 6);
        Opening = field => AroundBattle.Begin(field, (pages, data) =>
        {
            AroundBattle.Open(pages);
            for (int number = 2; number <= 6; number++)
            {
                field.Kill(loser, number);
                field.Board[loser, number].Data.Killed = true;
            }
            (loser == Party.OPP ? data.Player : data.Opponent).NumberKilledCard = 5;
            field.Add(new CardDeathController(field.Board));
            field.Add(new ScoreController(data) { ScoreCardAnimator_PLYAndOPP = pages.ScoreCardAnimator_PLYAndOPP });
            field.Add(new Referee(field.Board[loser, 1], () => AroundBattle.End(pages, data, kills, losses, "LegendChestCup3")));
        });
    }

    /// <summary>Strikes the last blow, and knows the result when it is asked for.</summary>
    sealed class Referee(BattleSlot last, Action decide) : Component
    {
        protected override void Started() => Run(Strike());

        IEnumerable<Wait> Strike()
        {
            yield return Seconds(2.1f);
            last.Data.Health = -40;
            yield return Wait.Until(() => Take(ref Server_Game_Scene.End_Game));
            decide();
        }
    }
}

public sealed class FortressFalls() : Finish(Party.OPP);

public sealed class NightFalls() : Finish(Party.PLY);

/// <summary>A step of the first battle's tutorial: 13 speaks, 15 points.</summary>
public abstract class Lesson : AroundBattle
{
    protected Lesson(int step) : base((pages, _) => Teach(pages, step)) => Moment = 6;
}

public sealed class LessonSpeech() : Lesson(13);

public sealed class LessonHand() : Lesson(15);

/// <summary>The end of a battle.</summary>
public abstract class Result : AroundBattle
{
    protected Result(int kills, int losses, string? chest = null) : base((pages, data) => End(pages, data, kills, losses, chest)) => Moment = 6;
}

public sealed class Won() : Result(6, 3, "ScarceChestCup3");

public sealed class WonFull() : Result(6, 3, "Fullchest");

public sealed class Lost(int kills = 3, int losses = 6) : Result(kills, losses);
