/*
 * Builds a pop-up that shows the wanted reward under a padlock in front of the ticket, with a text
 * and two buttons. The first button calls Go, which whoever opens the page must supply, and the
 * second closes it. Pictures added later lie over earlier ones, so the order in Build matters.
 */
namespace Fortress.Game;

/// <summary>A reward that only holders of the ticket can take: the way leads to the shop.</summary>
public sealed class TicketOfferPage(SeasonReward reward) : PopUp(Labels.Shop.Ticket, PanelWidth, 1120, "pop-up-purple", Tone.Purple, middle: 960)
{
    const float PanelWidth = 940, Centre = PanelWidth / 2;

    /// <summary>
    /// Has to hold a text and at least two button labels, the way to the shop first and the refusal
    /// second.
    /// </summary>
    static readonly Message Words = Messages.Home.Buy_QuintarTicket_Page;

    /// <summary>Leads to the ticket in the shop.</summary>
    public required Action Go { get; init; }

    protected override void Build()
    {
        Panel.Add(new Picture("lights/warm") { Size = (900, 900), Middle = (Centre, 340), Opacity = .6f });
        Panel.Add(new Picture("lights/few-rays") { Size = (900, 900), Middle = (Centre, 340), Opacity = .25f });
        Panel.Add(new Picture("season/fire") { Size = (560, 280), Middle = (Centre + 130, 178), Turn = -8 });
        Panel.Add(new Picture("goods-large/SeasonTicket") { Size = (580, 435), Middle = (Centre + 130, 400) });
        // What could be had lies before the ticket.
        SceneObject cell = Panel.Add(new Picture("track/reward-ready") { Size = (300, 240), Middle = (220, 490), Turn = -5 });
        // Fitted into 230 by 186 and set at the middle of the 300 by 240 cell, whose tilt it
        // shares as its child.
        cell.Add(new Picture(PictureOf.Reward(reward)).Fit(230, 186)).Middle = (150, 120);
        // Hangs on the panel and not on the cell, so it stays upright over the tilted cell's upper
        // right corner.
        Panel.Add(new Picture("marks/padlock") { Size = (92, 92), Middle = (356, 404) });
        Panel.Add(new Text(Words.Text, TextStyle.Label(48)) { At = (40, 672), Size = (860, 170), Wraps = true });
        // Calls Go alone; closing the pop-up isn't part of this handler.
        Panel.Add(new TextButton(Words.Buttons[0], Tone.Green, 470, 148, 62, "icons/shop") { At = (430, 902), Clicked = Go });
        Panel.Add(new TextButton(Words.Buttons[1], Tone.Blue, 360, 148, 66) { At = (44, 902), Clicked = Close, Always = true });
    }
}
