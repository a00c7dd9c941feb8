/*
 * Keeps a table of scenes by name and draws each as a picture that can be checked by eye, while
 * the tests fail on a blank one or on textures that were not found. The table holds functions, so
 * listing the names makes no scene and each lookup can make a fresh one. Battle and Around prepare
 * a BattleField through its Opening, the first with exposed cards and an action, the second with
 * the pages that surround a battle. Some entries also set static fields of the game, which is why
 * the test resets these first and the class shares a collection with other users of them.
 */
using Fortress.Game;
using Fortress.Rules;

namespace Fortress.Tests.Gallery;

/// <summary>Draws all that the game shows into artifacts/pictures, to look at it side by side.</summary>
[Collection(nameof(GameRun))]
public class GalleryTests
{
    internal static readonly string Folder = Path.Combine(Root(AppContext.BaseDirectory), "artifacts", "pictures");

    /// <summary>
    /// Climbs from the folder of the running tests until it finds the one with the solution. If
    /// none has it, the climb ends in an exception at the top, where there is no parent folder.
    /// </summary>
    static string Root(string folder) =>
        File.Exists(Path.Combine(folder, "Fortress.slnx")) ? folder : Root(Path.GetDirectoryName(folder)!);

    /// <summary>
    /// Only the names become test cases; the scene is looked up again when its case runs.
    /// </summary>
    public static readonly TheoryData<string> Names = [.. Scenes().Keys];

    internal static Dictionary<string, Func<Scene>> Scenes() => new()
    {
        ["battle"] = () => new BattleField { Opening = field => field.Expose(1, 2, 3, 5) },
        ["battle-hit"] = () => Battle(field => field.Act(Party.PLY, 3, 4)),
        ["battle-spread"] = () => Battle(field => field.Act(Party.OPP, 6, 2)),
        ["battle-death"] = () => Battle(field =>
        {
            field.Board.Player[4].Data.Used = true;
            field.Kill(Party.OPP, 6);
            field.Kill(Party.PLY, 1);
        }),
        ["versus"] = () => Around((_, _) => { }),
        ["turn"] = () => Around((pages, data) =>
        {
            AroundBattle.Open(pages);
            // Set after the pages are open and together with the text, so that clock and label
            // agree on 3.
            TurnController.Main_TurnTime = 3.4f;
            (pages.Clock.Text_TurnTime.Value, pages.Clock.Text_TurnNumber.Value) = ("3", "15/4");
        }),
        ["paper"] = () => Around((pages, data) =>
        {
            AroundBattle.Open(pages);
            CardPaperBack_Button.Paper_CardName = "CardPaper_PLY2";
            pages.BackPaperCardEvent_Page.Active = true;
        }),
        ["tutorial"] = () => Around((pages, _) => AroundBattle.Teach(pages, 13)),
        ["tutorial-hand"] = () => Around((pages, _) => AroundBattle.Teach(pages, 15)),
        ["won"] = () => Around((pages, data) => AroundBattle.End(pages, data, won: true, "ScarceChestCup3")),
        ["won-full"] = () => Around((pages, data) => AroundBattle.End(pages, data, won: true, "Fullchest")),
        ["lost"] = () => Around((pages, data) => AroundBattle.End(pages, data, won: false, null)),
        ["waiting"] = () => Around((pages, data) =>
        {
            AroundBattle.Open(pages);
            EndGamePages.WaitingPage_Active = true;
        }),
        ["sheet"] = () => new Sheet(),
        ["states"] = () => new States(),
        ["treasure"] = () => new Treasure(),
        ["choices"] = () => new Choices(),
        ["writing"] = () => new Writing(),
        ["home"] = () => new Home(Players.Rich),
        ["home-guest"] = () => new Home(Players.Guest),
        ["home-battle"] = () => new Home(Players.Rich, nameof(BattleStartPage)),
        ["loading"] = () => new Loading(),
        ["welcome"] = () => new Welcome(),
        ["blocked"] = () => new Blocked(),
    };

    static BattleField Battle(Action<BattleField> opening) =>
        new(["SAMR", "FRDG", "DR", "ELG", "SRN", "DVL"], ["SNKG", "MNTR", "GRGN", "CYR", "PXRL", "GNBS"])
        {
            Opening = field =>
            {
                // Cards are exposed before the opening acts on them. Places count from 1, so in
                // this deal the actor of battle-hit, place 3, is DR and that of battle-spread,
                // place 6, is GNBS.
                field.Expose(1, 2, 3, 4, 5);
                opening(field);
            },
        };

    static BattleField Around(Action<BattlePages, GameSceneData> opening) =>
        new() { Opening = field => AroundBattle.Begin(field, opening) };

    [Theory]
    [MemberData(nameof(Names))]
    public void Every_scene_can_be_drawn_with_all_its_pictures(string name)
    {
        Statics.Reset();
        var stage = new Stage();
        // The places that the game itself may load lead to the same scene, so that a change of
        // scene while the frames run still ends at the one to be drawn. The full name is needed
        // because Scenes is a method here.
        foreach (string place in (string[])[name, Fortress.Game.Scenes.Cards, Fortress.Game.Scenes.Home, Fortress.Game.Scenes.Shop, Fortress.Game.Scenes.Game])
            stage.Scenes[place] = Scenes()[name];
        stage.Load(name);
        // These pages get 6 seconds to play out, the others 1.2.
        int frames = name is "won" or "won-full" or "lost" or "tutorial" ? 300 : 60;
        for (int frame = 0; frame < frames; frame++)
            stage.Frame(.02f);

        using SKImage picture = stage.Scene!.Picture(1080);
        picture.Save(Path.Combine(Folder, name + ".png"));
        Assert.False(picture.IsBlank());
        Assert.Empty(stage.Textures.Missing);
    }
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    [InlineData(40)]
    public void A_window_can_be_as_narrow_as_it_likes(int pixels)
    {
        var stage = new Stage();
        stage.Scenes["sheet"] = () => new Sheet();
        stage.Load("sheet");
        // Load takes effect only in a later frame, and until then there is no scene to draw.
        while (stage.Scene is null)
            stage.Frame(.02f);
        using SKImage picture = stage.Scene!.Picture(pixels);
        Assert.Equal(pixels, picture.Width);
    }
}
