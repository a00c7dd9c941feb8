namespace Fortress.Game;

/// <summary>
/// What players show of themselves. A tap on a flag, a sticker, a card cover or a badge tells about it; from there it is tried on, and it
/// is kept once the server has it. Whoever doesn't want to wait for that can go on meanwhile.
/// </summary>
public sealed class UseButton_CustomizePage : Component
{
    public required Server_Card_Scenes Connection { get; init; }

    /// <summary>Tells of a flag, a sticker or a card cover.</summary>
    public PagePlace Decorations_ClickPage { get; private set; } = null!;
    /// <summary>Tells of a badge.</summary>
    public PagePlace Description_Page { get; private set; } = null!;
    /// <summary>Where flags, stickers and badges are tried on.</summary>
    public PagePlace Decorations_CustomizePage { get; private set; } = null!;
    /// <summary>Says that something wasn't kept.</summary>
    public PagePlace Change_Error { get; private set; } = null!;

    /// <summary>The name of a decoration or of a badge.</summary>
    string chosen = "";
    Errand? saving;

    static UserClass Player => Server_Card_Scenes.UserClass_CardScenes ?? Server.DSJson1!;

    /// <summary>The tier that a badge has reached; null for everything else.</summary>
    string? Tier => Server_Card_Scenes.BadgsClass?.Text(chosen);

    bool IsBusy => saving is { HasEnded: false };

    protected override void Created()
    {
        Description_Page = Object.Add(new PagePlace(() => new BadgePage(chosen, Server_Card_Scenes.BadgsClass!) { Use = TryOn }));
        Decorations_ClickPage = Object.Add(new PagePlace(() => new DecorationPage(chosen) { Use = TryOn, Save = () => Save(), IsBusy = () => IsBusy }));
        Decorations_CustomizePage = Object.Add(new PagePlace(() => new CustomisePage(Player, Tier ?? chosen) { Save = Save, IsBusy = () => IsBusy }));
        Change_Error = Object.Add(new PagePlace(() => new MessagePage(Messages.Home.Change_Error)));
    }

    /// <summary>What has led to the emblem goes as soon as that covers it.</summary>
    protected override void Update()
    {
        if (Decorations_CustomizePage.Page is { Opacity: 1 })
            Decorations_ClickPage.Active = Description_Page.Active = false;
    }

    public void ChooseDecoration(string name)
    {
        chosen = name;
        Decorations_ClickPage.Open();
    }

    public void ChooseBadge(string badge)
    {
        chosen = badge;
        Description_Page.Open();
    }

    void TryOn() => Decorations_CustomizePage.Open();

    /// <param name="place">Of a badge, counted from 0; -1 for everything else.</param>
    void Save(int place = -1)
    {
        if (!IsBusy)
            Run(Keep(place));
    }

    IEnumerable<Wait> Keep(int place)
    {
        Page? page = Decorations_CustomizePage.Page ?? Decorations_ClickPage.Page;
        Errand errand = saving = place < 0 ? Connection.PutOn(chosen) : Connection.PutOn(chosen, place);
        yield return Wait.For(errand);
        UISoundEffectController_CardScenes.PutOn_Play |= errand.IsMade;
        if (errand.IsMade)
            page?.Close();
        else
            Change_Error.Open();
    }
}
