namespace Fortress.Game;

/// <summary>One of the twelve places on the board, with the card that lies there.</summary>
public sealed class BattleSlot : Button
{
    const float CardWidth = 250, CardHeight = 353;

    static readonly Clip TurnUp = FaceUp(new Clip(.5f), .5f);

    /// <summary>Struck while it lies face down: it rocks, each time a little further, until it turns over.</summary>
    static readonly Clip Rock = RockOn(RockOn(new Clip(1), "Sides"), "Halo");

    /// <summary>Without health: it shows its face and cracks, until it counts as dead.</summary>
    static readonly Clip Beaten = FaceUp(new Clip(1.2f), .35f)
        .On("Front").Value(BattleCardFace.Death, 0, .3f, end: .3f)
        .On("Cracks").Value(Cracks.Run, 0, .35f, Ease.OutCubic, .05f, .3f).Value(Cracks.Run, null, .7f, Ease.OutCubic, .6f, .8f)
        .Value(Cracks.Run, null, 1, Ease.OutCubic, 1, 1.2f)
        .At(.05f, nameof(ActionEffects.CardCracks)).At(.6f, nameof(ActionEffects.CardCracks)).At(1, nameof(ActionEffects.CardCracks));

    static readonly Clip Die = FaceUp(new Clip(.8f), .25f)
        .At(0, nameof(ActionEffects.CardBreaks))
        .On("Body").Move((0, 0), (0, 18), Ease.OutBounce, .05f, .4f)
        .On("Front").Value(BattleCardFace.Death, null, 1, start: .04f, end: .1f)
        .On("Cracks").Value(Cracks.Run, null, 0, Ease.Jump, end: .06f)
        .On("Halo").Fade(null, 0, end: .25f)
        .On("Skull").Fade(0, 1, start: .25f, end: .35f).Scale(2, 1, Ease.OutBounce, .25f, .57f);

    static readonly Clip Whirl = new Clip(.9f)
        .On("Body").Turn(0, 720, Ease.InOutQuad).Scale(1, 1.25f, Ease.OutQuad, end: .4f).Scale(null, 1, Ease.InCubic, .5f);

    const float Recoil = 5, SinkSeconds = 1.1f;
    const int CracksOut = 7, CracksAround = 3;

    static readonly SKColor Acting = 0xFFFFC23A, Aimed = 0xFFFF4A3A;

    readonly Board board;
    readonly CardGlow glow;
    readonly BattleCardFace front;
    readonly Picture back;
    readonly SceneObject body;
    readonly TwoSided sides;
    readonly Picture flash;
    readonly Raised raised;
    readonly FlyingNumber loss, gain;
    readonly Animator wounds;
    readonly Cracks cracks;
    readonly Shards shards;
    readonly Text count;
    int shownHealth;

