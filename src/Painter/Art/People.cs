/*
 * Holds the portraits as data: avatars, variants of the first three avatars, and speakers, each a
 * Person with colours, hair, dress and a headgear. A headgear is a drawing function kept in the
 * Person and run with a canvas later, when somebody calls it. The shapes share one system of
 * units, with the middle of the face near the origin, y growing downwards and the left side
 * mirroring the right, so beards, hair and hats fit together without being measured. Like derives
 * the variants from an avatar, and Dome, Band and Stone are the pieces that several headgears
 * share.
 */
namespace Fortress.Painter.Art;

/// <summary>Everybody of whom there is a portrait.</summary>
public static class People
{
    /// <summary>
    /// These paths must stay above the arrays that use them, because static fields are set in the
    /// order of the text: an array built earlier would store null and the beard would be missing
    /// without an error. For the same reason Avatars has to stay above Kin, which reads its
    /// entries.
    /// </summary>
    static readonly SKPath FullBeard = Svg("M-47 2C-40 18 -30 24 -18 24H18C30 24 40 18 47 2C54 40 40 66 26 78L16 74L0 92L-16 74L-26 78C-40 66 -54 40 -47 2Z");
    static readonly SKPath LongBeard = Svg("M-47 0C-40 20 -30 25 -18 25H18C30 25 40 20 47 0C56 44 44 84 22 112H-22C-44 84 -56 44 -47 0Z");
    static readonly SKPath ShortBeard = Svg("M-46 4C-42 22 -30 27 -18 26H18C30 27 42 22 46 4C48 36 26 66 0 66C-26 66 -48 36 -46 4Z");
    /// <summary>
    /// Its middle at y = 24 to 31 meets the upper edge of the beards at 24 to 27, so that the two
    /// can be worn together.
    /// </summary>
    static readonly SKPath Moustache = Svg("M0 24C8 18 22 20 34 34C24 38 10 38 0 31C-10 38 -24 38 -34 34C-22 20 -8 18 0 24Z");
    /// <summary>
    /// Widens from 50 beside the temples to 74 at its lower end, so it shows on both sides of the
    /// face.
    /// </summary>
    static readonly SKPath FallingHair = Svg("M-50 -30C-72 10 -62 60 -74 108H74C62 60 72 10 50 -30Z");

    /// <summary>From whom players choose their own portrait.</summary>
    public static readonly Person[] Avatars =
    [
        new("Avatar1", Hex("#F08A3A"), Hex("#6A1E22"))
        {
            // The hair colour is given twice, as HeroHair draws the locks in its own argument and
            // cannot see the Person. Change both together; Like does so by passing on the hair of
            // each variant.
            Skin = Hex("#E8B07E"), Hair = Hex("#2E1C22"), Iris = Hex("#3A7A4A"), Sternness = 5,
            Beard = ShortBeard, Dress = Down("#D8344A", "#7A1230"), Headgear = HeroHair(Hex("#2E1C22")),
        },
        new("Avatar2", Hex("#2FB0B0"), Hex("#0B2F48"))
        {
            Hair = Hex("#D8702A"), Iris = Hex("#2F6AB8"), Sternness = 8,
            Beard = LongBeard, Moustache = Moustache, Dress = Down("#8A6A4A", "#3A2418"), Headgear = HornedHelmet,
        },
        new("Avatar3", Hex("#9A62F0"), Hex("#24104E"))
        {
            Skin = Hex("#FBD9BC"), Hair = Hex("#F2C45A"), Iris = Hex("#1F9A9A"), Sternness = 2, IsWoman = true,
            LongHair = FallingHair, Dress = Metal(Silver), Headgear = WingedHelmet,
        },
        new("unknown", Hex("#6A7CB8"), Hex("#1A2450")) { Dress = Down("#3E4E86", "#141C44"), Headgear = Hood },
    ];

