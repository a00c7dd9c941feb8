namespace Fortress.Game;

/// <summary>A star on the corner of what is worth twice as much the first time.</summary>
public sealed class FirstTime : SceneObject
{
    public FirstTime()
    {
        Size = (148, 148);
        Turn = -10;
        Add(new Picture("marks/burst") { Size = Size });
        string[] words = Tables.Shop.GrantedItems.FirstBadge.Split(' ');
        Add(new Text(string.Join(' ', words[..^1]), TextStyle.Title(30, 2.5f)) { At = (22, 26), Size = (104, 40) });
        Add(new Text(words[^1], TextStyle.Number(54, 4) with { Letters = Palette.AmountLetters, LeftToRight = true }) { At = (22, 58), Size = (104, 60) });
    }
}
