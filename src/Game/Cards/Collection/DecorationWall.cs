namespace Fortress.Game;

/// <summary>The flags, stickers or card covers of a player, each in an alcove; the one in use stands in golden light.</summary>
public sealed class DecorationWall : ScrollView
{
    /// <summary>So many alcoves are there even if the player has less to show.</summary>
    const int Fewest = 4;

    /// <param name="icon">What is drawn into an alcove that is still empty.</param>
    public DecorationWall(IReadOnlyList<string> owned, string? current, string icon, Action<int> tapped)
    {
        Margin = 100;
        for (int i = 0; i < Math.Max(Fewest, owned.Count); i++)
        {
            (float X, float Y) place = (556 - i % 2 * 524, 36 + i / 2 * 668);
            int number = i;
            if (i < owned.Count)
                Content.Add(new DecorationTile(owned[i], owned[i] == current) { At = place, Clicked = () => tapped(number) });
            else
                Content.Add(new Picture("alcoves/tall-dark") { At = place })
                    .Add(new Picture($"icons-pale/{icon}") { Size = (190, 190), Middle = (250, 320), Opacity = .16f });
        }
    }

    sealed class DecorationTile : Button
    {
        public DecorationTile(string name, bool isCurrent)
        {
            Size = (500, 640);
            Add(new Picture(isCurrent ? "alcoves/tall-golden" : "alcoves/tall-lit"));
            Add(new DecorationPicture(name, 396) { Middle = (250, 330) });
            TextStyle style = TextStyle.Title(46, 4) with { Letters = isCurrent ? Palette.TitleLetters : null };
            Add(new Text(new Decorations_Data().TitleOf(name), style) { At = (24, 556), Size = (452, 72) });
            if (isCurrent)
                Add(new Picture("marks/tick") { Size = (96, 96), Middle = (54, 54) });
        }
    }
}
