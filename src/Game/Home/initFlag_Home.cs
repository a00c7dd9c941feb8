/*
 * Redraws the portrait, flag and sticker only when one of the three names in the player's data
 * differs from those drawn last.
 */
namespace Fortress.Game;

/// <summary>The player's portrait before the flag and the sticker that the player has chosen.</summary>
public sealed class initFlag_Home : Component
{
    public required Picture Flag_Image { get; init; }
    public required Picture FlagSticker_Image { get; init; }
    public required Picture Avatar_Image { get; init; }

    (string?, string?, string?)? drawn;

    protected override void Update()
    {
        if (Server.DSJson1 is not UserClass player || (player.Flag, player.FlagStiker, player.Avatar) == drawn)
            return;
        // Remembered before the flag is checked, so a player without one isn't redrawn each frame.
        // Flag and sticker then keep their textures.
        drawn = (player.Flag, player.FlagStiker, player.Avatar);
        Avatar_Image.Texture = PictureOf.Avatar(player.Avatar);
        if (player.Flag is null)
            return;
        Flag_Image.Texture = PictureOf.FlagStrip(player.Flag);
        FlagSticker_Image.Texture = PictureOf.FlagSticker(player.FlagStiker);
    }
}
