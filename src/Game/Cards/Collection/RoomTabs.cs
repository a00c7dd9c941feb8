/*
 * Builds a row of six buttons, of which one is lit, and reports when another is picked. A tap goes
 * to Choose, which sets Chosen; its setter repaints every button, and then the callback given to
 * the constructor hears the new number. Each button is a Part that swaps its own pictures and text
 * colour and carries its own news dot.
 */
namespace Fortress.Game;

/// <summary>The six parts of the card room in one row, the cards on the right. Each shows its sign above its name.</summary>
public sealed class RoomTabs : SceneObject
{
    const float Gap = 6;

    /// <summary>
    /// The order gives each part its number, which Choose, Chosen, News and the callback share.
    /// </summary>
    static readonly (string Icon, string Title)[] Parts =
    [
        ("cards", Labels.Cards.AllCards), ("cardCover", Labels.Cards.CardCovers), ("superCard", Labels.Cards.SuperCard),
        ("flags", Labels.Cards.Flags), ("flagSticker", Labels.Cards.FlagStickers), ("badges", Labels.Cards.Badges),
    ];

    readonly Part[] parts;
    readonly Action<int> changed;

    /// <param name="changed">Called when another one is shown.</param>
    public RoomTabs(Action<int> changed)
    {
        this.changed = changed;
        Size = (Stage.CanvasWidth, 108);
        // What the margins of 8 at both ends and the five gaps leave is split evenly: a row of
        // 1080 gives (1080 - 16 - 30) / 6, about 172 each.
        float width = (Width - 16 - Gap * (Parts.Length - 1)) / Parts.Length;
        parts = [.. Parts.Select((part, number) => Add(new Part(part.Icon, part.Title, width, Height)
        {
            X = Width - 8 - width - number * (width + Gap),
            Clicked = () => Choose(number),
            Always = true,
        }))];
        // Starts at the lower edge, so it reaches 9 beyond the row's own height.
        Add(new Picture("panels/gold-line") { Size = (Width, 9), Y = Height });
        // Lights the first part without calling the callback; the setter needs the buttons made
        // above.
        Chosen = 0;
    }

    /// <summary>Number of the one that is shown, counted from 0.</summary>
    public int Chosen
    {
        get;
        private set
        {
            field = value;
            for (int i = 0; i < parts.Length; i++)
                parts[i].IsChosen = i == value;
        }
    }

    /// <summary>
    /// Choosing the shown part again does nothing. The callback comes last, so it already reads the
    /// new Chosen.
    /// </summary>
    public void Choose(int number)
    {
        if (number == Chosen)
            return;
        Chosen = number;
        changed(number);
    }

    /// <summary>Whether the player can choose another one now.</summary>
    public bool Enabled
    {
        set
        {
            foreach (Part part in parts)
                part.Enabled = value;
        }
    }

    /// <summary>The red dot of a part.</summary>
    public NewsDot News(int number) => parts[number].News;

    sealed class Part : Button
    {
        readonly Picture back, sign;
        readonly Text title;
        readonly string icon;

        public Part(string icon, string name, float width, float height)
        {
            this.icon = icon;
            Size = (width, height);
            back = Add(new Picture("tabs/other") { Size = Size });
            sign = Add(new Picture($"icons-pale/{icon}") { Size = (58, 58), Middle = (width / 2, 36) });
            title = Add(new Text(name, TextStyle.Title(34, 3)) { At = (8, 61), Size = (width - 16, 44) });
            News = Add(new NewsDot { Middle = (width - 26, 20) });
        }

        public NewsDot News { get; }

        public bool IsChosen
        {
            set
            {
                back.Texture = value ? "tabs/chosen" : "tabs/other";
                sign.Texture = value ? $"icons-gold/{icon}" : $"icons-pale/{icon}";
                title.Colour = value ? SKColors.White : Palette.SecondText;
            }
        }

        /// <summary>
        /// Names both states of the background and sign, since IsChosen switches between them
        /// later.
        /// </summary>
        protected override void Prepare(Textures textures) =>
            _ = (textures["tabs/chosen"], textures["tabs/other"], textures[$"icons-gold/{icon}"], textures[$"icons-pale/{icon}"]);
    }
}
