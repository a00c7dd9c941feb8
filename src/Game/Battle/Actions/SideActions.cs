namespace Fortress.Game;

/// <summary>What the server wants the cards of one side to do, and how far that has come.</summary>
public sealed class SideActions
{
    public static SideActions PLY { get; private set; } = new();
    public static SideActions OPP { get; private set; } = new();

    public static SideActions Of(Party side) => side == Party.PLY ? PLY : OPP;

    /// <summary>A new battle begins.</summary>
    public static void Reset() => (PLY, OPP) = (new(), new());

    /// <summary>Set last, when the name of an action has been stored.</summary>
    public bool GetActionFromServer;

    /// <summary>The action that the server has named for each slot, such as "ECHDCard_1to4_PLY".</summary>
    public readonly string?[] AnimNameFromServer = new string?[6];

    /// <summary>The side has begun to act in this turn. Lowered when the turn passes on.</summary>
    public bool Playing_StarterAction;

    /// <summary>The server has named an action that hasn't ended yet, so this turn can't run out any more.</summary>
    public bool HasBegun => Playing_StarterAction || (GetActionFromServer && AnimNameFromServer.Any(name => name is not null));

    /// <summary>The acting card has risen and may strike.</summary>
    public bool StartAction;
}
