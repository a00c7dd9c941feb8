namespace Fortress.Game;

/// <summary>The data that all screens share. Made once for a run of the game and handed to whoever reads or changes it.</summary>
public sealed class Assets
{
    public readonly MainData MainData = new();
    public readonly CardPageData CardPageData = new();
    public readonly GameSceneData GameSceneData = new();

    // What follows only tells, and is made when the first page asks.
    public CardBDInfoData CardBDInfoData => field ??= new();
    public CardFDInfoData CardFDInfoData => field ??= new();
    public CardsBD_AmountUpgrade CardsBD_AmountUpgrade => field ??= new();
    public CardsFD_AmountUpgrade CardsFD_AmountUpgrade => field ??= new();
    public Decorations_Data Decorations_Data => field ??= new();
}
