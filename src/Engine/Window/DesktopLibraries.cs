using System.Runtime.InteropServices;

namespace Fortress.Engine;

/// <summary>The parts of a Linux desktop that a window needs, and the Debian packages that bring them.</summary>
static class DesktopLibraries
{
    static readonly (string Library, string Package)[] Needed =
    [
        ("libX11.so.6", "libx11-6"),
        ("libXext.so.6", "libxext6"),
        ("libXcursor.so.1", "libxcursor1"),
        ("libXi.so.6", "libxi6"),
        ("libXrandr.so.2", "libxrandr2"),
        ("libXss.so.1", "libxss1"),
        ("libxkbcommon.so.0", "libxkbcommon0"),
        ("libGL.so.1", "libgl1"),
        ("libEGL.so.1", "libegl1"),
    ];

    /// <summary>Any of these will do. Without one .NET ends the program as soon as something is encrypted.</summary>
    static readonly string[] Encryption = ["libssl.so.3", "libssl.so.1.1", "libssl.so"];

    public static bool CanEncrypt => !OperatingSystem.IsLinux() || Encryption.Any(Has);

    /// <summary>How to install what this system lacks; null if it has all.</summary>
    public static string? Advice()
    {
        if (!OperatingSystem.IsLinux())
            return null;
        (string Library, string Package)[] missing = [.. Needed.Where(one => !Has(one.Library)), .. CanEncrypt ? [] : new[] { (Encryption[0], "libssl3") }];
        return missing.Length == 0 ? null : $"""
            This system lacks {string.Join(", ", missing.Select(one => one.Library))}. On Debian and Ubuntu this installs what is missing:
                sudo apt install {string.Join(' ', missing.Select(one => one.Package))}
            """;
    }

    static bool Has(string library) => NativeLibrary.TryLoad(library, out _);
}
