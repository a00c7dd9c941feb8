namespace Fortress.Game;

/// <summary>How many cups a player has, with the medal of the arena to which they lead.</summary>
sealed class CupCount : SceneObject
{
    public CupCount(int cups, float width, float height)
    {
        Size = (width, height);
        var counter = Add(new Counter("cup", width, height) { Amount = cups });
        (counter.Token.Texture, counter.Token.Size) = (PictureOf.Medal(Tables.Arenas.At(cups).Number), (height * 1.5f, height * 1.5f));
        counter.Token.Middle = (width - height * .46f, height / 2);
    }
}
