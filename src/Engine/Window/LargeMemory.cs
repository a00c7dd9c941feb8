using System.Runtime.InteropServices;

namespace Fortress.Engine;

/// <summary>
/// Lets the system have back the memory of pictures as soon as they are thrown away. Without a fixed limit the C library soon keeps it
/// for small things, which then lie scattered in it, and every visit to a scene costs some more.
/// </summary>
static partial class LargeMemory
{
    const int MmapThreshold = -3;

    public static void GiveBack(int fromBytes = 64 * 1024)
    {
        try
        {
            if (OperatingSystem.IsLinux())
                _ = Set(MmapThreshold, fromBytes);
        }
        catch (Exception missing) when (missing is DllNotFoundException or EntryPointNotFoundException)
        {
            // Other C libraries have no such limit.
        }
    }

    /// <summary>
    /// Frees what the last scene has left, within a few milliseconds. By itself the runtime would wait for more and more of it, as long as
    /// the machine has memory.
    /// </summary>
    public static void Clear() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: true, compacting: false);

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int Set(int option, int value);
}
