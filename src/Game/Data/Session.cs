namespace Fortress.Game;

/// <summary>The ids that a sign-in brings; the player's record follows.</summary>
public sealed class Quintar_Session : Reply
{
    public string? QuintarID { get => Text(); set => Put(value); }
    public string? SessionID { get => Text(); set => Put(value); }
}

/// <summary>A token that the server changes now and then, and wants back with everything the player does.</summary>
public sealed class SessionClass : KeyedRecord
{
    public string? DisposableToken { get => Text(); set => Put(value); }
}

/// <summary>Where a new verification code went, and until when it holds.</summary>
public sealed class Email_Login_Data : Reply
{
    public string? email { get => Text(); set => Put(value); }
    public string? LoginTime { get => Text(); set => Put(value); }
}

/// <summary>How a request ended, in one word.</summary>
public sealed class StatusReply : Reply
{
    public string? Status { get => Text(); set => Put(value); }
}
