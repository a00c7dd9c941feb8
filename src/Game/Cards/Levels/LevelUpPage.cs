namespace Fortress.Game;

/// <summary>
/// A card rises before the player's eyes: it grows in the light of its rarity, its star turns to the new level, its values are counted
/// up one after the other, and the copies that it took run out.
/// </summary>
public sealed class LevelUpPage(Rise rise) : Hall("level-up", (540, 620))
{
    const float BeforeFirst = .3f, Apart = .5f, DrainSeconds = 1.2f;

    readonly List<RisingRow> rows = [];
    CardFace face = null!;
    LevelStar star = null!;
    Particles sparks = null!;
    PaintedBar copies = null!;
    SceneObject experience = null!;
    ContinueButton button = null!;

    protected override void Build()
    {
        SKColor light = Palette.Of(rise.Card.Rarity);
        Rays.Tint = light;
        Far.Add(new Picture("lights/round") { Size = (1200, 1200), Middle = (540, 560), Tint = light, Opacity = .55f, Blend = SKBlendMode.Plus });
        Add(new Ribbon(Labels.Cards.Raised, Tone.Red, 680, 132, 96) { Middle = (540, 140) });
        sparks = Add(new Particles(Burst(light)) { At = (500, 520), Size = (80, 80) });
        face = Add(new CardFace(rise.Card, 404) { At = (338, 272) });
        Add(new Chip($"{Labels.Cards.Level} {rise.Level - 1}", 176, 72) { At = (150, 300) });
        star = Add(new LevelStar(112) { Middle = (764, 330) });
        star.Number.Value = $"{rise.Level - 1}";

        (float step, float height) = rise.Lines.Length > 3 ? (122, 114) : (146f, 128f);
        float top = 1104 - rise.Lines.Length * step / 2;
        foreach (RisingValue line in rise.Lines)
            rows.Add(Add(new RisingRow(line, height) { At = (110, top + rows.Count * step) }));

        Add(new Text(Labels.Cards.UsedCopies, TextStyle.Label(38) with { Align = Align.Right }) { At = (970, 1374) });
        Add(new Text($"-{rise.Copies}", TextStyle.Number(46, 4) with { Align = Align.Left, Colour = Palette.Loss, LeftToRight = true }) { At = (110, 1374) });
        copies = Add(new PaintedBar(Tone.Blue, 860, 60, 44) { At = (110, 1404) });
        ShowCopies(1);
        experience = Add(new Picture("plates/blue") { Size = (480, 84), At = (300, 1500), Active = false });
        experience.Add(new Text($"<color=#8CFF7A>+{Levels.Experience(rise.Level)}</color> {Labels.Cards.Experience}", TextStyle.Number(46, 4)) { Size = experience.Size });
        button = Add(new ContinueButton(1640) { Clicked = Close });
    }

    void ShowCopies(float left)
    {
        copies.Show(left);
        copies.Label.Value = $"{rise.Copies}/{(int)(rise.Copies * left)}";
    }

    protected override IEnumerable<Wait> Play()
    {
        face.Scale = .82f;
        yield return new Wait(BeforeFirst);
        UISoundEffectController_CardScenes.CardRises_Play = rise.Card.Rarity;
        face.ScaleTo(1.08f, .28f, Ease.OutCubic).Then(() => face.ScaleTo(1, .3f, Ease.OutBack));
        sparks.Burst(90);
        this.Shake(10, .3f);
        star.TurnTo(180, .22f, Ease.InQuad).Then(() =>
        {
            star.Number.Value = $"{rise.Level}";
            star.Turn = -180;
            star.TurnTo(0, .3f, Ease.OutBack);
        });
        yield return new Wait(Apart);
        this.Tween(1, 0, DrainSeconds, ShowCopies, Ease.InOutQuad);
        foreach (RisingRow row in rows)
        {
            row.Count();
            UISoundEffectController_CardScenes.UISound_AddLevel_Play = true;
            yield return new Wait(Apart);
        }
        yield return new Wait(Math.Max(0, DrainSeconds - rows.Count * Apart));
        experience.Active = true;
        experience.Land(.6f, .25f);
        button.Come();
    }

    static Emitter Burst(SKColor light) => new("lights/spark")
    {
        Most = 120,
        Life = (.6f, 1.5f),
        Speed = (250, 1300),
        Air = 2.2f,
        Gravity = (0, 500),
        Size = (10, 36),
        Sizes = [1, .9f, .2f],
        Colours = [SKColors.White, light, 0xFFFFE08A],
        Opacities = [1, .9f, 0],
        Blend = SKBlendMode.Plus,
    };
}
