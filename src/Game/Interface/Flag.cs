namespace Fortress.Game;

/// <summary>A flag hanging from its rod, with the seal of its sticker on the cloth.</summary>
public sealed class Flag : SceneObject
{
    /// <summary>Height of a flag, place and width of the sticker on it, where the flag's width is 1.</summary>
    const float Tallness = 2, StickerMiddle = 1.34f, StickerWidth = .47f;

    readonly Picture cloth;
    readonly Picture seal;

    public Flag(float width, string? name = null, string? sticker = null)
    {
        Size = (width, width * Tallness);
        cloth = Add(new Picture(PictureOf.Decoration(name)) { Size = Size });
        seal = Add(new Picture(PictureOf.FlagSticker(sticker))
        {
            Size = (width * StickerWidth, width * StickerWidth),
            Middle = (width / 2, width * StickerMiddle),
            Active = sticker is not null,
        });
    }

    /// <summary>As the server names it: "KingPalace_Flag".</summary>
    public string? Cloth { set => cloth.Texture = PictureOf.Decoration(value); }

    /// <summary>As the server names it: "GrunvelMissile_FlagSticker". Without one a star keeps its place.</summary>
    public string? Sticker
    {
        set
        {
            seal.Texture = PictureOf.FlagSticker(value);
            seal.Active = value is not null;
        }
    }
}
