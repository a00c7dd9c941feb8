namespace Fortress.Game;

/// <summary>How many super cards of a rarity the player has, of the most there can be.</summary>
public sealed class StockBar : SceneObject
{
    readonly int most;
    readonly Tone tone;
    readonly Picture arrow;
    readonly PaintedBar bar;
    int shown;

    /// <param name="more">For which there is no room.</param>
    public StockBar(RarityRules kind, int stock, int more = 0)
    {
        Size = (820, 136);
        most = kind.SuperCardCap;
        // Gold says that there is no more room.
        tone = kind.Rarity == Rarity.Legend ? Tone.Teal : Tone.Of(kind.Rarity);
        Add(new Picture("panels/box") { Size = Size });
        arrow = Add(new Picture($"bars/arrow-{tone.Name}") { Size = (66, 72), Middle = (58, 68) });
        bar = Add(new PaintedBar(tone, 670, 72, 46) { At = (106, 32) });
        Show(stock);
        if (more == 0)
            return;
        bar.Show(bar.Value, rest: 1);
        bar.Add(new Text($"+{more}", TextStyle.Number(46, 3.5f) with { Align = Align.Left, Colour = Palette.Loss }) { At = (26, 0), Size = (150, bar.Height) });
    }

    public void Show(int stock)
    {
        shown = stock;
        bar.Show(Math.Min(1, stock / (float)most));
        bar.Label.Value = $"{most}/{stock}";
        (bar.Tone, arrow.Texture) = stock >= most ? (Tone.Gold, "bars/arrow-gold") : (tone, $"bars/arrow-{tone.Name}");
    }

    /// <param name="counted">Called for each number on the way.</param>
    public Tween CountTo(int stock, float seconds, Action counted) => this.Count(shown, stock, seconds, now =>
    {
        if (now == shown)
            return;
        Show(now);
        counted();
    }, Ease.OutCubic);
}
