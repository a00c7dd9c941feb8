/*
 * Reads the battle record of a player out of a server reply, each property using its own name as
 * the key. The derived class adds what identifies and decorates another player, and inherits the
 * counts and the tolerance for gaps. Nothing is calculated here, so related numbers agree only as
 * far as the reply does.
 */
namespace Fortress.Game;

/// <summary>What a player has achieved in battles, attacking (BD) and defending (FD).</summary>
public class Profile_Data_Class : Reply
{
    public int BD_Won_count { get => Int(); set => Put(value); }
    public int FD_Won_count { get => Int(); set => Put(value); }
    /// <summary>
    /// Stored by itself: setting BD_Won_count or FD_Won_count doesn't change it.
    /// </summary>
    public int all_Won_count { get => Int(); set => Put(value); }
    public int Cards_Found { get => Int(); set => Put(value); }
    public int maxCupDoc { get => Int(); set => Put(value); }
    public int BD_3Score_Won { get => Int(); set => Put(value); }
    public int FD_3Score_Won { get => Int(); set => Put(value); }
    public int BD_total_Score { get => Int(); set => Put(value); }
    public int FD_total_Score { get => Int(); set => Put(value); }
    public int BD_total_Killed { get => Int(); set => Put(value); }
    public int FD_total_Killed { get => Int(); set => Put(value); }

    protected override bool MayHaveGaps => true;
}

/// <summary>Another player as everybody may see them.</summary>
public sealed class Profile_LB_User_Data_Class : Profile_Data_Class
{
    public bool QuintarTicket { get => Bool(); set => Put(value); }
    public string? userName { get => Text(); set => Put(value); }
    /// <summary>
    /// Nothing here ties this to a Purse, unlike the level in MainData, so it stays the other
    /// player's own.
    /// </summary>
    public int level { get => Int(); set => Put(value); }
    public int cup { get => Int(); set => Put(value); }
    public string? Avatar { get => Text(); set => Put(value); }
    public string? Flag { get => Text(); set => Put(value); }
    public string? FlagStiker { get => Text(); set => Put(value); }
    public string? Badg1 { get => Text(); set => Put(value); }
    public string? Badg2 { get => Text(); set => Put(value); }
    public string? Badg3 { get => Text(); set => Put(value); }
}
