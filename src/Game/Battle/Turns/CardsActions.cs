namespace Fortress.Game;

/// <summary>Does the damage that clips name at the moment of a blow.</summary>
public sealed class CardsActions(GameSceneData GameSceneData) : IAnswerEvents
{
    public Action? AnswerTo(string name)
    {
        if (Damage.Parse(name) is not Damage damage)
            return null;
        (BattleSide own, BattleSide others) = damage.Side == Party.PLY
            ? (GameSceneData.Player, GameSceneData.Opponent)
            : (GameSceneData.Opponent, GameSceneData.Player);
        return () => damage.Do(own.Cards, others.Cards);
    }
}
