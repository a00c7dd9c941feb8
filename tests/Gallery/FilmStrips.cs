/*
 * Films a card's action or an opening page and saves it as one picture with the frames in rows.
 * Each test registers a scene on a stage, loads it, lets it settle for a few frames and hands the
 * stage to Film, which runs it on and draws frame after frame. The tests share a collection with
 * others that use the game's static state, so xUnit doesn't run them at the same time.
 */
using Fortress.Rules;

namespace Fortress.Tests.Gallery;

/// <summary>Draws actions and pages as rows of frames, to see how they move.</summary>
[Collection(nameof(GameRun))]
public class FilmStrips
{
    /// <summary>
    /// Three rows of eight pictures, each 300 by 533, since whole numbers drop the third of a
    /// pixel.
    /// </summary>
    const int Frames = 24, Columns = 8, Width = 300, Height = Width * 16 / 9;
    const float Apart = .06f;

    /// <summary>A card of each look. Set FORTRESS_Strips to the codes of other cards, such as "DR,GNBS", to see those.</summary>
    public static readonly TheoryData<string> Codes =
        [.. (Environment.GetEnvironmentVariable("FORTRESS_Strips") ?? "SAMR,DR,WBLO,GTHT,BOMB,ZUS,DJ").Split(',')];

    [Theory]
    [MemberData(nameof(Codes))]
    public void An_action_can_be_seen_from_its_start_to_its_end(string code)
    {
        Card card = Cards.Find(code)!;
        // The card's deck decides its side, and there it takes the first place, from which it acts
        // below.
        Party side = card.Deck == Deck.BD ? Party.PLY : Party.OPP;
        var stage = new Stage();
        var field = new BattleField(
            [side == Party.PLY ? code : "SAMR", "FRDG", "ZUS", "ELG", "SRN", "MGCN"],
            [side == Party.OPP ? code : "SNKG", "MNTR", "GRGN", "CYR", "PXRL", "PIRT"]);
        // The scene is made beforehand, so that the test still holds the field that the stage
        // shows.
        stage.Scenes[code] = () => field;
        stage.Load(code);
        for (int frame = 0; frame < 30; frame++)
            stage.Frame(.02f);
        field.Act(side, 1, 5);
        Film(stage, $"action-{code}", Apart);
        // The film covers 24 times .06, or 1.44 seconds; the blow must have landed by then.
        Assert.NotEmpty(field.Damage);
    }

    [Theory]
    [InlineData("versus", 3)]
    [InlineData("won", 4.8f)]
    [InlineData("lost", 4.8f)]
    public void A_page_can_be_seen_as_it_opens(string name, float seconds)
    {
        // Clears what an earlier scene left in static fields, before the new one is made.
        Statics.Reset();
        var stage = new Stage();
        stage.Scenes[name] = GalleryTests.Scenes()[name];
        stage.Load(name);
        for (int frame = 0; frame < 7; frame++)
            stage.Frame(.02f);
        Film(stage, $"page-{name}", seconds / Frames);
    }

    static void Film(Stage stage, string name, float apart)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Columns * Width, Frames / Columns * Height));
        for (int frame = 0; frame < Frames; frame++)
        {
            // Four short steps between two pictures keep the movement fine. The first picture
            // therefore shows the scene one whole interval after the start.
            for (int step = 0; step < 4; step++)
                stage.Frame(apart / 4);
            using SKImage picture = stage.Scene!.Picture(Width);
            surface.Canvas.DrawImage(picture, frame % Columns * Width, frame / Columns * Height, SKSamplingOptions.Default);
        }
        using SKImage strip = surface.Snapshot();
        strip.Save(Path.Combine(GalleryTests.Folder, $"{name}.png"));
        Assert.Empty(stage.Textures.Missing);
    }
}
