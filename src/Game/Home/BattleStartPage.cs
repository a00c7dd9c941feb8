namespace Fortress.Game;

/// <summary>On the way into a battle: the medal of the arena falls on the page while the battle is made ready.</summary>
public sealed class BattleStartPage : PopUp
{
    readonly Picture medal;
    readonly Text name;

    public BattleStartPage(int arena) : base("", 860, 560, closes: false)
    {
        medal = Panel.Add(new Picture(PictureOf.Medal(arena)) { Size = (360, 360), Middle = (430, 190) });
        name = Panel.Add(new Text("", TextStyle.Title(64, 5) with { Letters = Palette.TitleLetters }) { At = (40, 400), Size = (780, 100) });
        Add(new Falling(medal));
    }

    public void Show(Arena arena)
    {
        medal.Texture = PictureOf.Medal(arena.Number);
        name.Value = arena.NameFa;
    }

    sealed class Falling(Picture medal) : Component
    {
        protected override void SwitchedOn() => medal.Land(2.2f, .32f);
    }
}
