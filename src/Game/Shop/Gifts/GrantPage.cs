/*
 * Stages the handing over of a gift: the thing springs up, then the amount, the words and, the
 * first time, a badge appear one after another, and a button closes the page. Build places
 * everything and Play times it. Subclasses decide what is shown, what rains down and whether
 * something is counted before the button comes: GemsGranted shows the pack's picture,
 * SuperCardsGranted three cards and a stock bar that fills. Both choose the text by the same flag
 * that they pass on for the badge.
 */
namespace Fortress.Game;

/// <summary>A gift of the shop: what it is, how much, and for super cards how full their stock becomes.</summary>
/// <param name="text">Begins with the amount.</param>
/// <param name="isFirst">Whether it is twice as much as it will be from now on.</param>
public abstract class GrantPage(string ground, string title, string text, bool isFirst) : Hall(ground, (540, 700))
{
    readonly SceneObject thing = new() { Size = (900, 680), Middle = (540, 700) };
    Particles shower = null!;
    SceneObject amount = null!, words = null!;
    SceneObject? first;
    ContinueButton button = null!;

    protected bool IsFirst { get; } = isFirst;

    /// <summary>Adds what was given.</summary>
    protected abstract void AddTo(SceneObject thing);

    /// <summary>What rains down.</summary>
    protected abstract Emitter Shower { get; }

    /// <summary>Counts what was given, where there is a place for it.</summary>
    protected virtual IEnumerable<Wait> Count() => [];

    protected override void Build()
    {
        shower = Add(new Particles(Shower) { At = (0, -80), Size = (1080, 10), Runs = false });
        Add(new Ribbon(title, Tone.Purple, 720, 132, 76) { Middle = (540, 190) });
        Add(new Picture("lights/warm") { Size = (1100, 1100), Middle = (540, 700), Opacity = .55f });
        Add(thing);
        AddTo(thing);
        // Splits at the first space only: "20 bright gems" gives "20" for the large number and
        // "bright gems" for the line below. The text must hold a space, or there is no second part
        // to read.
        string[] parts = text.Split(' ', 2);
        amount = Add(new Text(parts[0], TextStyle.Number(200, 12) with { Letters = Palette.GoldLetters }) { At = (540, 1120) });
        words = Add(new Text(parts[1], TextStyle.Title(56, 5)) { At = (60, 1210), Size = (960, parts[1].Contains("<br>") ? 150 : 90) });
        if (IsFirst)
            first = Add(new FirstTime { Middle = (868, 430) });
        button = Add(new ContinueButton(1640) { Clicked = Close });
    }

    protected override IEnumerable<Wait> Play()
    {
        // This starting state is set before the first wait, since Build leaves the parts switched
        // on and the thing at full size.
        thing.Scale = .3f;
        amount.Active = words.Active = false;
        first?.Active = false;
        yield return new Wait(.05f);
        thing.ScaleTo(1, .4f, Ease.OutBack);
        shower.Runs = true;
        yield return new Wait(.3f);
        amount.Active = true;
        amount.Land(1.6f, .25f);
        yield return new Wait(.2f);
        words.Active = true;
        words.Land(.8f, .2f);
        if (first is not null)
        {
            first.Active = true;
            first.Scale = 4;
            first.ScaleTo(1.7f, .28f, Ease.OutBounce);
        }
        yield return new Wait(.3f);
        // Runs the subclass's count to its end within this sequence, so the button comes only
        // afterwards; the default count is empty and takes no time.
        foreach (Wait wait in Count())
            yield return wait;
        button.Come();
        yield return new Wait(2);
        shower.Runs = false;
    }

    protected static Emitter Rain(string texture, float size, int perSecond) => new(texture)
    {
        PerSecond = perSecond,
        Most = 60,
        Life = (2.4f, 3),
        Direction = (80, 100),
        Speed = (200, 420),
        Gravity = (0, 420),
        Size = (size * .6f, size),
        Spin = (-120, 120),
        Opacities = [0, 1, 1, 1, .6f],
    };
}

/// <summary>Gems out of a pack.</summary>
public sealed class GemsGranted(GemPack pack, bool isFirst)
    : GrantPage("epic", pack.TitleFa, isFirst ? pack.FirstGrantText : pack.GrantText, isFirst)
{
    protected override Emitter Shower => Rain("tokens/gem", 76, 16);

    protected override void AddTo(SceneObject thing) => thing.Add(new Picture($"goods-large/{pack.Name}") { Size = (800, 600), Middle = (450, 340) });
}

/// <summary>Super cards out of a pack, counted into their stock.</summary>
/// <param name="stock">Before.</param>
public sealed class SuperCardsGranted(SuperCardPack pack, bool isFirst, int stock)
    : GrantPage(PictureOf.NameOf(pack.Rarity), pack.TitleFa, isFirst ? pack.FirstGrantText : pack.GrantText, isFirst)
{
    const float CountSeconds = 1.2f;

    protected override Emitter Shower => Rain("lights/glint", 60, 14) with { Colours = [Palette.Of(pack.Rarity)], Blend = SKBlendMode.Plus };

    protected override void AddTo(SceneObject thing)
    {
        // The outer two lean by 13 to either side and sit 20 lower than the upright one, which is
        // added last.
        foreach ((float x, float turn) in (ReadOnlySpan<(float, float)>)[(300, -13), (600, 13), (450, 0)])
            thing.Add(new Picture(PictureOf.Rarity("super-cards", pack.Rarity)) { Size = (370, 523), Middle = (x, turn == 0 ? 330 : 350), Turn = turn });
    }

    protected override IEnumerable<Wait> Count()
    {
        var bar = Add(new StockBar(Tables.Upgrade.Of(pack.Rarity), stock) { At = (130, 1420) });
        bar.Land(.8f, .2f);
        yield return new Wait(.2f);
        // The stock passed in is from before the gift, so the gain is added here, chosen by the
        // same flag as the text: 7 in stock and an Amount of 5 count up to 12.
        yield return Wait.For(bar.CountTo(stock + (IsFirst ? pack.FirstAmount : pack.Amount), CountSeconds, () => { }));
    }
}