    public BattleSlot(Party side, int number, BattleCard data, Board board)
    {
        (Side, Number, Data, this.board) = (side, number, data, board);
        Name = $"{side}Card{number}";
        Size = (CardWidth, CardHeight);
        Add(new Picture("battle/bed") { At = (-9, 6) });

        (Deck deck, string shape) = side == Party.PLY ? (Deck.BD, "attack") : (Deck.FD, "defence");
        // The opponent's cards lie face down.
        float swing = side == Party.OPP ? 180 : 0;
        body = new SceneObject { Name = "Body", Size = Size };
        glow = body.Add(new SceneObject { Name = "Halo", Size = Size, Swing = swing }).Add(new CardGlow(deck) { Size = Size });
        front = new BattleCardFace(Cards.Of(deck)[0], CardWidth) { Name = "Front" };
        back = new Picture(PictureOf.CardCover(null, deck)) { Size = Size };
        sides = body.Add(new TwoSided(front, back) { Name = "Sides", Swing = swing });
        cracks = body.Add(new Cracks { Name = "Cracks", Light = 0xFFFFC070, Thickness = 4 });
        flash = body.Add(new Picture($"card-parts/veil-{shape}") { Size = Size, Blend = SKBlendMode.Plus, Opacity = 0 });
        if (side == Party.PLY)
            body.Add(new WaitingVeil(this, board.Data));
        body.Add(new Picture("battle/skull") { Name = "Skull", Middle = (CardWidth / 2, 150), Opacity = 0 });

        count = body.Add(new Text("", TextStyle.Number(110, 8) with { Edge = 0xFF6A0A14, LeftToRight = true }) { Middle = (CardWidth / 2, 150) });

        var thing = new SceneObject { Size = Size };
        thing.Add(body);
        raised = Add(new Raised(thing, new Picture($"card-parts/shadow-{shape}") { Size = Size }) { Name = "Card", Active = false });

        shards = board.Effects.Add(new Shards { Speed = (200, 900), Gravity = 2600, Spin = 300, Life = .75f });
        loss = board.Effects.Add(new FlyingNumber(isGain: false));
        gain = board.Effects.Add(new FlyingNumber(isGain: true));
        HitSound = Add(new SoundPlayer { Clip = board.Sounds.Clip("AnyHit") });
        Animator = Add(new Animator { Listeners = board.Listeners });
        Animator.While($"{Name}_Exposed", TurnUp).On("Rocks", Rock).Layer().While($"{Name}_Die", Die).Layer();
        wounds = Add(new Animator { Listeners = board.Listeners, KeepsTime = true }).While("Beaten", Beaten);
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

    /// <summary>Colour of the light around the card; null puts it out. A dead card has none.</summary>
    public SKColor? Light
    {
        get;
        set
        {
            field = value;
            Shine();
        }
    }

    /// <summary>An acting card has a light of its own.</summary>
    public bool Acts
    {
        get;
        set
        {
            field = value;
            Shine();
        }
    }

    /// <summary>So many blows are about to hit the card. Until then it is lit, and more than one are counted on it.</summary>
    public int Blows
    {
        get;
        set
        {
            field = value;
            count.Value = value > 1 ? $"×{value}" : "";
            Shine();
        }
    }

    /// <summary>What the card had before it was hit.</summary>
    public int FullHealth => front.FullHealth;

    /// <summary>The sound of the card's blow.</summary>
    public SoundPlayer HitSound { get; }

    /// <summary>What stands in the card's star.</summary>
    public string Level { set => front.Level = value; }

    /// <summary>The picture on the back of the card.</summary>
    public string Cover { set => back.Texture = value; }

    /// <summary>Where a blow lands: on the picture of the card, so that its values can still be read.</summary>
    public SKPoint Heart => new(X + Width / 2, Y + 140);

    void Shine() => glow.Colour = Acts ? Acting : Blows > 0 ? Aimed : Light;

    /// <summary>Lays a card here, and says a moment later that it is ready.</summary>
    public IEnumerable<Wait> Load(Card card, bool[] Init_Full)
    {
        Card = card;
        front.Show(card, Data, fullHealth: Data.Health);
        shownHealth = Data.Health;
        if (card.Battle.HitSound)
            HitSound.Clip = board.Sounds.Clip($"SoundHit_{card.Name}");
        Prepare(Stage!.Textures);
        raised.Active = true;
        yield return new Wait(.1f);
        Init_Full[(Side == Party.PLY ? 0 : 6) + Number - 1] = true;
    }

    /// <summary>
    /// Shows how much health is left. What was lost flies off, and the card shakes. Below zero it tells how strong the last blow was.
    /// </summary>
    public void ShowHealth(int health)
    {
        int lost = shownHealth - health;
        shownHealth = Math.Max(0, health);
        front.RunHealth(shownHealth);
        if (shownHealth == 0)
            wounds.Set("Beaten", true);
        if (lost > 0)
        {
            Blows = Math.Max(0, Blows - 1);
            loss.Fly(lost, X + Width / 2, Y + 72);
            body.Shake(14);
            body.Turn = Number % 2 == 0 ? Recoil : -Recoil;
            body.TurnTo(0, .35f, Ease.OutBack);
            Flash(0xFFFF4A2A, .16f);
        }
    }

    /// <summary>Shows one of the card's powers: line 0, 1 or 2.</summary>
    public void ShowPower(int line, int power) => front.WritePower(line, power);

    /// <summary>Lets the clip turn the card face up, together with its light.</summary>
    public static Clip FaceUp(Clip clip, float seconds) => clip
        .On("Sides").Swing(null, 0, Ease.InOutQuad, end: seconds)
        .On("Halo").Swing(null, 0, Ease.InOutQuad, end: seconds);

    static Clip RockOn(Clip clip, string part) => clip.On(part)
        .Swing(180, 152, Ease.OutQuad, 0, .2f).Swing(null, 180, Ease.InQuad, .2f, .34f)
        .Swing(null, 138, Ease.OutQuad, .34f, .56f).Swing(null, 180, Ease.InQuad, .56f, .72f)
        .Swing(null, 116, Ease.InOutQuad, .72f);

    /// <summary>A chosen card hovers above its place.</summary>
    public void Hover(bool hovers) => raised.Tween(Raised.Rise, (hovers ? .4f : 0, 0), .15f, Ease.OutBack);

    /// <summary>Jumps for joy.</summary>
    public void Jump(float after) => raised.Tween(Raised.Rise, (1.1f, 0), .16f).After(after)
        .Then(() => raised.Tween(Raised.Rise, (0, 0), .45f, Ease.OutBounce));

    /// <summary>Tips over and is gone in the dark.</summary>
    public void Sink()
    {
        raised.MoveTo(raised.X, raised.Y + 90, SinkSeconds, Ease.InQuad);
        raised.TurnTo(Number % 2 == 0 ? 9 : -9, SinkSeconds, Ease.InQuad);
        raised.FadeTo(0, SinkSeconds, Ease.InQuad);
    }

    /// <summary>Shakes its head: the card can't be chosen now.</summary>
    public void Refuse()
    {
        if (!Data.Killed && !Acts)
            body.Shake(8);
    }

    /// <summary>One more crack runs over it.</summary>
    public void Crack()
    {
        cracks.Web ??= new Web(Box, new(Width * (.3f + .4f * Random.Shared.NextSingle()), Height * .4f), CracksOut, CracksAround);
        body.Shake(7, .2f);
    }

    /// <summary>It flies apart; what is left lies there, dead.</summary>
    public void Break()
    {
        Crack();
        shards.At = At;
        shards.Cut(sides, cracks.Web!);
        shards.Fly();
        Flash(0xFFFFE0B0, .2f);
    }

    /// <summary>It will turn over in a second; one that has acted or is beaten shows its face already.</summary>
    public void Stir()
    {
        if (!sides.ShowsFace)
            Animator.Trigger("Rocks");
    }

    /// <summary>A whirlwind lifts the card and drops it.</summary>
    public void Spin() => Animator.Play(Whirl);

    /// <summary>Lights up a card that has grown, with the sound of its growth. How much it was flies off from the value.</summary>
    public void ShowGrowth(bool ofHealth, int grown)
    {
        if (grown > 0)
            gain.Fly(grown, X + (ofHealth ? 175 : 75), Y + (ofHealth ? 285 : 225));
        board.GrowthSounds[Number - 1 + (ofHealth ? 6 : 0)].Play();
        board.Effects.ShowGrowth(Heart);
        Flash(0xFF2E7A2A, .6f);
    }

    void Flash(SKColor colour, float seconds)
    {
        flash.Tint = colour;
        flash.Opacity = .75f;
        flash.FadeTo(0, seconds, Ease.InQuad);
    }

    protected override void Prepare(Textures textures)
    {
        if (Card is not null)
            _ = textures[$"weapons/{Card.Code}"];
    }
}
