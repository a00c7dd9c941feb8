namespace Fortress.Game;

/// <summary>How a battle ended and what it brought. Coins and a chest come with a victory only.</summary>
public sealed class EndGameResult : KeyedRecord
{
    public bool PlayerStatus { get => Bool(); set => Put(value); }
    public int newPLYCup { get => Int(); set => Put(value); }
    public int PLYCupValue { get => Int(); set => Put(value); }
    public int PLYScore { get => Int(); set => Put(value); }
    public int OPPScore { get => Int(); set => Put(value); }
    public int CoinReward { get => Int(); set => Put(value); }
    public string? chest { get => Text(); set => Put(value); }
}
