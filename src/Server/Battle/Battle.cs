using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>A battle as it stands. It follows the same rules as the client, which never says how much health a card has left.</summary>
sealed record Battle(Fighter Player, Fighter Opponent)
{
    public string ID { get; } = Secrets.NewId();

    /// <summary>The player's turn.</summary>
    public bool Turn { get; private set; } = true;
    public int TurnNumber { get; private set; } = 1;
    /// <summary>When the turn began, or will: an action is seen to its end first.</summary>
    public DateTimeOffset TurnBegins { get; set; }
    /// <summary>What it has brought, once it is over.</summary>
    public Spoils? Spoils { get; set; }

    public int Kills => Opponent.Cards.Count(card => card.Killed);
    public int Losses => Player.Cards.Count(card => card.Killed);
    public bool IsOver => Ending.IsReached(TurnNumber, Kills, Losses);
    public bool IsWon => Ending.IsWon(Kills, Losses);

    /// <summary>The side whose turn it is, and the other.</summary>
    public (BattleCard[] Own, BattleCard[] Others) Sides =>
        Turn ? (Player.Cards, Opponent.Cards) : (Opponent.Cards, Player.Cards);

    /// <summary>The same battle to go on with, while this one stays as it is.</summary>
    public Battle Copy() => this with { Player = Player.Copy(), Opponent = Opponent.Copy() };

    /// <summary>Whether the side whose turn it is may strike so. Slots count from 1.</summary>
    public bool Allows(int from, int to) =>
        !IsOver && Sides.Own[from - 1] is { Killed: false, Used: false } && !Sides.Others[to - 1].Killed;

    /// <summary>The side whose turn it is strikes, and the turn passes, unless that has ended the battle.</summary>
    public ActionName Strike(int from, int to)
    {
        (BattleCard[] own, BattleCard[] others) = Sides;
        var action = new ActionName(Cards.Find(own[from - 1].Id)!, from, to);
        foreach (Blow blow in ActionPlan.Of(action).Blows)
            Damage.Parse(blow.Damage)!.Do(own, others);
        own[from - 1].Used = true;
        foreach (BattleCard card in own.Concat(others))
            if (card.Health <= 0)
                (card.Health, card.Killed) = (0, true);
        BattleCard.RestoreUsed(own);
        BattleCard.RestoreUsed(others);
        if (!IsOver)
            PassTurn();
        return action;
    }

    public void PassTurn()
    {
        Turn = !Turn;
        TurnNumber++;
        if (Turn)
            return;
        foreach (BattleCard card in Opponent.Cards)
            if (!card.Killed && Cards.Find(card.Id)!.Action.Grows is { } stat)
                card.Grow(stat);
    }
}

/// <summary>One of the two in a battle, with six cards.</summary>
sealed record Fighter(Player Player, BattleCard[] Cards)
{
    /// <summary>By health and by what one blow of each card does. A tenth more of it wins nearly every battle.</summary>
    public double Strength => Math.Sqrt(Cards.Sum(card => card.Health) * Cards.Sum(DamageOf));

    public Fighter Copy() => this with { Cards = [.. Cards.Select(card => card.Copy())] };

    static int DamageOf(BattleCard card)
    {
        BattleCard[] own = [card.Copy()], others = [.. Enumerable.Range(0, 6).Select(_ => new BattleCard { Health = card.Health })];
        ActionName strike = new(Rules.Cards.Find(card.Id)!, 1, 2);
        foreach (Blow blow in ActionPlan.Of(strike).Blows)
            Damage.Parse(blow.Damage)!.Do(own, others);
        return others.Sum(other => card.Health - other.Health);
    }

    /// <summary>A player with the cards of a deck, as strong as the player has made them.</summary>
    /// <param name="deck">Ids without a level.</param>
    public static Fighter Of(Player player, string[] deck) =>
        new(player, [.. deck.Select(id => Rules.Cards.Find(id)!).Select(card => Lay(card.Id(player.Cards[card.Code].Level)))]);

    public static BattleCard Lay(string id)
    {
        Card card = Rules.Cards.Find(id)!;
        int[] powers = [.. card.Battle.Powers.Select(Value), 0, 0];
        return new BattleCard { Id = id, Health = Value("health"), Power = powers[0], Power1 = powers[1], Power2 = powers[2] };

        int Value(string field) => card.ValueAt(card.Stats.First(stat => stat.Field == field), card.LevelOf(id));
    }
}
