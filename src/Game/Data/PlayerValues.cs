/*
 * Gives typed access to the player's values in a keyed record, each property using its own name as
 * the key. Renaming one therefore cuts it off from the server's record and from the Purse, which
 * MainData sets as its source for the balance.
 */
namespace Fortress.Game;

/// <summary>What the home screen shows of the player, by the same names as the server's record.</summary>
public abstract class PlayerValues : KeyedRecord
{
    public string? QuintarID { get => Text(); set => Put(value); }
    public string? userName { get => Text(); set => Put(value); }
    /// <summary>
    /// MainData shows the purse's balance here, so change coin, gem and level through Pay, Add or
    /// Learn.
    /// </summary>
    public int coin { get => Int(); set => Put(value); }
    public int gem { get => Int(); set => Put(value); }
    public int level { get => Int(); set => Put(value); }
    public float levelRate { get => Float(); set => Put(value); }
    /// <summary>
    /// Learn takes it from the table at level - 1, so level 3 reads index 2; past the end it
    /// becomes 0.
    /// </summary>
    public float levelRateEnd { get => Float(); set => Put(value); }
    /// <summary>
    /// TakeNewCup replaces this rather than adding: a waiting 250 makes it 250.
    /// </summary>
    public int cup { get => Int(); set => Put(value); }
    public int Score { get => Int(); set => Put(value); }
    public string? email { get => Text(); set => Put(value); }
    public string? Avatar { get => Text(); set => Put(value); }
    public string? Flag { get => Text(); set => Put(value); }
    public string? FlagStiker { get => Text(); set => Put(value); }
    public string? Badg1 { get => Text(); set => Put(value); }
    public string? Badg2 { get => Text(); set => Put(value); }
    public string? Badg3 { get => Text(); set => Put(value); }
    public string? CardCover { get => Text(); set => Put(value); }
    public string? VipPass { get => Text(); set => Put(value); }
    public int OpenedChestsNumber { get => Int(); set => Put(value); }
    public int NumberAllPlaying { get => Int(); set => Put(value); }
    public int DurationOfPlaying { get => Int(); set => Put(value); }
    public int NumberDefensesPerDay { get => Int(); set => Put(value); }
    public int NumberAttacksPerDay { get => Int(); set => Put(value); }
}
