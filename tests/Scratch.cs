namespace Fortress.Tests;

/// <summary>Empty folders for tests. They are gone when the last test has ended.</summary>
static class Scratch
{
    static readonly DirectoryInfo All = Directory.CreateTempSubdirectory("fortress-tests");

    static Scratch() => AppDomain.CurrentDomain.ProcessExit += (_, _) => All.Delete(recursive: true);

    public static DirectoryInfo Folder() => All.CreateSubdirectory(Path.GetRandomFileName());
}
