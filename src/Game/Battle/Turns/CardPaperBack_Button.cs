namespace Fortress.Game;

/// <summary>Closes the page on which the player reads about a card. Nobody reads on while the battle ends.</summary>
public sealed class CardPaperBack_Button(GameSceneData GameSceneData) : Component
{
    /// <summary>Whose page is open: "CardPaper_PLY1" to "CardPaper_OPP6".</summary>
    public static string? Paper_CardName;

    /// <summary>Asks to close the page, if one is open.</summary>
    public static bool BackCardPaper_PLYAndOPP;

    public required SceneObject BackPaperCardEvent_Page { get; init; }

    protected override void Started()
    {
        Paper_CardName = null;
        BackCardPaper_PLYAndOPP = false;
    }

    protected override void Update()
    {
        if (Take(ref BackCardPaper_PLYAndOPP) || GameSceneData.ItsEndGame)
            CardPaperBackButton();
    }

    public void CardPaperBackButton()
    {
        if (Paper_CardName is null)
            return;
        Paper_CardName = null;
        Run(CardPaperBack_BTN());
    }

    IEnumerable<Wait> CardPaperBack_BTN()
    {
        yield return Seconds(.3f);
        BackPaperCardEvent_Page.Active = GameSceneData.isshow_CardPaper = false;
        if (!GameSceneData.Turn || GameSceneData.ItsEndGame || TurnController.is_ActionPlaying)
            yield break;
        LightAroundCards.ActiveLight_Origins = true;
        if (GameSceneData.Target_Origin is string attacker)
            LightAroundCards.ActiveLight_OriginsSelected[attacker[^1] - '1'] = true;
    }
}
