/*
 * Chooses the lesson for a step from what the card room shows at that moment, and finds the object
 * that a target name stands for.
 */
namespace Fortress.Game;

/// <summary>The queen shows her hall to a new player: Echidna joins the army, and later rises to her next level.</summary>
public sealed class Tutorial_MGR_CardScence(CardRoom room) : TutorialGuide(room.Decks.CardPageData)
{
    public required SceneObject LoadPage { get; init; }

    protected override bool IsCovered => LoadPage.Shown;

    /// <summary>
    /// The first fitting arm wins, so order matters. Steps 6 to 22 share one number range and go by
    /// state: with the deck page open, Place is due until the card lies there, then none; once it
    /// is closed, Ready.
    /// </summary>
    protected override Lesson? Due(int step) => step switch
    {
        <= 3 => Lessons.Hall,
        4 => Lessons.TwoDecks,
        5 => Lessons.Growing,
        < 23 when room.Decks.UsePage.Shown => IsPlaced ? null : Lessons.Place,
        < 23 when IsPlaced => Lessons.Ready,
        < 23 => room.Taps.PopUp is null ? Lessons.Choose : Lessons.Use,
        _ when room.InfoPage.Shown => room.Upgrades.IsBusy ? null : Lessons.Upgrade,
        _ => room.Taps.PopUp is null ? Lessons.ChooseAgain : Lessons.Read,
    };

    bool IsPlaced => room.Grid.Slots[0].Card == room.Decks.CardPageData.CardIn(Deck.BD, 0);

    /// <summary>
    /// Null while the pop-up or page is missing; unlisted names lead to the menu button.
    /// </summary>
    protected override SceneObject? Find(string target) => target switch
    {
        "card" => room.Grid.Slots[0],
        "use" => room.Taps.PopUp?.UseButton,
        "info" => room.Taps.PopUp?.InfoButton,
        "place" => (room.Decks.UsePage.Page as DeckPage)?[0],
        "upgrade" => (room.InfoPage.Page as CardInfoPage)?.UpgradeButton,
        _ => room.Menu.ButtonTo(1),
    };
}
