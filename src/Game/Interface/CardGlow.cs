using Fortress.Rules;

namespace Fortress.Game;

/// <summary>The light around a card that can act, acts or is hit.</summary>
public sealed class CardGlow : Picture
{
    public CardGlow(Deck shape) : base("card-parts/glow-attack")
    {
        Shape = shape;
        Active = false;
        Add(new Breath(this));
    }

    public Deck Shape { set => Texture = value == Deck.BD ? "card-parts/glow-attack" : "card-parts/glow-defence"; }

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

    /// <summary>Whether the light swells and fades, to draw the player's eye.</summary>
    public bool Breathes { get; set; }

    sealed class Breath(CardGlow glow) : Component
    {
        const float Period = 1.2f, Faintest = .65f;

        protected override void Update()
        {
            float wave = glow.Breathes ? MathF.Cos((float)(Stage.Clock.Now % Period) / Period * MathF.Tau) / 2 + .5f : 1;
            glow.Opacity = Faintest + (1 - Faintest) * wave;
        }
    }
}