    /// <summary>
    /// Others of the same kind as each avatar: on leaderboards and profiles they stand for players who have chosen it, so that not every
    /// third face is the same.
    /// </summary>
    public static readonly Person[] Kin =
    [
        .. Like(Avatars[0], HeroHair,
            (Hex("#3FA0E8"), Hex("#10285E"), Hex("#F2C49A"), Hex("#6A3A1E"), Hex("#5A3418"), Down("#2F7AD0", "#123A7A"), FullBeard),
            (Hex("#58B84A"), Hex("#0E3A2A"), Hex("#C88A5A"), Hex("#14101A"), Hex("#3A2418"), Down("#E0A030", "#7A4A10"), null),
            (Hex("#E8C040"), Hex("#6A3A10"), Hex("#8A5636"), Hex("#1E1418"), Hex("#2A1A10"), Down("#7A46C8", "#2E146A"), ShortBeard),
            (Hex("#C85AB8"), Hex("#3A1048"), Hex("#F6D2B0"), Hex("#B07A3A"), Hex("#2F6AB8"), Down("#3A9A8A", "#0E3E42"), null),
            (Hex("#7A8CB8"), Hex("#1A2450"), Hex("#DCA074"), Hex("#A8A4B0"), Hex("#3A5A6A"), Down("#B8344A", "#4A0E24"), FullBeard)),
        .. Like(Avatars[1], _ => HornedHelmet,
            (Hex("#E8823A"), Hex("#5E1E1A"), Hex("#F2C49A"), Hex("#2E1C22"), Hex("#5A3418"), Down("#4A6A9A", "#1A2A4E"), FullBeard),
            (Hex("#9A62F0"), Hex("#24104E"), Hex("#E8B07E"), Hex("#E8C46A"), Hex("#1F9A9A"), Down("#A83A3A", "#4A1218"), LongBeard),
            (Hex("#5AA84A"), Hex("#123A20"), Hex("#DCA074"), Hex("#DAD6E2"), Hex("#3A5A8A"), Down("#6A4A8A", "#2A1A4A"), LongBeard),
            (Hex("#E05A6A"), Hex("#4E0E2A"), Hex("#8A5636"), Hex("#1A1216"), Hex("#2A1A10"), Down("#C89A3A", "#5E3A10"), ShortBeard),
            (Hex("#4A7AE8"), Hex("#12205E"), Hex("#FBD9BC"), Hex("#9A3A1E"), Hex("#3A7A4A"), Down("#4A8A5A", "#163A2A"), ShortBeard)),
        .. Like(Avatars[2], _ => WingedHelmet,
            (Hex("#2FB0B0"), Hex("#0B2F48"), Hex("#E8B07E"), Hex("#3A2028"), Hex("#5A3418"), Metal(GoldMetal), null),
            (Hex("#F08A6A"), Hex("#6A1E32"), Hex("#FBD9BC"), Hex("#C8482A"), Hex("#3A8A4A"), Metal(Steel), null),
            (Hex("#6AB84A"), Hex("#14402A"), Hex("#B87A4E"), Hex("#1A1218"), Hex("#3A2010"), Down("#D8A03A", "#7A4A10"), null),
            (Hex("#F0C050"), Hex("#7A3E10"), Hex("#8A5636"), Hex("#2A1A1E"), Hex("#2A1A10"), Down("#C83A5A", "#5A1030"), null),
            (Hex("#4A86F0"), Hex("#12246A"), Hex("#F6CBA4"), Hex("#E4E0EC"), Hex("#5A6ACA"), Down("#8A4BD8", "#3A1480"), null)),
    ];

    /// <summary>Who speaks to new players.</summary>
    public static readonly Person[] Speakers =
    [
        new("king", Hex("#E8B040"), Hex("#6A2A10"))
        {
            // What an entry leaves out, such as the skin here, keeps the value that Person itself
            // starts with. Sternness may be negative; among the speakers it runs from -5 to 10.
            Hair = Hex("#E6E2EA"), Iris = Hex("#3A6AB0"), Sternness = -2,
            Beard = LongBeard, Moustache = Moustache, Dress = Down("#C42A44", "#5A0E2A"), Headgear = Crown,
        },
        new("queen", Hex("#2FB8B0"), Hex("#083A4E"))
        {
            Skin = Hex("#F6CBA4"), Hair = Hex("#33202E"), Iris = Hex("#6A4020"), IsWoman = true,
            LongHair = FallingHair, Dress = Down("#8A4BD8", "#3A1480"), Headgear = Tiara,
        },
        new("guard", Hex("#5A8AF0"), Hex("#142A6E"))
        {
            Hair = Hex("#5A3420"), Iris = Hex("#5A3418"), Sternness = -5,
            Moustache = Moustache, Dress = Metal(Steel), Headgear = KettleHat,
        },
        new("general", Hex("#D84A3E"), Hex("#3A0A20"))
        {
            Skin = Hex("#DCA074"), Hair = Hex("#8A8C9A"), Iris = Hex("#3A4A5A"), Sternness = 10,
            Beard = FullBeard, Moustache = Moustache, Dress = Metal(GoldMetal), Headgear = CrestedHelmet,
        },
    ];

