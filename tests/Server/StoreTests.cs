using Fortress.LocalServer;

namespace Fortress.Tests.LocalServer;

public sealed class StoreTests
{
    [Theory]
    [InlineData("a file in place of the folder")]
    [InlineData("no players' file")]
    public async Task A_folder_that_cant_hold_the_players_is_named(string fault)
    {
        string folder = Path.Combine(Scratch.Folder().FullName, "data");
        if (fault.StartsWith("a file"))
            File.WriteAllText(folder, "");
        else
            File.WriteAllText(Path.Combine(Directory.CreateDirectory(folder).FullName, "server.db"), new string('?', 5000));

        var refusal = await Assert.ThrowsAsync<InvalidDataException>(() => GameServer.Start(new() { DataFolder = folder }));
        Assert.Contains(folder, refusal.Message);
    }
}
