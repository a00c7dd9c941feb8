/*
 * Keeps the chest slots in step with the player's data. Each frame, once StartInit_ChestPlace
 * holds, it compares every chest's status with the one shown last and redraws only the slots that
 * differ.
 */
namespace Fortress.Game;

public sealed partial class ChestPlace_Init : Component
{
    public required MainData maindata { get; init; }
    public required ChestPlace[] Places { get; init; }

    readonly string?[] ChestStatus_Saved = new string?[4];

    protected override void Update()
    {
        for (int i = 0; i < Places.Length && StartInit_ChestPlace; i++)
        {
            HomeChest chest = maindata.Chests[i];
            // Only the status is compared, so other changes to a chest wait for the next change of
            // status. A null status equals the initial entry and draws nothing.
            if (chest.ChesStatus == ChestStatus_Saved[i])
                continue;
            ChestStatus_Saved[i] = chest.ChesStatus;
            // The index counts from 0, but UnlockText compares with a slot counted from 1.
            Places[i].Show(chest, UnlockText(chest, i + 1));
            // Becomes true once the last slot has been drawn, and is not taken back here.
            Server.Load4 |= i == Places.Length - 1;
        }
    }

    /// <summary>The very first chest opens sooner than others of its kind.</summary>
    string UnlockText(HomeChest chest, int place) =>
        maindata.OpenedChestsNumber == 0 && place == Tables.Chests.FirstChest.Slot && chest.Kind?.Rarity == Rarity.Normal
            ? Tables.Chests.FirstChest.UnlockText
            : chest.Kind?.UnlockText ?? "";
}