    /// <summary>
    /// Copies the avatar and replaces what the tuple names; the rest, such as moustache, long hair
    /// and IsWoman, is inherited. Names count from 1, as in "Avatar1-1". Sternness shifts by -3, 0,
    /// 3, -3, 0 over five variants, so an avatar with 5 gives 2, 5, 8, 2, 5. The headgear function
    /// is called once for each variant with its hair colour, which helmets without hair ignore.
    /// </summary>
    static IEnumerable<Person> Like(
        Person avatar, Func<SKColor, Action<SKCanvas>> headgear,
        params (SKColor Light, SKColor Dark, SKColor Skin, SKColor Hair, SKColor Iris, Ink Dress, SKPath? Beard)[] others) =>
        others.Select((other, number) => avatar with
        {
            Name = $"{avatar.Name}-{number + 1}",
            Light = other.Light,
            Dark = other.Dark,
            Skin = other.Skin,
            Hair = other.Hair,
            Iris = other.Iris,
            Dress = other.Dress,
            Beard = other.Beard,
            Headgear = headgear(other.Hair),
            Sternness = avatar.Sternness + 3 * (number % 3) - 3,
        });

    /// <summary>
    /// Returns a drawing function that remembers the hair colour, so that one method serves heads
    /// of different colours while still fitting the headgear's signature.
    /// </summary>
    static Action<SKCanvas> HeroHair(SKColor hair) => canvas =>
    {
        // The locks leave the forehead open below y = -36 or so, and their ends run down to -8 at
        // the temples.
        SKPath locks = Svg("M-50 -8C-64 -44 -46 -84 -14 -84C-4 -94 20 -92 26 -84C52 -80 64 -44 50 -8C46 -20 44 -28 40 -36C26 -30 12 -34 2 -42C-10 -32 -28 -30 -40 -36C-44 -28 -46 -20 -50 -8Z");
        canvas.Worn(locks, Down(hair.Lighter(.35f), hair.Lighter(.08f), hair));
        canvas.Line(Svg("M-30 -70Q-20 -54 -34 -44M4 -80Q12 -62 2 -50M32 -70Q36 -56 28 -44"), 3, hair.Lighter(.4f).Fade(.7f));
        // In the middle the band bows up to between -52 and -38. The stone at -46 with radius 9
        // therefore covers its full height there; a change to the curve has to move the stone as
        // well.
        SKPath band = Svg("M-50 -42Q0 -62 50 -42L50 -28Q0 -48 -50 -28Z");
        canvas.Worn(band, Metal(GoldMetal));
        canvas.Stone(0, -46, 9, Jewel);
    };

    static void HornedHelmet(SKCanvas canvas)
    {
        foreach (int side in (int[])[-1, 1])
        {
            // Drawn for the right side; the factor -1 for x turns it into the left horn. Both come
            // before the dome, which hides their roots.
            SKPath horn = Svg("M40 -66C66 -58 78 -72 72 -98C98 -74 90 -32 48 -34Z").Placed(0, 0, side, 1);
            canvas.Worn(horn, Down("#FFFDF0", "#F0DCB4", "#A8825A"));
        }
        canvas.Dome(Steel);
        canvas.Worn(Svg("M-6 -90H6L8 -34H-8Z"), Metal(GoldMetal));
        canvas.Band(GoldMetal);
        // The rivets follow the curve of the band, so the inner ones sit higher: at 40 from the
        // middle y is -32.48, at 21 it is -34.76.
        foreach (float x in (float[])[-40, -21, 21, 40])
            canvas.Worn(Circle(x, -32 - (44 - MathF.Abs(x)) * .12f, 3.5f), "#FFF8D8");
    }

