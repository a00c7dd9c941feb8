/*
 * Shows the player's avatar with a word below it, and a nested component keeps that picture in
 * step with the player's data.
 */
namespace Fortress.Game;

/// <summary>The player's own face, which leads to their profile.</summary>
public sealed class ProfileButton : Button
{
    readonly Picture face;
    readonly Text label;

    public ProfileButton(float width)
    {
        Size = (width, width);
        face = Add(new Picture(PictureOf.Avatar(null)) { Size = Size });
        label = Add(new Text(Labels.Home.Profile, TextStyle.Title(30, 3)) { At = (width / 2, width + 24) });
        Add(new Watch());
    }

    /// <summary>The word below it is tapped as well.</summary>
    protected override bool Contains(float x, float y) => base.Contains(x, y) || label.Extent.Contains(x - label.X, y - label.Y);

    sealed class Watch : Component
    {
        protected override void Update()
        {
            // Compared at each update, so a changed avatar appears without anybody telling the
            // button, and the texture is set only when it differs.
            string avatar = PictureOf.Avatar(Server.DSJson1?.Avatar);
            if (((ProfileButton)Object).face is var face && face.Texture != avatar)
                face.Texture = avatar;
        }
    }
}
