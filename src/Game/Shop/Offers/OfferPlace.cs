namespace Fortress.Game;

/// <summary>Where an offer will stand as soon as the server has told of it.</summary>
public sealed class OfferPlace : SceneObject
{
    public OfferPlace()
    {
        Picture ground = Add(new Picture("shop/offer-over"));
        Size = ground.Size;
        ground.Add(new Awaiting(() => true, size: .8f, opacity: .5f));
    }
}
