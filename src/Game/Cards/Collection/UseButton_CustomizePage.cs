namespace Fortress.Game;

/// <summary>
/// What players show of themselves. A tap on a flag, a sticker, a card cover or a badge tells about it; from there it is tried on, and it
/// is kept once the server has heard of it.
/// </summary>
public sealed class UseButton_CustomizePage : Component
{
    /// <summary>What the player has chosen: a place such as "Flag_2", or the name of a badge. At most one is set.</summary>
    public static string? FlagSelected_Name, StickerFlagSelected_Name, BadgeSelected_Name, CoverSelected_Name;

    public required Server_Card_Scenes Connection { get; init; }

    /// <summary>Tells of a flag, a sticker or a card cover.</summary>
    public PagePlace Decorations_ClickPage { get; private set; } = null!;
    /// <summary>Tells of a badge.</summary>
    public PagePlace Description_Page { get; private set; } = null!;
    /// <summary>Where flags, stickers and badges are tried on.</summary>
    public PagePlace Decorations_CustomizePage { get; private set; } = null!;

    /// <summary>The name of a decoration, or the tier of a badge.</summary>
    string chosen = "";
    bool waits;

    static UserClass Player => Server_Card_Scenes.UserClass_CardScenes ?? Server.DSJson1!;

    protected override void Created()
    {
        Description_Page = Object.Add(new PagePlace(() => new BadgePage(BadgeSelected_Name!, Server_Card_Scenes.BadgsClass!) { Use = TryOn, Closed = LetBe }));
        Decorations_ClickPage = Object.Add(new PagePlace(() => new DecorationPage(chosen) { Use = TryOn, Save = SaveCover, IsBusy = () => waits, Closed = LetBe }));
        Decorations_CustomizePage = Object.Add(new PagePlace(() => new CustomisePage(Player, chosen) { Save = Save, IsBusy = () => waits, Closed = Cancel }));
    }

    /// <summary>What has led to the emblem goes as soon as that covers it.</summary>
    protected override void Update()
    {
        if (Decorations_CustomizePage.Page is { Opacity: 1 })
            Decorations_ClickPage.Active = Description_Page.Active = false;
    }

    public void ChooseDecoration(string name)
    {
        Cancel();
        chosen = name;
        Decorations_ClickPage.Open();
    }

    public void ChooseBadge(string badge)
    {
        Cancel();
        chosen = Server_Card_Scenes.BadgsClass!.Text(badge) ?? "";
        BadgeSelected_Name = badge;
        Description_Page.Open();
    }

    void TryOn() => Decorations_CustomizePage.Open();

    /// <param name="place">Of a badge, counted from 0; -1 for flags and stickers.</param>
    void Save(int place)
    {
        if (place < 0)
            DecorationKind.Of(chosen).Choose(chosen);
        else
            ClickedBadge_CustomizePage.Badges_NumberPlace = $"Badge{place + 1}";
        Server_Card_Scenes.SaveDecoritionChanges_BT = true;
        Run(CloseOnceSaved(Decorations_CustomizePage));
    }

    void SaveCover()
    {
        DecorationKind.Covers.Choose(chosen);
        Server_Card_Scenes.SaveCoverCardChanges_BT = true;
        Run(CloseOnceSaved(Decorations_ClickPage));
    }

    /// <summary>Without a word of the server the player can try again, or let it be.</summary>
    IEnumerable<Wait> CloseOnceSaved(PagePlace place)
    {
        waits = true;
        Delivery? before = Connection.Saving;
        yield return Wait.Until(() => Connection.Saving != before);
        yield return Wait.For(Connection.Saving!);
        if (Connection.Saving!.Outcome != Outcome.Acknowledged)
        {
            waits = false;
            place.Page?.Shake();
            yield break;
        }
        UISoundEffectController_CardScenes.PutOn_Play = true;
        place.Close();
    }

    /// <summary>Nothing is forgotten that is being tried on: two fingers can close a page and go on from it at once.</summary>
    void LetBe()
    {
        if (!Decorations_CustomizePage.Active)
            Cancel();
    }

    /// <summary>Forgets what was chosen.</summary>
    void Cancel()
    {
        waits = false;
        BadgeSelected_Name = ClickedBadge_CustomizePage.Badges_NumberPlace = CoverSelected_Name = StickerFlagSelected_Name = FlagSelected_Name = null;
    }
}
