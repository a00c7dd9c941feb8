/*
 * Steps particles and flying coins through frames of chosen length and counts what is alive or has
 * landed.
 */
namespace Fortress.Tests.Engine;

public class ParticleTests
{
    readonly Stage stage = new();

    [Fact]
    public void Particles_are_born_at_their_rate_live_their_time_and_are_never_too_many()
    {
        Particles sparks = stage.Keep(new Particles(new Emitter("lights/glint") { PerSecond = 50, Life = (1, 1), Most = 60 }));
        for (int frame = 0; frame < 30; frame++)
            stage.Frame(.1f);
        // Fifty a second that live one second level off at about fifty.
        Assert.InRange(sparks.Count, 45, 55);

        sparks.Burst(100);
        Assert.Equal(60, sparks.Count);
        // Nothing new is born, and one second outlasts the life of those that are left.
        sparks.Runs = false;
        stage.Frame(1);
        Assert.Equal(0, sparks.Count);
    }

    [Fact]
    public void Coins_land_one_after_the_other_also_when_the_frame_is_late()
    {
        List<int> landed = [];
        SceneObject chest = stage.Keep(new SceneObject { Name = "Chest" }), counter = stage.Keep(new SceneObject { Name = "Counter" });
        Flight coins = stage.Keep(new Flight("tokens/coin", 60));
        coins.Send(5, chest, counter, landed.Add);
        stage.Frame(.5f);
        Assert.Empty(landed);
        // Two coins land within this one frame, and both are reported, in order.
        stage.Frame(.1f);
        Assert.Equal([0, 1], landed);
        stage.Frame(2);
        Assert.Equal([0, 1, 2, 3, 4], landed);
    }
}
