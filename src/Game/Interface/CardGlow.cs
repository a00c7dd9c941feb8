namespace Fortress.Game;

/// <summary>The light around a card that something can happen to.</summary>
public sealed class CardGlow : Picture
{
    public CardGlow(Deck shape) : base(shape == Deck.BD ? "card-parts/glow-attack" : "card-parts/glow-defence")
    {
        Active = false;
        Add(new Breath(this));
    }

    /// <summary>Null puts it out.</summary>
    public SKColor? Colour
    {
        get => Active ? Tint : null;
        set
        {
            Active = value is not null;
            if (value is SKColor colour && colour != Tint)
                Tint = colour;
        }
    }

    /// <summary>The light swells and fades, to draw the player's eye.</summary>
    sealed class Breath(CardGlow glow) : Component
    {
        const float Period = 1.2f, Faintest = .8f;

        protected override void Update()
        {
            float wave = MathF.Cos((float)(Stage.Clock.Now % Period) / Period * MathF.Tau) / 2 + .5f;
            glow.Opacity = Faintest + (1 - Faintest) * wave;
        }
    }
}
