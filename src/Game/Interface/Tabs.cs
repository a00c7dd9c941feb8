namespace Fortress.Game;

/// <summary>Pages or kinds to choose from, the first on the right; the chosen one is lit.</summary>
public sealed class Tabs : SceneObject
{
    readonly Tab[] tabs;

    /// <param name="pages">Each with the name of its icon.</param>
    /// <param name="tall">Icons stand above the titles, not beside them.</param>
    public Tabs(float width, float height, float gap, (string Icon, string Title)[] pages, bool tall = false)
    {
        Size = (width, height);
        float each = (width - gap * (pages.Length - 1)) / pages.Length;
        tabs = [.. pages.Select((page, number) => Add(new Tab(page.Icon, page.Title, each, height, tall)
        {
            X = width - each - number * (each + gap),
            Clicked = () => Choose(number),
            Always = true,
        }))];
        Add(new Picture("panels/gold-line") { Size = (width + 24, 9), At = (-12, height) });
        Chosen = 0;
    }

    /// <summary>Called when the player has chosen another one.</summary>
    public Action<int>? Changed { get; set; }

    /// <summary>Number of the chosen one, counted from 0.</summary>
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

    /// <summary>Whether the player can choose another one now.</summary>
    public bool Enabled
    {
        set
        {
            foreach (Tab tab in tabs)
                tab.Enabled = value;
        }
    }

    /// <summary>The red dot of a page.</summary>
    public NewsDot News(int number) => tabs[number].News;

    public void Choose(int number)
    {
        if (number == Chosen)
            return;
        Chosen = number;
        Changed?.Invoke(number);
    }

    sealed class Tab : Button
    {
        readonly string chosen, other;
        readonly Picture back, sign;
        readonly Text title;

        public Tab(string icon, string name, float width, float height, bool tall)
        {
            (chosen, other) = (tall ? $"icons-gold/{icon}" : $"icons/{icon}", $"icons-pale/{icon}");
            Size = (width, height);
            back = Add(new Picture("tabs/other") { Size = Size });
            float side = tall ? 58 : height * .56f;
            sign = Add(new Picture(other) { Size = (side, side) });
            title = Add(tall
                ? new Text(name, TextStyle.Title(34, 3)) { At = (8, 61), Size = (width - 16, 44) }
                : new Text(name, TextStyle.Title(height * .48f)) { Size = (width - height * .5f - side, height) });
            if (!tall)
                title.X = (width - side * 1.15f - title.Width) / 2;
            sign.Middle = tall ? (width / 2, 36) : (title.X + title.Extent.Right + side * .65f, height / 2);
            News = Add(new NewsDot { Middle = tall ? (width - 26, 20) : (16, 8) });
            Refused = () => this.Shake();
        }

        public NewsDot News { get; }

        public bool IsChosen
        {
            set
            {
                back.Texture = value ? "tabs/chosen" : "tabs/other";
                title.Colour = value ? SKColors.White : Palette.SecondText;
                sign.Texture = value ? chosen : other;
            }
        }

        protected override void Prepare(Textures textures) =>
            _ = (textures["tabs/chosen"], textures["tabs/other"], textures[chosen], textures[other]);
    }
}
