namespace Fortress.Game;

/// <summary>What the card room shows in place of the cards. It is made when the player comes to it, and anew when the server tells what is there.</summary>
/// <param name="told">The record that it shows; null until it has come.</param>
public sealed class RoomPart(Func<object?> told, Func<SceneObject> make) : Page
{
    protected override void Build() => Run(Follow());

    IEnumerable<Wait> Follow()
    {
        SceneObject? content = null;
        while (true)
        {
            object? shown = told();
            SceneObject? before = content;
            content = Add(shown is null ? new Hourglass { Middle = (Width / 2, Height / 2) } : make());
            if (before is ScrollView last && content is ScrollView next)
                next.ScrollTo(last.Position);
            before?.Destroy();
            yield return Wait.Until(() => told() != shown);
        }
    }
}
