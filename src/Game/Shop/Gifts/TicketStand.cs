/*
 * Draws the season's ticket in the shop in one of three states, fixed when the stand is made. The
 * constructor lays out what they share, then ends in one of three ways: a button that passes taps
 * on to Clicked, a disabled button once the season is over, or a gold plate for an owner. Another
 * state takes another stand, while the time left can be changed later through TimeLeft.
 */
namespace Fortress.Game;

/// <summary>How things stand with the season's ticket.</summary>
public enum TicketState { Offered, Owned, SeasonOver }

/// <summary>The season's ticket, with the best of what it opens.</summary>
public sealed class TicketStand : Ware
{
    /// <summary>Over what the player has already.</summary>
    static readonly SKColor Dusk = 0xFF8C8CA4;

    /// <summary>
    /// Filled by AddRewards and kept for the constructor, which dims them with the rest.
    /// </summary>
    readonly List<Picture> rewards = [];
    readonly Chip time;

    /// <param name="timeLeft">Until the season ends, in words.</param>
    public TicketStand(TicketState state, string timeLeft)
    {
        SeasonTicket texts = Tables.Shop.SeasonTicket;
        var ground = new Picture("season/banner");
        Size = ground.Size;
        // TicketGiver sends this same name to the server when it asks for the ticket.
        Name = SeasonTicket.PackName;
        Add(ground);
        var light = Add(new Picture("lights/warm") { Size = (560, 560), Middle = (790, 176), Opacity = .8f });
        Picture ticket = Add(new Picture("goods-large/SeasonTicket") { Size = (440, 330), Middle = (790, 176) });
        Goods = ticket;
        Picture sticker = Add(new Picture("plates/red") { Size = (270, 60), Middle = (880, 30), Turn = 4 });
        sticker.Add(new Text(texts.StickerFa, TextStyle.Title(36, 3)) { At = (14, 0), Size = (242, 58) });

        Add(new Text(Tables.Season.NameFa, TextStyle.Title(68, 5) with { Letters = Palette.GoldLetters, Align = Align.Right }) { At = (30, 30), Size = (520, 90) });
        Add(new Text(texts.DescFa, TextStyle.Label(36, 3) with { Align = Align.Right }) { At = (30, 120), Size = (520, 110) });
        time = Add(new Chip("", 524, 54, icon: "clock") { At = (32, 246) });
        // Goes through the property, so the chip has to exist by now; an empty text hides it at
        // once.
        TimeLeft = timeLeft;
        AddRewards();

        if (state == TicketState.Offered)
        {
            Add(new MainButton(Tables.Shop.GrantedItems.ButtonText, Tone.Green, 520, 130, 78) { At = (256, 478), Clicked = () => Clicked?.Invoke() });
            return;
        }
        light.Active = false;
        // An owner's ticket is darkened but keeps its colours; after the season it loses most of
        // them instead. AddRewards must have run by now, or the rewards would stay bright.
        foreach (Picture one in (Picture[])[ground, ticket, sticker, .. rewards])
            (one.Tint, one.Grey) = state == TicketState.Owned ? (Dusk, 0) : (SKColors.White, .9f);
        if (state == TicketState.SeasonOver)
        {
            Add(new MainButton(texts.EndedText, Tone.Slate, 640, 126, 54) { At = (196, 480), Enabled = false });
            return;
        }
        // Neither offered nor over, so it is owned.
        SceneObject plate = Add(new Picture("plates/gold") { Size = (500, 112), At = (266, 488) });
        plate.Add(new Text(Labels.Season.TicketActive, TextStyle.Title(66, 5) with { Colour = SKColors.White, Edge = Tone.Gold.Ink }) { At = (20, 0), Size = (360, 108) });
        plate.Add(new Picture("marks/tick") { Size = (116, 116), Middle = (440, 52) });
    }

    /// <summary>Until the season ends, in words; empty where nobody knows.</summary>
    public string TimeLeft
    {
        get => time.Label.Value;
        set => (time.Label.Value, time.Active) = (value, value.Length > 0);
    }

    void AddRewards()
    {
        SceneObject strip = Add(new Picture("tiles/value-dark") { At = (24, 326), Size = (Width - 48, 132) });
        foreach ((int place, int number) in Tables.Season.ShopHighlights.Index())
        {
            Picture picture = strip.Add(new Picture(PictureOf.Reward(Tables.Season.Reward(number))).Fit(78, 104));
            rewards.Add(picture);
            // From right to left, 96.4 apart: the first is 58 from the right edge, the second
            // 154.4, the third 250.8.
            picture.Middle = (strip.Width - 58 - place * 96.4f, 66);
        }
    }
}
