/*
 * Shows the samples of the gallery on a stage and saves pictures of them, failing if one is blank
 * or if textures were not found. Both forms of Show end in the same steps: reset the static state
 * of the game, make a stage, put the sample on it and let it begin. A last test uses a sample of
 * its own to follow an answer from the sample into the game's static data. Because of that shared
 * state the class runs in one collection with the other users of it.
 */
using System.Text.Json.Nodes;
using Fortress.Gallery;
using Fortress.Game;

namespace Fortress.Tests;

/// <summary>Draws all that hangs in the gallery into artifacts/pictures, to look at it side by side.</summary>
[Collection(nameof(GameRun))]
public class GalleryTests
{
    internal static readonly string Folder = Path.Combine(Root(AppContext.BaseDirectory), "artifacts", "pictures");

    /// <summary>
    /// Asks each folder for the solution file and goes on to its parent, so pictures land in the
    /// same place whatever the build's output folder is.
    /// </summary>
    static string Root(string folder) =>
        File.Exists(Path.Combine(folder, "Fortress.slnx")) ? folder : Root(Path.GetDirectoryName(folder)!);

    public static readonly TheoryData<string> Names = [.. Samples.Names];

    [Theory]
    [MemberData(nameof(Names))]
    public void Every_sample_can_be_seen_with_all_its_pictures(string name)
    {
        Stage stage = Show(name);
        // A sample names the moment at which it is worth looking at, and the picture is taken
        // then.
        stage.Pass(((Sample)stage.Scene!).Moment);
        using SKImage picture = stage.Picture(540);
        picture.Save(Path.Combine(Folder, name + ".png"));
        Assert.False(picture.IsBlank());
        Assert.Empty(stage.Textures.Missing);
    }

    /// <summary>A card of each look.</summary>
    [Theory]
    [InlineData("DR")]
    [InlineData("WBLO")]
    [InlineData("GTHT")]
    [InlineData("BOMB")]
    [InlineData("ZUS")]
    [InlineData("DJ")]
    public void An_action_has_all_its_pictures_from_its_start_to_its_end(string card)
    {
        // The card's code goes to the sample as a value, so that one sample serves for all these
        // cards.
        Stage stage = Show(nameof(Attack), card);
        using SKImage strip = stage.Strip(1.5f);
        strip.Save(Path.Combine(Folder, $"{nameof(Attack)}-{card}.png"));
        Assert.Empty(stage.Textures.Missing);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    [InlineData(40)]
    public void A_window_can_be_as_narrow_as_it_likes(int pixels)
    {
        using SKImage picture = Show(nameof(Kit)).Picture(pixels);
        Assert.Equal(pixels, picture.Width);
    }

    [Fact]
    public void What_a_sample_answers_reaches_the_game_each_time_it_is_asked()
    {
        Stage stage = Show(() => new Asked());
        for (int times = 1; times <= 2; times++)
        {
            // The flag makes the game ask for the profile. It is raised anew in each round, so two
            // answers are needed.
            Server.GetProfileData_SendEvent = true;
            stage.Pass(.5f);
            // The sample counts its own answers, so an old answer kept for the second round would
            // still say 1, and one asked for too often would say more than 2.
            Assert.Equal(times, Server.Profile_Data?.maxCupDoc);
        }
    }

    sealed class Asked : Sample
    {
        int times;

        protected override void Build() { }

        protected override IEnumerable<(string Event, string Content)> Answer(string request, JsonObject content) =>
            request == "GetProfile" ? [("Profile_Data", $$"""{"maxCupDoc": {{++times}}}""")] : [];
    }

    /// <summary>
    /// Find gives a function and not yet a sample, so nothing has been made when the state is
    /// reset.
    /// </summary>
    static Stage Show(string name, params string[] values) => Show(Samples.Find(name, values)!);

    static Stage Show(Func<Sample> make)
    {
        // Must come before the sample is made, or what it sets would be wiped out again.
        Statics.Reset();
        var stage = new Stage();
        Samples.Show(make, stage);
        stage.Pass(0);
        return stage;
    }
}
