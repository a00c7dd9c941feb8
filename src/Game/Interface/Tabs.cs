namespace Fortress.Game;

/// <summary>Pages to choose from, the first on the right. The chosen tab is lit, and a golden line runs under all of them.</summary>
public sealed class Tabs : SceneObject
{
    readonly Tab[] tabs;

    public Tabs(float width, float height, float gap, params string[] titles)
    {
        Size = (width, height);
        float each = (width - gap * (titles.Length - 1)) / titles.Length;
        tabs = [.. titles.Select((title, number) => Add(new Tab(title, each, height)
        {
            X = width - each - number * (each + gap),
            Clicked = () => Choose(number),
        }))];
        Chosen = 0;
    }

    /// <summary>Called when the player has chosen another one.</summary>
    public Action<int>? Changed { get; set; }

    /// <summary>Number of the chosen tab, counted from 0.</summary>
    public int Chosen
    {
        get;
        set
        {
            field = value;
            for (int i = 0; i < tabs.Length; i++)
                tabs[i].IsChosen = i == value;
        }
    }

    void Choose(int number)
    {
        if (number == Chosen)
            return;
        Chosen = number;
        Changed?.Invoke(number);
    }

    sealed class Tab : Button
    {
        readonly Picture back;
        readonly Text title;

        public Tab(string name, float width, float height)
        {
            Size = (width, height);
            back = Add(new Picture("tabs/other") { Size = Size });
            title = Add(new Text(name, TextStyle.Title(height * .48f)) { At = (20, 0), Size = (width - 40, height) });
        }

        public bool IsChosen
        {
            set
            {
                back.Texture = value ? "tabs/chosen" : "tabs/other";
                title.Colour = value ? SKColors.White : Palette.SecondText;
            }
        }
    }
}
