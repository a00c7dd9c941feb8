namespace Fortress.Game;

/// <summary>The player as the server knows them: name, purse, level, cups, decorations and the state of the tutorial.</summary>
/// <remarks>
/// Confirmed changes are made here too, so the record need not be asked for again. Ches1 to Ches4, with ChesStatus and ChesDate,
/// are the chest places; the date is the time at which the lock opens.
/// </remarks>
public sealed class UserClass : PlayerValues
{
    public string? _id { get => Text(); set => Put(value); }
    public string? userID { get => Text(); set => Put(value); }
    public string? SessionID { get => Text(); set => Put(value); }
    public bool MainMusic_Status { get => Bool(); set => Put(value); }
    public bool GameMusic_Status { get => Bool(); set => Put(value); }
    public bool PassedTutorial { get => Bool(); set => Put(value); }
    public int TutorialStep { get => Int(); set => Put(value); }
    public string? createdAt { get => Text(); set => Put(value); }
    public string? OnlineAt { get => Text(); set => Put(value); }
    public string? lastLogin { get => Text(); set => Put(value); }
    public string? VerifyCode_Time { get => Text(); set => Put(value); }
    public string? UserActionType { get => Text(); set => Put(value); }
    public string? email_NotVerified { get => Text(); set => Put(value); }
    public int NumberOfUserNameEdit { get => Int(); set => Put(value); }
    public int __v { get => Int(); set => Put(value); }
    public string? Response_ID { get => Text(); set => Put(value); }

    protected internal override IEnumerable<Field> Families() =>
        from name in new[] { "Ches", "ChesStatus", "ChesDate" }
        from slot in Enumerable.Range(1, 4)
        select Field.Text(name + slot);
}
