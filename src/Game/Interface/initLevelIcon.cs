namespace Fortress.Game;

/// <summary>The player's level, and how far the next one is.</summary>
public sealed class initLevelIcon : Component
{
    /// <summary>A server may know levels above the highest of the game's own table, up to here.</summary>
    const int LastLevel = 60;

    public required MainData MainData { get; init; }
    public required LevelStar levelicon { get; init; }
    public required PaintedBar LevelBar { get; init; }

    /// <summary>Tells the loading page of the scene that it can be seen.</summary>
    public required Action Drawn { get; init; }

    (int, float, float)? drawn;

    protected override void Update()
    {
        var now = (MainData.level, MainData.levelRate, MainData.levelRateEnd);
        if (!MainData.DataReceived || now == drawn)
            return;
        drawn = now;
        InitLevelIcon();
        Drawn();
    }

    void InitLevelIcon()
    {
        bool isHighest = MainData.levelRateEnd == 0;
        MainData.textamountlevel = $"{MainData.levelRateEnd}/{MainData.levelRate}";
        LevelBar.RunTo(isHighest ? 1 : Math.Clamp(MainData.levelRate / MainData.levelRateEnd, 0, 1));
        LevelBar.Label.Value = isHighest ? Labels.Cards.Highest : MainData.textamountlevel;
        if (MainData.level is > 0 and <= LastLevel)
            levelicon.Number.Value = $"{MainData.level}";
    }
}
