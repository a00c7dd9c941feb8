namespace Fortress.Game;

/// <summary>The three stars of a battle, from the right; the earned ones are golden. Large ones stand in an arc.</summary>
public sealed class RatingStars : SceneObject
{
    const int Count = 3;
    const float LargeFrom = 50;
    const float SecondsApart = .28f, LandSeconds = .32f;

    readonly Picture[] won = new Picture[Count];

    public RatingStars(float radius, int earned = 0)
    {
        bool large = radius > LargeFrom;
        string small = large ? "" : "-small";
        Size = (radius * 2 + radius * 2.2f * (Count - 1), radius * 2);
        for (int i = 0; i < Count; i++)
        {
            bool raised = large && i == 1;
            float side = 2 * (raised ? radius * 1.22f : radius);
            (float, float) place = (Width - radius - i * radius * 2.2f, raised ? radius * .58f : radius);
            Add(new Picture($"stars/open{small}") { Size = (side, side), Middle = place });
            won[i] = new Picture($"stars/won{small}") { Size = (side, side), Middle = place };
        }
        foreach (Picture star in won)
            Add(star);
        Earned = earned;
    }

    public int Earned
    {
        get;
        set
        {
            field = value;
            for (int i = 0; i < Count; i++)
                won[i].Active = i < value;
        }
    }

    /// <summary>Lets those that are still missing fall into their places one after the other.</summary>
    /// <param name="landed">Called with the number of each, counted from one.</param>
    public void Earn(int earned, Action<int>? landed = null)
    {
        int before = Earned;
        for (int i = before; i < earned; i++)
        {
            int number = i + 1;
            this.Tween(0, 1, 0, _ =>
            {
                Gain(number);
                landed?.Invoke(number);
            }).After((i - before) * SecondsApart);
        }
    }

    /// <summary>Takes the place of stars that hover elsewhere, and flies to its own, one after the other.</summary>
    /// <param name="landed">Called with the number of each, counted from one.</param>
    public void Catch(IReadOnlyList<SceneObject> hovering, Action<int>? landed = null)
    {
        Earned = hovering.Count;
        for (int i = 0; i < hovering.Count; i++)
        {
            (Picture star, int number, float delay) = (won[i], i + 1, i * SecondsApart / 2);
            ((float x, float y), SKPoint from) = (star.At, this.PlaceOf(hovering[i]));
            star.Middle = (from.X, from.Y);
            star.Scale = hovering[i].Width / star.Width;
            star.ScaleTo(1, LandSeconds, Ease.InCubic).After(delay);
            star.MoveTo(x, y, LandSeconds, Ease.InOutQuad).After(delay).Then(() =>
            {
                star.Beat(1.2f, .25f);
                landed?.Invoke(number);
            });
        }
    }

    /// <summary>Lets the last of them fall into its place; the others lie there already.</summary>
    public void Gain(int earned)
    {
        Earned = earned;
        won[earned - 1].Land(2.2f, LandSeconds);
    }
}
