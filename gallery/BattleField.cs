namespace Fortress.Gallery;

/// <summary>The board of a battle with the cards that it is given, and without rules: who is hit only loses an eighth of his health.</summary>
/// <param name="player">The codes of his six cards.</param>
public class BattleField(string player = "SAMR FRDG ZUS ELG SRN MGCN", string opponent = "SNKG MNTR GRGN CYR PXRL PIRT") : Sample
{
    public Board Board { get; private set; } = null!;

    /// <summary>What happens when the cards lie there.</summary>
    public Action<BattleField> Opening { get; init; } = _ => { };

    /// <summary>The events by which damage was done, in their order.</summary>
    public List<string> Damage { get; } = [];

    /// <summary>Lets a card act, as if the server had said so.</summary>
    public void Act(Party side, int from, int to)
    {
        World.Assets.GameSceneData.ActioninPlaying = true;
        SideActions actions = SideActions.Of(side);
        actions.AnimNameFromServer[from - 1] = $"{new ActionName(Board[side, from].Card!, from, to)}";
        actions.Playing_StarterAction = false;
        actions.GetActionFromServer = true;
        World.Assets.GameSceneData.Turn = side == Party.PLY;
    }

    /// <summary>Turns cards of the opponent face up.</summary>
    public void Expose(params int[] numbers)
    {
        foreach (int number in numbers)
            Board[Party.OPP, number].Animator.Set($"OPPCard{number}_Exposed", true);
    }

    /// <summary>Lets a card die.</summary>
    public void Kill(Party side, int number)
    {
        BattleSlot slot = Board[side, number];
        slot.Data.Health = 0;
        slot.Animator.Set($"{slot.Name}_Die", true);
    }

    protected override void Build()
    {
        SideActions.Reset();
        GameSceneData data = World.Assets.GameSceneData = new();
        Deal(data.Player, player.Split(' '));
        Deal(data.Opponent, opponent.Split(' '));
        Board = Add(new Board(World));
        Board.Listeners.Add(new Pain(this));
        Add(new LevelCardsController(Board));
        Add(new Dealer(this));
    }

    static void Deal(BattleSide side, string[] codes)
    {
        for (int i = 0; i < codes.Length; i++)
        {
            (Card card, int level) = (Cards.Find(codes[i])!, 7 + i % 3);
            int Value(string field) => card.ValueAt(card.Stats.First(stat => stat.Field == field), level);
            BattleCard data = side.Cards[i];
            (data.Id, data.Health) = (card.Id(level), Value("health"));
            int[] powers = [.. card.Battle.Powers.Select(Value), 0, 0];
            (data.Power, data.Power1, data.Power2) = (powers[0], powers[1], powers[2]);
        }
    }

    /// <summary>Lays the cards on the board.</summary>
    sealed class Dealer(BattleField field) : Component
    {
        readonly bool[] ready = new bool[12];

        protected override void Started()
        {
            foreach (BattleSlot slot in field.Board.Slots)
                Run(slot.Load(Cards.Find(slot.Data.Id)!, ready));
            LevelCardsController.StartInitLevelCards = true;
            Run(Open());
        }

        IEnumerable<Wait> Open()
        {
            yield return Seconds(.1f);
            field.Opening(field);
        }
    }

    /// <summary>Answers every "Power_HitCard1toCard4_PLY" and its like.</summary>
    sealed class Pain(BattleField field) : IAnswerEvents
    {
        public Action? AnswerTo(string name) => name.Contains("_HitCard") || name.StartsWith("RevHealth") ? () => Hurt(name) : null;

        void Hurt(string name)
        {
            field.Damage.Add(name);
            Party side = name.EndsWith("_PLY") == name.StartsWith("RevHealth") ? Party.PLY : Party.OPP;
            foreach (int number in Places.Reached(name.Split("_HitCard")[0], name[^5] - '0'))
            {
                BattleSlot slot = field.Board[side, number];
                slot.ShowHealth(slot.Data.Health -= 1 + slot.Data.Health / 8);
            }
        }
    }
}
