namespace Fortress.Game;

/// <summary>One of the twelve places on the board, with the card that lies there.</summary>
public sealed class BattleSlot : Button
{
    const float CardWidth = 250, CardHeight = 353;

    readonly SceneObject table;
    readonly Picture cover;
    readonly BattleCardFace face;

    public BattleSlot(Party side, int number, BattleCard data, IEnumerable<object> listeners)
    {
        (Side, Number, Data) = (side, number, data);
        Name = $"{side}Card{number}";
        Size = (CardWidth, CardHeight);
        Add(new Picture("battle/bed") { At = (-9, 6) });

        Deck shape = side == Party.PLY ? Deck.BD : Deck.FD;
        table = Add(new SceneObject { Name = "Card", Size = Size, Active = false });
        Glow = table.Add(new CardGlow(shape) { Size = Size, Breathes = true });
        face = new BattleCardFace(Cards.Of(shape)[0], CardWidth);
        cover = new Picture("cards/STR") { Size = Size };
        Sides = table.Add(new TwoSided(face, cover) { Name = "Sides", Swing = side == Party.OPP ? 180 : 0 });

        Animator = Add(new Animator { Listeners = listeners });
    }

    public Party Side { get; }

    /// <summary>1 to 6: two rows of three, the first row further away.</summary>
    public int Number { get; }

    /// <summary>What the battle knows of the card.</summary>
    public BattleCard Data { get; }

    /// <summary>Which card lies here; null before the battle has been loaded.</summary>
    public Card? Card { get; private set; }

    /// <summary>Plays actions by their names, "PLYCard1_Die" when the card dies, and "OPPCard1_Exposed" when it turns face up.</summary>
    public Animator Animator { get; }

    /// <summary>The light around the card.</summary>
    public CardGlow Glow { get; }

    /// <summary>Face and back of the card.</summary>
    public TwoSided Sides { get; }

    /// <summary>The picture on the back of the card.</summary>
    public string Cover { set => cover.Texture = value; }

    /// <summary>Lays the card of this id on the board, and says so in Init_Full a moment later.</summary>
    public IEnumerable<Wait> Load(Card card, bool[] Init_Full)
    {
        Card = card;
        face.Show(card, Data);
        table.Active = true;
        yield return new Wait(.1f);
        Init_Full[Number - 1 + (Side == Party.OPP ? 6 : 0)] = true;
    }

    /// <summary>Shows how much health is left. When it has fallen, the card shakes and the number flies off.</summary>
    public void ShowHealth(int health) => face.ShowHealth(health);

    /// <summary>Shows one of the card's powers: line 0, 1 or 2.</summary>
    public void ShowPower(int line, int power) => face.Powers[line].Value = $"{power}";
}
