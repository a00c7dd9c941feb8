namespace Fortress.Game;

/// <summary>A medallion beside a card with two words below it: what it is about, and how that is for this card.</summary>
sealed class Fact : SceneObject
{
    public Fact(string icon, string medallion, string about, string value)
    {
        Add(new Picture($"medallions/{medallion}") { Middle = (0, 0) });
        Add(new Picture($"icons/{icon}") { Size = (60, 60), Middle = (0, 0) });
        AddWords(this, about, value);
    }

    /// <summary>The level stands in a star instead.</summary>
    public Fact(int level, string words)
    {
        Add(new LevelStar(70) { Middle = (0, 0) }).Number.Value = $"{level}";
        AddWords(this, Labels.Cards.LevelOf, words);
    }

    static void AddWords(SceneObject fact, string about, string value)
    {
        fact.Add(new Text(about, TextStyle.Running(28) with { Colour = 0xFFFFE6D4, Outline = 2 }) { At = (0, 92) });
        fact.Add(new Text(value, TextStyle.Title(42, 4)) { At = (-130, 104), Size = (260, 52) });
    }
}
