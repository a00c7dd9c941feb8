using System.Text.Json;
using Fortress.LocalServer;

namespace Fortress.Tests.Server;

public sealed class StartUpTests
{
    [Fact]
    public async Task A_new_guest_gets_everything_the_home_screen_waits_for()
    {
        await using var run = await ServerRun.Start();
        await using Caller game = await run.Connect();

        await game.Say("GetTimeNow", "Get_TimeNow");
        Assert.EndsWith("Z", (await game.Hear("TimeNowFromServer")).GetString());
        await game.Ask("VS_Controller", ("APPVersion", "1.0"));
        await game.Hear("VerifySend_VSController");
        Assert.Equal("Supported", (await game.Hear("VS_SupportCheck")).GetString());

        await game.StartAsGuest();
        await game.Hear("ResUserSeasonCreator");
        Console.WriteLine(string.Join(",", game.Heard));
    }
}
