namespace Fortress.Game;

/// <summary>Writes the player's name into the text that it belongs to, in gold for the owner of a season ticket.</summary>
public sealed class PlayerNameManager : Component
{
    protected override void Update()
    {
        if (Server.DSJson1 is UserClass player)
            Write((Text)Object, player.userName, Server.userSeason_Data is { QuintarTicket: true });
    }

    /// <summary>Writes any player's name.</summary>
    public static void Write(Text text, string? name, bool hasTicket)
    {
        text.Value = name ?? "";
        SKColor[]? letters = hasTicket ? Palette.GoldLetters : null;
        if (text.Style.Letters != letters || !text.Style.AsTyped)
            text.Style = text.Style with { Letters = letters, AsTyped = true };
    }
}
