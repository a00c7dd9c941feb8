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
