namespace Fortress.Bench;

/// <summary>One thing to measure: a scene at rest, or the busiest moment of one.</summary>
sealed record Moment(string Name, string Scene)
{
    /// <summary>Brings the scene to the moment that is measured.</summary>
    public Action<Stage> Begin { get; init; } = _ => { };

    /// <summary>Every scene at rest, then the busy moments.</summary>
    public static IEnumerable<Moment> All(Stage stage) => stage.Scenes.Keys.Select(scene => new Moment(scene, scene)).Concat(Strains.All);
}
