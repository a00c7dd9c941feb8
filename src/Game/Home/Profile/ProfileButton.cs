namespace Fortress.Game;

/// <summary>The player's own face, which leads to their profile.</summary>
public sealed class ProfileButton : Button
{
    readonly Picture face;

    public ProfileButton(float width)
    {
        Size = (width, width);
        face = Add(new Picture(PictureOf.Avatar(null)) { Size = Size });
        Add(new Text(Labels.Home.Profile, TextStyle.Title(30, 3)) { At = (width / 2, width + 24) });
        Add(new Watch());
    }

    sealed class Watch : Component
    {
        protected override void Update()
        {
            string avatar = PictureOf.Avatar(Server.DSJson1?.Avatar);
            if (((ProfileButton)Object).face is var face && face.Texture != avatar)
                face.Texture = avatar;
        }
    }
}
