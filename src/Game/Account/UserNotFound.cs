/*
 * Switches the message page on when the flag is raised, and never off.
 */
namespace Fortress.Game;

public sealed partial class UserNotFound : Component
{
    public required SceneObject UserNotFound_MSGPage { get; init; }

    protected override void Update() => UserNotFound_MSGPage.Active |= Take(ref UserNotFound_InServer);
}
