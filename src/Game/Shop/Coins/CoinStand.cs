/*
 * Fills a stand from one coin pack, whose name it takes so that CoinSeller can find where the
 * coins fly from.
 */
namespace Fortress.Game;

/// <summary>Coins for gems.</summary>
public sealed class CoinStand : Stand
{
    public CoinStand(CoinPack pack) : base("coins", 262)
    {
        Name = pack.Name;
        AddPicture($"goods/{pack.Name}", 238);
        AddName(pack.TitleFa, 8);
        AddAmount(pack.Coins, "coin");
        AddPrice(pack.Gems, "gem");
    }
}
