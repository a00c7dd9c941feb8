namespace Fortress.Game;

/// <summary>The player as the server knows them: name, purse, level, cups, decorations and the state of the tutorial.</summary>
/// <remarks>
/// Confirmed changes are made here too, so the record need not be asked for again. Ches1 to Ches4, with ChesStatus and ChesDate,
/// are the chest places; the date is the time at which the lock opens.
/// </remarks>
public sealed class UserClass : Reply
{
    public string? _id { get => Text(); set => Put(value); }
    public string? userID { get => Text(); set => Put(value); }
    public string? SessionID { get => Text(); set => Put(value); }
    public string? QuintarID { get => Text(); set => Put(value); }
    public string? userName { get => Text(); set => Put(value); }
    public int coin { get => Int(); set => Put(value); }
    public int gem { get => Int(); set => Put(value); }
    public int level { get => Int(); set => Put(value); }
    public float levelRate { get => Float(); set => Put(value); }
    public float levelRateEnd { get => Float(); set => Put(value); }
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
    public bool MainMusic_Status { get => Bool(); set => Put(value); }
    public bool GameMusic_Status { get => Bool(); set => Put(value); }
    public int OpenedChestsNumber { get => Int(); set => Put(value); }
    public int NumberAllPlaying { get => Int(); set => Put(value); }
    public bool PassedTutorial { get => Bool(); set => Put(value); }
    public int TutorialStep { get => Int(); set => Put(value); }
    public int DurationOfPlaying { get => Int(); set => Put(value); }
    public int NumberDefensesPerDay { get => Int(); set => Put(value); }
    public int NumberAttacksPerDay { get => Int(); set => Put(value); }
    public string? createdAt { get => Text(); set => Put(value); }
    public string? OnlineAt { get => Text(); set => Put(value); }
    public string? lastLogin { get => Text(); set => Put(value); }
    public string? VerifyCode_Time { get => Text(); set => Put(value); }
    public string? UserActionType { get => Text(); set => Put(value); }
    public string? email_NotVerified { get => Text(); set => Put(value); }
    public int NumberOfUserNameEdit { get => Int(); set => Put(value); }
    public int __v { get => Int(); set => Put(value); }

    protected internal override IEnumerable<Field> Families() =>
        from name in new[] { "Ches", "ChesStatus", "ChesDate" }
        from slot in Enumerable.Range(1, 4)
        select Field.Text(name + slot);
}
