/*
 * Lays out star, face, name and cups of one player at fixed spots in a row of 1000 by 122.
 * PlaceList sets such rows below the podium, and OwnPlace uses one at the foot of the page; both
 * set Clicked themselves.
 */
namespace Fortress.Game;

/// <summary>A player from the fourth place on; turquoise for whoever looks at the board.</summary>
sealed class PlaceRow : Button
{
    public PlaceRow(Ranked player)
    {
        string look = player.IsPlayer ? "player" : "other";
        Size = (1000, 122);
        Add(new Picture($"rows/{look}") { Size = Size });
        // Place 100 has three digits and needs the smaller type to fit the star.
        Add(new Picture($"podium/star-{look}") { Size = (100, 100), Middle = (930, 60) })
            .Add(new Text($"{player.Place}", TextStyle.Number(player.Place > 99 ? 34 : 44) with { Colour = SKColors.White }) { Size = (100, 100) });
        Add(new Picture(PictureOf.SmallAvatar(player.Face)) { Size = (104, 104), Middle = (814, 58) });
        Add(new NamePlate(player.Name, player.HasTicket, 470, 44) { At = (276, 28) });
        Add(new CupCount(player.Cups, 218, 64) { At = (24, 28) });
    }
}
