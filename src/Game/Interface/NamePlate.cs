/*
 * Writes a name and, for the owner of a ticket, puts a ticket on its left. Draw moves the two as
 * one group, by the measured width of the letters, to the side that align names.
 */
namespace Fortress.Game;

/// <summary>A player's name; whoever owns a season ticket has a golden one, and a ticket beside it.</summary>
sealed class NamePlate : SceneObject
{
    readonly Text name;
    readonly Picture? ticket;
    readonly Align align;

    public NamePlate(string name, bool hasTicket, float width, float size, Align align = Align.Right)
    {
        (Size, this.align) = ((width, size * 1.5f), align);
        float side = hasTicket ? size * 1.05f : 0;
        this.name = Add(new Text("", TextStyle.Number(size, size * .08f) with { Align = align }) { Size = (width - side, Height) });
        PlayerNameManager.Write(this.name, name, hasTicket);
        if (hasTicket)
            ticket = Add(new Picture("icons-gold/season") { Size = (side, side) });
    }

    protected override void Draw(SKCanvas canvas, float opacity)
    {
        if (ticket is null)
            return;
        float room = ticket.Width * 1.15f, length = name.Extent.Width + room;
        float left = align switch { Align.Right => Width - length, Align.Left => 0, _ => (Width - length) / 2 };
        // The letters start at Extent.Left within the text, so that is taken off: 400 wide, size
        // 40 and 200 of right-aligned letters give left 151.7, and the letters start at 200.
        name.X = left + room - name.Extent.Left;
        ticket.Middle = (left + ticket.Width / 2, Height / 2);
    }
}