    static void WingedHelmet(SKCanvas canvas)
    {
        foreach (int side in (int[])[-1, 1])
        {
            // Counts down so that the most tilted feather, at 48, is drawn first and the nearly
            // upright one, at -4, lies on top.
            for (int feather = 2; feather >= 0; feather--)
            {
                // Turning comes before placing, so each feather swings about its own root and not
                // about the middle of the face. The mirroring for the left wing is the last step,
                // as it has to include the position.
                SKPath shape = Svg("M-8 4C-12 -34 0 -62 20 -76C28 -50 22 -18 8 6Z").Turned(feather * 26 - 4).Placed(50, -30 + feather * 3);
                canvas.Worn(shape.Placed(0, 0, side, 1), Down("#FFFFFF", "#DCE6FA", "#8EA4D8"));
            }
        }
        // Follows the wings to cover their roots at 50 from the middle. The nose piece comes next
        // and the band after it, so that the band seems to hold it.
        canvas.Dome(Silver);
        canvas.Worn(Svg("M0 -98L10 -60L4 -24L0 -16L-4 -24L-10 -60Z"), Metal(GoldMetal));
        canvas.Band(GoldMetal);
        canvas.Stone(0, -52, 9, Hex("#B06BFF"));
    }

    static void Crown(SKCanvas canvas)
    {
        // The king's white hair belongs to the crown and has fixed colours; it does not follow the
        // Hair of the Person who wears it.
        canvas.Worn(Svg("M-48 -18C-52 -50 -40 -60 -40 -60H40C40 -60 52 -50 48 -18C44 -30 42 -34 36 -38H-36C-42 -34 -44 -30 -48 -18Z"), Down("#F4F2F8", "#B4B0C4"));
        // The red cap arches up to -78 and shows between the points of the crown, whose notches go
        // down to about -65.
        canvas.Worn(Svg("M-44 -60Q0 -96 44 -60Z"), Down("#E8405A", "#8A1230"));
        SKPath crown = Svg("M-52 -40L-60 -82L-34 -64L-20 -92L0 -66L20 -92L34 -64L60 -82L52 -40Q0 -54 -52 -40Z");
        canvas.Worn(crown, Metal(GoldMetal));
        canvas.Stone(0, -58, 8, Ruby);
        foreach (int side in (int[])[-1, 1])
        {
            canvas.Stone(side * 28, -54, 6, Jewel);
            // This pair and the next sit exactly on the tips of the crown's path, at (20, -92) and
            // (60, -82). Move them when the path changes.
            canvas.Stone(side * 20, -92, 5, Hex("#FFF8E6"));
            canvas.Stone(side * 60, -82, 5, Hex("#FFF8E6"));
        }
    }

    static void Tiara(SKCanvas canvas)
    {
        // The same colour as the queen's Hair, repeated because a headgear receives nothing but
        // the canvas. If they differ, the hair around the face no longer matches the rest.
        SKColor hair = Hex("#33202E");
        canvas.Worn(Svg("M-52 14C-66 -40 -50 -86 0 -86C50 -86 66 -40 52 14C46 -10 40 -34 0 -54C-40 -34 -46 -10 -52 14Z"), Down(hair.Lighter(.4f), hair.Lighter(.1f), hair));
        canvas.Worn(Svg("M-50 -46Q-26 -62 -24 -70L-14 -64L0 -94L14 -64L24 -70Q26 -62 50 -46Q26 -58 0 -58Q-26 -58 -50 -46Z"), Metal(GoldMetal));
        canvas.Stone(0, -70, 8, Jewel);
        foreach (int side in (int[])[-1, 1])
        {
            // The earrings: a gold ring of radius 4 with a stone just below it, outside the
            // cheeks.
            canvas.Worn(Circle(side * 53, 27, 4), Metal(GoldMetal));
            canvas.Stone(side * 53, 38, 6, Jewel);
        }
    }

    static void KettleHat(SKCanvas canvas)
    {
        // The second outline runs the opposite way round to the first, so it is a hole through
        // which the face shows. Keep the directions opposed when editing, or the mail may close
        // over the face.
        SKPath mail = Svg("M-50 -30H50C66 10 62 60 78 96H-78C-62 60 -66 10 -50 -30ZM-36 -26C-44 20 -26 56 0 58C26 56 44 20 36 -26Z");
        canvas.Worn(mail, Down("#6A7A96", "#A8B8D0", "#5A6A88"));
        canvas.TileWork(mail, 12, Night.Fade(.35f), 2);
        canvas.Worn(Svg("M-44 -40C-44 -76 -20 -92 0 -92C20 -92 44 -76 44 -40Z"), Metal(Steel));
        // The brim covers the lower edge of the hat's crown and the top of the mail. The golden
        // ridge that follows ends at -56, just where the brim begins in the middle.
        canvas.Worn(Svg("M-74 -26Q-50 -56 0 -56Q50 -56 74 -26Q40 -38 0 -38Q-40 -38 -74 -26Z"), Metal(Silver));
        canvas.Worn(Svg("M-5 -92H5V-56H-5Z"), Metal(GoldMetal));
    }

