/*
 * Redraws a place when its status or chest differs from what was last drawn, but only once
 * StartInit_ChestPlace is set; whether a place is awaited is refreshed on every update regardless.
 */
namespace Fortress.Game;

public sealed partial class ChestPlace_Init : Component
{
    public required MainData maindata { get; init; }
    public required ChestPlace[] Places { get; init; }

    /// <summary>What each place shows. Status and chest may be told one after the other.</summary>
    readonly (string? Status, string? Chest)[] shown = new (string?, string?)[4];

    protected override void Update()
    {
        for (int i = 0; i < Places.Length && StartInit_ChestPlace; i++)
        {
            HomeChest chest = maindata.Chests[i];
            if ((chest.ChesStatus, chest.Ches) == shown[i])
                continue;
            shown[i] = (chest.ChesStatus, chest.Ches);
            Places[i].Show(maindata.UnlockText(i));
            // Or-ed in, so redrawing another place later doesn't take the flag back.
            Server.Load4 |= i == Places.Length - 1;
        }
        for (int i = 0; i < Places.Length; i++)
            Places[i].IsAwaited = maindata.Chests[i].ChesStatus == HomeChest.Lock && Server.Instance?.IsAsked(i) == true;
    }
}
