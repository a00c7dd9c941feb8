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
            if (chest.ChesStatus == ChestStatus_Saved[i])
                continue;
            ChestStatus_Saved[i] = chest.ChesStatus;
            Places[i].Show(maindata.UnlockText(i));
            Server.Load4 |= i == Places.Length - 1;
        }
    }
}
