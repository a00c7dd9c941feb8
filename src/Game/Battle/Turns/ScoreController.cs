namespace Fortress.Game;

/// <summary>Gives a side a star for every second card that it has killed.</summary>
public sealed class ScoreController(GameSceneData GameSceneData) : Component
{
    /// <summary>The stars of the player and of the opponent. "AddScore_PLY" and "AddScore_OPP" let one more appear.</summary>
    public required IReadOnlyList<Animator> ScoreCardAnimator_PLYAndOPP { get; init; }

    protected override void Update()
    {
        Count(GameSceneData.Player, Party.PLY);
        Count(GameSceneData.Opponent, Party.OPP);
    }

    void Count(BattleSide side, Party party)
    {
        int stars = Ending.Stars(side.NumberKilledCard);
        if (side.NumberKilledCard % 2 != 0 || stars <= side.Score)
            return;
        side.Score = stars;
        ScoreCardAnimator_PLYAndOPP[(int)party].Trigger($"AddScore_{party}");
    }
}
