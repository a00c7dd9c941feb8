/*
 * Copies the player's totals, less CoinRW and GemRW, into the two counters at each update, so a
 * change needs no separate notice.
 */
namespace Fortress.Game;

/// <summary>The player's coins and gems.</summary>
public sealed class ResourcesValueManager : Component
{
    public required MainData Maindata { get; init; }
    public required Counter CoinValueMain { get; init; }
    public required Counter GemValueMain { get; init; }

    protected override void Update() => (CoinValueMain.Amount, GemValueMain.Amount) = (Maindata.coin - Maindata.CoinRW, Maindata.gem - Maindata.GemRW);
}
