namespace Fortress.Game;

/// <summary>A flag, a sticker or a card cover by itself, as large as it can be shown.</summary>
sealed class DecorationPicture : SceneObject
{
    public DecorationPicture(string name, float height)
    {
        DecorationKind kind = DecorationKind.Of(name);
        if (kind == DecorationKind.Stickers)
        {
            // A seal is worn on cloth.
            Size = (height * .62f, height);
            Add(new Picture("badge-rings/sash") { Size = (height * .46f, height), X = height * .08f });
            Add(new Picture(PictureOf.FlagSticker(name)) { Size = (height * .56f, height * .56f), Middle = (height * .31f, height * .46f) });
        }
        else if (kind == DecorationKind.Covers)
        {
            Size = (height * 300 / 424, height);
            Add(new Picture(PictureOf.Decoration(name)) { Size = Size });
        }
        else
        {
            Size = (height / 2, height);
            Add(new Flag(height / 2, name));
        }
    }
}
