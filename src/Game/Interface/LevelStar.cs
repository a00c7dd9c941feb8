namespace Fortress.Game;

/// <summary>A star with a level in it: golden for the player, in the metal of its rarity on a card.</summary>
public sealed class LevelStar : SceneObject
{
    readonly Picture star;

    public LevelStar(float radius)
    {
        Size = (2 * radius, 2 * radius);
        star = Add(new Picture(PictureOf(null)) { Size = Size });
        Number = Add(new Text("", TextStyle.Number(radius * .86f, radius * .07f) with { Colour = SKColors.White })
        {
            Size = (radius * 1.1f, 2 * radius),
            At = (radius * .45f, 0),
        });
    }

    public Text Number { get; }

    public Rarity? Rarity { set => star.Texture = PictureOf(value); }

    public float Grey { set => star.Grey = value; }

    static string PictureOf(Rarity? rarity) => rarity switch
    {
        null => "stars/level",
        Rules.Rarity.Normal => "stars/level-normal",
        Rules.Rarity.Epic => "stars/level-epic",
        Rules.Rarity.Scarce => "stars/level-scarce",
        _ => "stars/level-legend",
    };
}
