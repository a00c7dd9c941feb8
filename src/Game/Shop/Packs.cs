namespace Fortress.Game;

/// <summary>A chest that opens as soon as it is bought.</summary>
public sealed class ChestStand : Stand
{
    const float ChestWidth = 262;

    /// <param name="arena">Where the player fights; what the chest holds depends on it.</param>
    public ChestStand(ShopChest chest, int arena) : base($"chest-{chest.Look}", 288)
    {
        Name = chest.Name;
        Chest = Goods.Add(new Chest(Rarity.Normal, ChestWidth) { Look = chest.Look });
        Chest.At = ((Width - ChestWidth) / 2, Band - 14 - Chest.Height);
        AddName(chest.NameFa, Band);
        Add(new Text(Labels.Arena(arena), TextStyle.Label(34)) { At = (20, 350), Size = (Width - 40, 48) });
        AddPrice(chest.Gems, "gem");
    }

    /// <summary>Leaps out of the stand when it has been bought.</summary>
    public Chest Chest { get; }

    // The page that a tap opens lies on the largest of all panels, which takes longer than the rest of it.
    protected override void Prepare(Textures textures) => _ = textures["panels/window"];
}

/// <summary>Coins for gems.</summary>
public sealed class CoinStand : Stand
{
    public CoinStand(CoinPack pack) : base("coins", 262)
    {
        Name = pack.Name;
        AddPicture($"goods/{pack.Name}", 238);
        AddName(pack.TitleFa, 8);
        AddAmount(pack.Coins, "coin");
        AddPrice(pack.Gems, "gem");
    }
}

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

/// <summary>Super cards as a gift, a few times a day; twice as many the first time.</summary>
public sealed class SuperCardStand : Button
{
    /// <param name="left">How often it can still be taken today.</param>
    public SuperCardStand(SuperCardPack pack, int left, bool isFirst)
    {
        Picture ground = Add(new Picture($"shop/cards-{PictureOf.NameOf(pack.Rarity)}"));
        Size = ground.Size;
        Picture cards = Add(new Picture($"goods/{pack.Kind}") { Size = (300, 225), At = (214, 14) });
        Add(new Text(pack.TitleFa, TextStyle.Number(36, 3)) { At = (16, 14), Size = (220, 54) });
        Add(new Text($"×{pack.Amount}", TextStyle.Number(84, 6) with { Letters = Palette.AmountLetters, LeftToRight = true }) { At = (16, 68), Size = (220, 92) });
        SceneObject stock = Add(new Picture("pills/dark") { At = (36, 166), Size = (180, 50) });
        stock.Add(new Text($"{pack.DayStock}/{left}", TextStyle.Number(34, 2)) { At = (14, 0), Size = (94, 48) });
        stock.Add(new Picture("icons-flat/calendar") { Size = (30, 30), Middle = (142, 25), Tint = Palette.Turquoise });
        // Where none is left, a tap says so.
        TextButton take = Add(new TextButton(left > 0 ? Tables.Shop.GrantedItems.ButtonText : Labels.Shop.Tomorrow, Tone.Green, 475, 84, 52) { At = (16, Height - 100), Enabled = left > 0 });
        take.Clicked = take.Refused = () => Clicked?.Invoke();
        if (left == 0)
            ground.Grey = cards.Grey = .8f;
        if (isFirst)
            Add(new FirstTime { Middle = (456, 60), Scale = .92f });
    }
}
