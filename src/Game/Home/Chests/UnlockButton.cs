namespace Fortress.Game;

/// <summary>Lets the lock begin to open, and says how long that takes.</summary>
public sealed class UnlockButton : PaintedButton
{
    public UnlockButton(string duration) : base("buttons-main", Tone.Green, 700, 184, .11f)
    {
        const float Room = 560;
        // Hours, in which no other lock can open.
        Costs = true;
        Face.Add(new Picture("icons/unlock") { Size = (112, 112), Middle = (588, Face.Height / 2) });
        Face.Add(new Text(Labels.Home.Unlock, TextStyle.Title(74, 5) with { Colour = SKColors.White, Edge = Tone.Ink }) { At = (10, 8), Size = (Room, 92) });
        Face.Add(new Text(duration, TextStyle.Number(42, 3.5f) with { Edge = Tone.Ink }) { At = (10, 96), Size = (Room, 52) });
    }
}
