namespace Fortress.Game;

/// <summary>The menu at the bottom of home, cards and shop, the first of them on the right. The chosen third rises to a soft point.</summary>
public sealed class Menu : SceneObject
{
    const float Third = Stage.CanvasWidth / 3;

    static readonly (string Icon, string Title, string Scene, Action<ScenesLoadController> Go)[] Places =
    [
        ("cards", Labels.Home.Cards, Scenes.Cards, ways => ways.Load_CardScenes()),
        ("home", Labels.Home.Here, Scenes.Home, ways => ways.Load_HomeScenes()),
        ("shop", Labels.Home.Shop, Scenes.Shop, ways => ways.Load_ShopScenes()),
    ];

    readonly Item[] items;

    /// <param name="chosen">Number of the place where the player is.</param>
    /// <param name="ways">Of the scene that it lies in.</param>
    public Menu(int chosen, ScenesLoadController ways)
    {
        Size = (Stage.CanvasWidth, 176);
        Y = Stage.CanvasHeight - Height;
        Add(new Picture("menu/band"));
        Add(new Picture("menu/chosen") { X = PlaceOf(chosen), Y = Height - 208 });
        items = [.. Places.Select((place, number) => Add(new Item(place.Icon, place.Title, number == chosen)
        {
            X = PlaceOf(number),
            Enabled = number != chosen,
            Clicked = () => place.Go(ways),
        }))];
        for (int number = 0; number < items.Length; number++)
            items[number].Add(new WayTo(Places[number].Scene));
        if (chosen != 0)
            items[0].Add(new BadgesWait(News(0)));
    }

    /// <summary>The red dot of a place.</summary>
    public NewsDot News(int place) => items[place].News;

    /// <summary>The button that leads to a place.</summary>
    public SceneObject ButtonTo(int place) => items[place];

    static float PlaceOf(int number) => Stage.CanvasWidth - (number + 1) * Third;

    /// <summary>Tells on the way to the card room how many new badges the player has not looked at there.</summary>
    sealed class BadgesWait(NewsDot dot) : Component
    {
        protected override void Started() => dot.Count = BadgeNews.Count;
    }

    sealed class Item : Button
    {
        public Item(string icon, string title, bool chosen)
        {
            Size = (Third, 176);
            Add(new Picture(chosen ? $"icons-gold/{icon}" : $"icons-pale/{icon}")
            {
                Size = chosen ? (108, 108) : (82, 82),
                Middle = (Third / 2, chosen ? 44 : 65),
            });
            Add(chosen
                ? new Text(title, TextStyle.Title(44, 4)) { At = (Third / 2, 132) }
                : new Text(title, TextStyle.Title(38, 3) with { Colour = 0xFFC8D6FA }) { At = (Third / 2, 136) });
            News = Add(new NewsDot { Middle = (260, 40) });
        }

        public NewsDot News { get; }
    }
}
