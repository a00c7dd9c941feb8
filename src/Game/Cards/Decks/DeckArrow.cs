namespace Fortress.Game;

/// <summary>Leads from the chosen card to a place of the deck, and says there whether two cards would change.</summary>
public sealed class DeckArrow : SceneObject
{
    /// <summary>It starts under the chosen card. The way to the second row is too long for an arrow.</summary>
    const float Top = 706, Length = 218, Aside = 250;

    static readonly Clip Beckon = new Clip(.9f) { Loops = true }
        .On("Arrow").Move((0, -8), (0, 8), Ease.InOutQuad, end: .45f).Move(null, (0, -8), Ease.InOutQuad, .45f);

    readonly DeckCard[] places;
    readonly SceneObject way;
    readonly Picture arrow;
    readonly Picture sign;

    /// <param name="places">In two rows of three, the first on the right.</param>
    public DeckArrow(DeckCard[] places)
    {
        this.places = places;
        way = Add(new SceneObject { Y = Top + Length, Active = false });
        arrow = way.Add(new Picture("deck/arrow") { Name = "Arrow" });
        way.Add(new Animator()).Rest(nameof(Beckon), Beckon);
        sign = Add(new Picture("deck/change") { Active = false });
    }

    /// <summary>Number of the place that it leads to, 0 to 5; -1 for none.</summary>
    public int Place
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            for (int place = 0; place < places.Length; place++)
                places[place].MakesRoom = place == value;
            if (way.Active = value is >= 0 and < 3)
                Aim(1 - value);
            if (sign.Active = value >= 0 && places[value].Card is not null)
            {
                DeckCard place = places[value];
                sign.Middle = (place.Middle.X, place.Y + place.Height + 22);
                sign.Land(from: .5f, seconds: .15f);
            }
        }
    } = -1;

    /// <param name="side">1 to the right, 0 straight down, -1 to the left.</param>
    void Aim(int side)
    {
        way.X = 540 + side * Aside;
        way.ScaleX = side < 0 ? -1 : 1;
        arrow.Texture = side == 0 ? "deck/arrow" : "deck/arrow-aside";
        arrow.Size = PictureFile.Find(arrow.Texture)!.Size;
        arrow.At = (-arrow.Width / 2, -arrow.Height);
        way.Opacity = 0;
        way.FadeTo(1, .15f);
    }
}
