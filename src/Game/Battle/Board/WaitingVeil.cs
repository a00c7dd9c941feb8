namespace Fortress.Game;

/// <summary>Lies over a card that has struck and waits for the others.</summary>
public sealed class WaitingVeil : SceneObject
{
    const float FadeSeconds = .3f;

    public WaitingVeil(BattleSlot slot, GameSceneData data)
    {
        Size = slot.Size;
        Opacity = 0;
        Add(new Picture("card-parts/veil-attack") { Size = Size, Tint = Palette.Night, Opacity = .5f });
        Add(new Picture("battle/hourglass") { Size = (77, 100), Middle = (Width / 2, 150) });
        Add(new Watch(this, slot, data));
    }

    sealed class Watch(WaitingVeil veil, BattleSlot slot, GameSceneData data) : Component
    {
        bool shown;

        // A card counts as used from the moment of the choice, but nobody wants to see it waiting while it strikes.
        protected override void Update()
        {
            bool waits = slot.Data is { Used: true, Killed: false };
            if (waits == shown || data.ActioninPlaying || slot.Acts)
                return;
            shown = waits;
            veil.FadeTo(waits ? 1 : 0, FadeSeconds);
        }
    }
}
