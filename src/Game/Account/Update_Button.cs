using System.ComponentModel;
using System.Diagnostics;

namespace Fortress.Game;

/// <summary>Leads to the page from which a newer version of the game is to be had.</summary>
public sealed class Update_Button(string url_Game_In_Store)
{
    /// <summary>Whether there is such a page. Nothing else is ever opened.</summary>
    public bool IsStoreInstalled => Settings.IsOfTheWeb(url_Game_In_Store);

    public void UpdateGame_Button()
    {
        if (IsStoreInstalled)
            Open(url_Game_In_Store);
    }

    /// <summary>Shows a page of the web or a folder in the program that the player uses for it.</summary>
    public static void Open(string url)
    {
        try
        {
            Process.Start(new ProcessStartInfo(url) { UseShellExecute = true })?.Dispose();
        }
        catch (Exception fault) when (fault is Win32Exception or InvalidOperationException)
        {
            Console.Error.WriteLine($"Error opening URL: {fault.Message}");
        }
    }
}