    static void CrestedHelmet(SKCanvas canvas)
    {
        // The crest goes behind the helmet: it rises to about -113, while the dome drawn over it
        // ends at -92, so a rim of some 20 stays visible.
        canvas.Worn(Svg("M-62 -50C-78 -134 78 -134 62 -50Z"), Down("#FF7A62", "#D0243A", "#7A0F2A"));
        canvas.Line(Svg("M0 -108V-80M-22 -104L-17 -78M22 -104L17 -78M-43 -92L-33 -70M43 -92L33 -70M-57 -74L-45 -60M57 -74L45 -60"), 4, Hex("#FFC0A8").Fade(.7f));
        canvas.Dome(GoldMetal);
        foreach (int side in (int[])[-1, 1])
            canvas.Worn(Svg("M54 -28C58 6 52 34 36 46C32 26 40 4 36 -32Z").Placed(0, 0, side, 1), Metal(GoldMetal));
        // Lies over both the dome's lower edge and the upper ends of the cheek guards, so it has
        // to follow them.
        canvas.Band(RubyMetal);
        canvas.Stone(0, -42, 8, Jewel);
        // A short red stroke on the bare cheek beside the right guard. As part of the headgear it
        // goes to whoever wears this helmet.
        canvas.Line(Svg("M26 8L34 24"), 3.5f, "#A84A3A");
    }

    static void Hood(SKCanvas canvas)
    {
        canvas.Worn(Svg("M0 -94C-50 -90 -74 -30 -70 30C-66 62 -44 78 0 84C44 78 66 62 70 30C74 -30 50 -90 0 -94Z"), Down("#7A8CCC", "#3E4E86", "#222C5C"));
        SKPath inside = Svg("M0 -64C-36 -60 -50 -20 -46 20C-40 50 -24 64 0 68C24 64 40 50 46 20C50 -20 36 -60 0 -64Z");
        // This dark fill covers the face completely, which is why the Person who wears the hood
        // needs no skin, hair or eyes of his own.
        canvas.Fill(inside, Down("#04061A", "#161E48"));
        canvas.Sunk(inside, 12, .8f, 8);
        // The eyes come after the sunken shade so that it does not dim them; the glow lies beneath
        // the bright oval.
        foreach (int side in (int[])[-1, 1])
        {
            canvas.Glow(side * 17, 0, 20, Jewel, .7f);
            canvas.Fill(Oval(side * 17, 0, 8, 5), Jewel.Lighter(.7f));
        }
    }

    /// <summary>
    /// The shell of three helmets. Its lower edge is at -38 in the middle and -22 at the sides, and
    /// Band is shaped to cover it.
    /// </summary>
    static void Dome(this SKCanvas canvas, SKColor[] metal) =>
        canvas.Worn(Svg("M-53 -22C-56 -74 -28 -92 0 -92C28 -92 56 -74 53 -22Q26 -38 0 -38Q-26 -38 -53 -22Z"), Metal(metal));

    /// <summary>
    /// Runs from -45 to -36 in the middle and down to -20 at the sides, over the rim of Dome, and
    /// must therefore be drawn after it.
    /// </summary>
    static void Band(this SKCanvas canvas, SKColor[] metal) =>
        canvas.Worn(Svg("M-55 -20Q-54 -32 -52 -36Q0 -54 52 -36Q54 -32 55 -20Q26 -36 0 -36Q-26 -36 -55 -20Z"), Metal(metal));

    static void Stone(this SKCanvas canvas, float x, float y, float radius, SKColor colour)
    {
        // The light sits .3 of the radius above the middle and reaches 1.3 radii. For a radius of
        // 10 that is 13 from a point 3 higher, which ends exactly at the lowest edge, so the dark
        // tone falls there.
        canvas.Worn(Circle(x, y, radius), Around(x, y - radius * .3f, radius * 1.3f, colour.Lighter(.6f), colour, colour.Darker(.4f)));
        canvas.Fill(Circle(x - radius * .2f, y - radius * .4f, radius * .24f), White);
    }
}
