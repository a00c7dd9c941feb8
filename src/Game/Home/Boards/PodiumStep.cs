/*
 * Builds one podium place from the floor up: the metal step, the portrait above it, and the plates
 * for name and cups on its front. The constructor does everything once, with all heights reckoned
 * from the top of the step. Parts are added from back to front, so their order matters.
 */
namespace Fortress.Game;

/// <summary>One of the first three players, on a step in the metal of the place.</summary>
sealed class PodiumStep : Button
{
    /// <summary>Where the steps stand, the second on the right of the first.</summary>
    static readonly (float Middle, float Face)[] Places = [(540, 236), (886, 196), (194, 196)];

    /// <summary>
    /// The place must be 1, 2 or 3, as it picks the entry in Places; PlaceList sends later ones to
    /// PlaceRow.
    /// </summary>
    public PodiumStep(Ranked player, float floor)
    {
        (float middle, float face) = Places[player.Place - 1];
        var step = new Picture($"podium/{player.Place}");
        // Room over the step for the portrait, and for the crown of the first: 236 + 62 - 22 = 276
        // for place 1, 196 - 22 = 174 for the others.
        float above = face + (player.Place == 1 ? 62 : 0) - 22;
        Size = (step.Width, step.Height + above);
        // Needs the Size set just before; it puts the foot of the step on the floor, however tall
        // its picture is.
        At = (middle - Width / 2, floor - Height);
        // The face reaches 16 below the top of the step. For place 1 its middle is at 276 - 118 +
        // 16 = 174 and its lower edge at 292.
        float centre = Width / 2, portrait = above - face / 2 + 16;
        if (player.IsPlayer)
            Add(new Picture("lights/round") { Size = (560, 560), Middle = (centre, portrait), Tint = Palette.Turquoise, Opacity = .75f });
        if (player.Place == 1)
            Add(new Picture("podium/sun") { Size = (face * 1.5f, face * 1.5f), Middle = (centre, portrait) });
        // Added after the lights and before the portrait, so that it hides the lights' lower part
        // and the face stands in front.
        Add(step).Y = above;
        Add(new Picture(PictureOf.Avatar(player.Face)) { Size = (face, face), Middle = (centre, portrait) });
        if (player.Place == 1)
            Add(new Picture("marks/crown") { Size = (128, 85), Middle = (centre, portrait - face / 2 - 34) });
        string metal = player.IsPlayer ? "player" : $"{player.Place}";
        // Golden names can't be read on gold.
        Add(new Picture("tiles/value-dark") { Size = (Width - 56, 164), At = (28, above + 76) });
        Add(new Picture($"podium/star-{metal}") { Size = (108, 108), Middle = (centre, above + 30) })
            .Add(new Text($"{player.Place}", TextStyle.Number(56, 4) with { Colour = SKColors.White }) { Size = (108, 108) });
        Add(new NamePlate(player.Name, player.HasTicket, Width - 84, player.Place == 1 ? 44 : 40, Align.Middle) { Middle = (centre, above + 116) });
        Add(new CupCount(player.Cups, player.Place == 1 ? 230 : 214, 62) { Middle = (centre, above + 188) });
    }
}
