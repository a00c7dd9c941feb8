/*
 * Lays out the stand of an offer and stops early where the rest doesn't apply: a bought one ends
 * with its tick, one that is gone has no price. Nothing here follows the offer later, so a change
 * in it takes a new stand. GroundOf picks the ground before the constructor's body runs, and
 * AddNameAndKind settles how the name and the rarity share their line.
 */
namespace Fortress.Game;

/// <summary>An offer of the day: what it gives, how far its card is, and what it costs.</summary>
public sealed class OfferStand : Stand
{
    public OfferStand(Offer offer) : base(GroundOf(offer), offer.Need > 0 ? 248 : 288)
    {
        Name = offer.Id;
        // Asked first, because a complete offer can still have its card.
        if (offer.IsComplete)
            AddPicture("marks/crown", 170, 56);
        else if (offer.Card is Card card)
        {
            SceneObject window = Goods.Add(new SceneObject { At = (8, 8), Size = (Width - 16, Band - 8), Clips = true });
            window.Add(new CardFace(card, 218) { At = (49, 8), CastsShadow = false });
        }
        else
            AddPicture("goods/CoinBag", 310);
        Add(new Text($"×{offer.Amount}", TextStyle.Number(66, 5) with { Letters = Palette.AmountLetters, Align = Align.Left, LeftToRight = true }) { At = (20, Band - 36) });
        AddNameAndKind(offer);
        if (offer.IsBought)
        {
            Ground.Tint = 0xFF8088A8;
            Goods.Opacity = .45f;
            Add(new Picture("marks/tick") { Size = (124, 124), Middle = (Width / 2, 130) });
            Add(new Text(Labels.Shop.Bought, TextStyle.Title(54, 4) with { Colour = Palette.Gain }) { At = (Side, Height - 130), Size = (Width - 2 * Side, 90) });
            return;
        }
        if (offer.Need > 0)
            Add(new Copies(Width - 46, 36) { At = (22, 316) }).Show(offer.Held, offer.Need);
        if (offer.IsGone)
            return;
        // A card that is full still shows its button, but disabled.
        if (offer.IsFree)
            AddGift(Tables.Shop.DailyOffers.Texts.Free, enabled: !offer.IsComplete);
        else
            AddPrice(offer.Price, "coin", enabled: !offer.IsComplete);
    }

    /// <summary>How rare it is stands beside the name, in its own colour. The ground says it too, so a long name takes all the room.</summary>
    void AddNameAndKind(Offer offer)
    {
        // Measured before it is added: a kind 60 wide lets the name start at 28 + 60 + 14 = 102.
        var kind = new Text(offer.Kind, TextStyle.Label(29, 2) with { Align = Align.Left, Colour = offer.KindColour }) { At = (28, Band + 30) };
        float left = 28 + kind.Extent.Width + 14;
        var name = new Text(offer.Name, TextStyle.Number(36, 3) with { Align = Align.Right }) { At = (left, Band), Size = (Width - 28 - left, BandHeight - 3) };
        // Without a kind, or when the name would be cut beside it, the name stands alone and the
        // kind is never added.
        if (offer.Kind == "" || name.IsCut)
        {
            AddName(offer.Name, Band);
            return;
        }
        Add(kind);
        Add(name);
    }

    /// <summary>
    /// The free ground is for an offer that can still be taken; once bought, a free card gets the
    /// ground of its rarity. Coins that have a price, and complete offers, use offer-over.
    /// </summary>
    static string GroundOf(Offer offer) =>
        offer is { IsFree: true, IsBought: false, IsComplete: false } ? "offer-free" : offer.Card is Card card && !offer.IsComplete ? $"offer-{PictureOf.NameOf(card.Rarity)}" : "offer-over";
}
