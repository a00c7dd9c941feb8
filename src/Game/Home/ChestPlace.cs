/*
 * Draws one chest slot and switches it between its states. The constructor stacks a layer each for
 * locked, opening and opened over a shared box and chest, all hidden at first. Show then turns on
 * the layer that fits the chest's status and writes the texts. It keeps no status of its own
 * beyond what is visible, and ChestPlace_Init calls it when a status has changed.
 */
namespace Fortress.Game;

/// <summary>A place for a chest: empty, locked, with its lock opening, or ready to be opened.</summary>
public sealed class ChestPlace : SceneObject
{
    readonly Picture box;
    readonly Chest chest;
    readonly SceneObject locked;
    readonly SceneObject opening;
    readonly SceneObject opened;
    readonly Text arena;
    readonly Text duration;
    readonly Text price;

    public ChestPlace()
    {
        box = Add(new Picture("slots/empty"));
        // Has to precede the layers, which take this size, and Caption, which reckons its width
        // from it.
        Size = box.Size;
        chest = Add(new Chest(Rarity.Normal, 166) { At = (40, 72), Active = false });

        locked = Add(new SceneObject { Size = Size, Active = false });
        arena = locked.Add(Caption("", 16));
        locked.Add(Caption(Labels.Home.Locked, 216));
        locked.Add(new Picture("marks/padlock") { Size = (42, 42), Middle = (198, 280) });
        duration = locked.Add(new Text("", TextStyle.Number(32, 2.5f)) { At = (20, 260), Size = (152, 40) });

        opening = Add(new SceneObject { Size = Size, Active = false });
        opening.Add(Caption(Labels.Home.OpenNow, 16));
        price = opening.Add(new PriceButton("", "gem", 214, 68, 38) { At = (16, 244) }).Label;

        opened = Add(new SceneObject { Size = Size, Active = false });
        opened.Add(new TextButton(Labels.Home.Open, Tone.Green, 214, 80, 44) { At = (16, 232) });
    }

    /// <param name="unlockText">How long its lock takes to open.</param>
    public void Show(HomeChest place, string unlockText)
    {
        // A status other than these three, null included, leaves the layers off and shows the
        // empty slot.
        string? status = place.ChesStatus;
        (locked.Active, opening.Active, opened.Active) = (status == HomeChest.Lock, status == HomeChest.Opening, status == HomeChest.Opened);
        box.Texture = status switch
        {
            HomeChest.Lock => "slots/locked",
            HomeChest.Opening => "slots/running",
            HomeChest.Opened => "slots/ready",
            _ => "slots/empty",
        };
        // Read before Active is overwritten below. A chest that was visible already doesn't land
        // again when it goes from locked to opening.
        bool wasEmpty = !chest.Active;
        // Without a known kind no chest is drawn, though the layer of its status still shows.
        chest.Active = (locked.Active || opening.Active || opened.Active) && place.Kind is not null;
        chest.Rarity = place.Kind?.Rarity ?? Rarity.Normal;
        chest.IsReady = opened.Active;
        if (wasEmpty)
            chest.Land(1.6f, .3f);
        arena.Value = place.Arena is int number ? Labels.Arena(number) : "";
        duration.Value = unlockText;
        // Written whatever the status is, but seen only while the opening layer is on.
        price.Value = $"{place.DMRQ_OPChest}";
    }

    /// <summary>
    /// Leaves 16 free on both sides, hence the 32 taken from the width.
    /// </summary>
    Text Caption(string text, float y) => new(text, TextStyle.Label(27, 2)) { At = (16, y), Size = (Width - 32, 40) };
}
