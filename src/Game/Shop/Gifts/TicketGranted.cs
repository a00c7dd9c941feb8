/*
 * Builds the page that celebrates a granted ticket, then plays its entrance. Build puts everything
 * at its final place and keeps the moving parts in fields; Play sets those parts to their starting
 * poses and brings them in by turns: ticket, fire and sparks, words, rewards, the player's name,
 * button. So Build has to run first, and the rewards fly to wherever it has placed them.
 */
namespace Fortress.Game;

/// <summary>The season's ticket is the player's: it turns over in the fire of the season, and the best of what it opens leaps out of it.</summary>
public sealed class TicketGranted(string name) : Hall("fire", (540, 720))
{
    const float Apart = .07f;

    readonly List<SceneObject> rewards = [];
    SceneObject ticket = null!, fire = null!, words = null!, player = null!;
    Particles burst = null!;
    ContinueButton button = null!;

    protected override void Build()
    {
        Add(new Picture("lights/warm") { Size = (1300, 1300), Middle = (540, 720), Opacity = .7f });
        // Pivoted at the middle of its lower edge, so that it rises from the ground when Play
        // stretches it from no height.
        fire = Add(new Picture("season/fire") { Size = (760, 380), At = (160, 196), Pivot = (.5f, 1), Turn = -8 });
        Add(new Ribbon(Labels.Shop.Ticket, Tone.Purple, 640, 132, 80) { Middle = (540, 150) });
        ticket = Add(new Picture("goods-large/SeasonTicket") { Size = (840, 630), Middle = (540, 714) });
        burst = Add(new Particles(Burst) { At = (440, 700), Size = (200, 80), Runs = false });
        words = Add(new Text(Labels.Shop.TicketOpens, TextStyle.Title(66, 6)) { At = (50, 1016), Size = (980, 100) });
        AddRewards();
        player = Add(new Picture("pills/dark") { Size = (560, 96), Middle = (540, 1502) });
        player.Add(new Text(name, TextStyle.Number(58, 4) with { Letters = Palette.GoldLetters, AsTyped = true }) { At = (30, 0), Size = (500, 92) });
        button = Add(new ContinueButton(1640) { Clicked = Close });
    }

    /// <summary>In two rows, the first on the right.</summary>
    void AddRewards()
    {
        foreach ((int place, int number) in Tables.Season.ShopHighlights.Index())
        {
            // Five to a row, from right to left: place 0 is at (908, 1204), place 4 at (172,
            // 1204), place 5 at (908, 1356). An eleventh would land at a height of 1508, level
            // with the player's name.
            SceneObject cell = Add(new Picture("track/reward-ready") { Size = (172, 138), Middle = (908 - place % 5 * 184, 1204 + place / 5 * 152) });
            cell.Add(new Picture(PictureOf.Reward(Tables.Season.Reward(number))).Fit(130, 104)).Middle = (cell.Width / 2, cell.Height / 2);
            rewards.Add(cell);
        }
    }

    protected override IEnumerable<Wait> Play()
    {
        (ticket.Scale, ticket.Swing) = (.2f, 360);
        (fire.ScaleX, fire.ScaleY) = (.7f, 0);
        // Hidden before the first wait, so that none is seen ahead of its turn.
        foreach (SceneObject one in (SceneObject[])[words, player, .. rewards])
            one.Active = false;
        yield return new Wait(.1f);
        ticket.ScaleTo(1, .7f, Ease.OutBack);
        yield return Wait.For(ticket.SwingTo(0, .7f));
        burst.Burst(80);
        fire.Tween(Property.Scale, (1, 1), .4f, Ease.OutBack);
        words.Active = true;
        words.Land(1.4f, .25f);
        foreach (SceneObject one in rewards)
        {
            // Its final place is read before Middle puts it on the ticket, since that is where it
            // flies back to.
            one.Active = true;
            (float x, float y) = one.At;
            one.Middle = (540, 760);
            one.Scale = .2f;
            one.ScaleTo(1, .35f, Ease.OutBack);
            one.MoveTo(x, y, .35f);
            yield return new Wait(Apart);
        }
        // The last reward flies for .35 s and has had .07 s already, so it has landed when the
        // name comes.
        yield return new Wait(.3f);
        player.Active = true;
        player.Land(1.5f, .25f);
        yield return new Wait(.4f);
        button.Come();
    }

    static readonly Emitter Burst = new("lights/spark")
    {
        Most = 120,
        Life = (.6f, 1.5f),
        Speed = (300, 1500),
        Air = 2,
        Gravity = (0, 500),
        Size = (12, 40),
        Colours = [0xFFFFE08A, 0xFFFF9A3A, 0xFFFFFFFF],
        Motley = true,
        Opacities = [1, 1, 0],
        Blend = SKBlendMode.Plus,
    };
}
