/*
 * Shows a count in a red dot; the Count setter decides whether it is seen, what it says and when
 * it beats.
 */
namespace Fortress.Game;

/// <summary>The red dot that says how much is new; gone when nothing is.</summary>
public sealed class NewsDot : SceneObject
{
    readonly Text number;

    public NewsDot(float radius = 24, int count = 0)
    {
        Size = (2 * radius, 2 * radius);
        Add(new Picture("marks/news") { Size = Size });
        number = Add(new Text("", TextStyle.Number(radius * 1.25f, 0)) { At = (radius * .3f, 0), Size = (radius * 1.4f, 2 * radius) });
        // Comes last, as the setter writes into number.
        Count = count;
    }

    public int Count
    {
        get;
        set
        {
            // Compared before field is overwritten: 3 to 5 beats, 5 to 3 doesn't.
            bool more = value > field;
            field = value;
            Active = value > 0;
            number.Value = value > 99 ? "99+" : $"{value}";
            if (more)
                this.Beat(1.3f);
        }
    }
}
