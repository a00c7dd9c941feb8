namespace Fortress.Game;

/// <summary>What the card room shows in place of the cards. It is made when the player comes to it, or when the server has told what is there.</summary>
public sealed class RoomPart(Func<bool> isKnown, Func<SceneObject> make) : Page
{
    protected override void Build() => Run(Fill());

    IEnumerable<Wait> Fill()
    {
        if (!isKnown())
        {
            Hourglass wait = Add(new Hourglass { Middle = (Width / 2, Height / 2) });
            yield return Wait.Until(isKnown);
            wait.Destroy();
        }
        Add(make());
    }
}
