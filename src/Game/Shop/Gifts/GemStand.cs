namespace Fortress.Game;

/// <summary>Gems as a gift; twice as many the first time.</summary>
public sealed class GemStand : Stand
{
    /// <summary>The eye is led to the pack that holds the most.</summary>
    static GemPack Best { get; } = Tables.Shop.GemPacks.MaxBy(pack => pack.Gems)!;

    public GemStand(GemPack pack, bool isFirst) : base(pack == Best ? "gems-best" : "gems", 262)
    {
        Name = pack.Name;
        AddPicture($"goods/{pack.Name}", 238);
        if (pack == Best)
            Goods.Add(new Particles(Glints) { At = (60, 90), Size = (212, 150) });
        AddName(pack.TitleFa, 8, isFirst ? 100 : 0);
        AddAmount(pack.Gems, "gem");
        AddGift(Tables.Shop.GrantedItems.ButtonText);
        if (isFirst)
            Add(new FirstTime { Middle = (46, 50) });
    }

    static readonly Emitter Glints = new("lights/glint")
    {
        PerSecond = 3,
        Most = 6,
        Life = (.7f, 1.1f),
        Size = (40, 84),
        Spin = (-40, 40),
        Opacities = [0, 1, 0],
        Blend = SKBlendMode.Plus,
    };
}
