/*
 * Builds a tile for each name in a fixed list, beneath a large preview, and one save button that
 * they share. A tap on a tile repaints the grounds, changes the preview and gives the button a new
 * action for that name; nothing is sent until the button is tapped. While a save is under way the
 * tiles ignore taps and the page may not close.
 */
namespace Fortress.Game;

/// <summary>The faces to choose from, the chosen one large above them.</summary>
public sealed class AvatarPage(AvatarChange avatar) : PopUp(Labels.Home.ChangeAvatar, 984, 1380, "window")
{
    static readonly string[] Names = ["Avatar1", "Avatar2", "Avatar3"];

    readonly Picture preview = new(PictureOf.Avatar(Server.DSJson1?.Avatar)) { Size = (428, 428), Middle = (492, 370) };

    protected override bool MayClose => !avatar.Settings.IsSaving;

    protected override void Build()
    {
        Panel.Add(new Picture("picture-fields/epic") { At = (20, 20), Size = (944, 600) });
        Panel.Add(preview);
        TextButton save = new(Labels.Home.Save, Tone.Green, 580, 176, 90) { At = (202, 1108), Enabled = false };
        // Tiles run from right to left: index 0 stands at x 652, 1 at 348, 2 at 44. They are made
        // before the loop because each tap repaints them all.
        Picture[] grounds = [.. Names.Select((_, i) => Panel.Add(new Picture("tiles/choice") { Size = (288, 340), At = (652 - i * 304, 668) }))];
        for (int i = 0; i < Names.Length; i++)
        {
            string name = Names[i];
            Picture ground = grounds[i];
            var tile = Panel.Add(new Button { Name = name, Size = ground.Size, At = ground.At });
            tile.Add(new Picture(PictureOf.Avatar(name)) { Size = (232, 232), Middle = (144, 166) });
            if (name == Server.DSJson1?.Avatar)
                tile.Add(new Picture("marks/tick") { Middle = (36, 36) });
            tile.Clicked = () =>
            {
                if (avatar.Settings.IsSaving)
                    return;
                save.Clicked = () => avatar.SaveNewAvatar(name);
                foreach (Picture other in grounds)
                    other.Texture = other == ground ? "tiles/choice-chosen" : "tiles/choice";
                preview.Texture = PictureOf.Avatar(name);
                preview.Land(1.12f);
                // The face the player already has can't be saved again.
                save.Enabled = name != Server.DSJson1?.Avatar;
            };
        }
        Panel.Add(save).Add(new Awaiting(() => avatar.Settings.IsSaving));
    }
}
