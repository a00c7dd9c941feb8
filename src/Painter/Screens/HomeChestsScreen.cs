/*
 * Draws the home screen with its four chest slots in three situations: one chest running, none
 * running, and all slots empty. Each method starts with WithoutChests from HomeScreen, fills the
 * slots through Slot and the helper for each state, and ends with the menu. ChestPageScreen uses
 * Draw and Resting as the picture behind its page.
 */
namespace Fortress.Painter.Screens;

/// <summary>The home screen with a locked chest, one that is opening, one that is ready and an empty place.</summary>
public static class HomeChestsScreen
{
    /// <summary>Draws the whole picture.</summary>
    public static void Draw(SKCanvas canvas)
    {
        // Paints sky, ground and all the upper parts, so it must come before the slots.
        canvas.WithoutChests();
        canvas.Locked(Slot(0), Rarity.Scarce, "12 ساعت", 3);
        canvas.Opened(Slot(2), Rarity.Normal);
        canvas.ChestSlot(Slot(3), SlotState.Empty);
        // Drawn after the other slots, out of their order, because its time page rises above the
        // slot and must not be covered by a neighbour.
        canvas.Opening(Slot(1), Rarity.Epic);
        canvas.Menu(1);
    }

    /// <summary>No chest is opening.</summary>
    public static void Resting(SKCanvas canvas)
    {
        canvas.WithoutChests();
        canvas.Locked(Slot(0), Rarity.Scarce, "12 ساعت", 3);
        // The same epic chest as in Draw, but still locked, so that no time runs in this picture.
        canvas.Locked(Slot(1), Rarity.Epic, "6 ساعت", 3);
        canvas.Opened(Slot(2), Rarity.Normal);
        canvas.ChestSlot(Slot(3), SlotState.Empty);
        canvas.Menu(1);
    }

    /// <summary>A new player has no chest yet.</summary>
    public static void Empty(SKCanvas canvas)
    {
        canvas.WithoutChests();
        for (int i = 0; i < 4; i++)
            canvas.ChestSlot(Slot(i), SlotState.Empty);
        canvas.Menu(1);
    }

    /// <summary>
    /// Counts from the right: slots 0 to 3 start at 808, 546, 284 and 22, with gaps of 16.
    /// </summary>
    static SKRect Slot(int number) => Box(808 - number * 262, 1392, 246, 322);

    /// <summary>
    /// Everything is measured from the box. The dark strip keeps 12 from the sides and the bottom
    /// and carries the duration with the arena below it.
    /// </summary>
    static void Locked(this SKCanvas canvas, SKRect box, Rarity rarity, string duration, int arena)
    {
        canvas.ChestSlot(box, SlotState.Locked);
        canvas.Write("قفل شده", box.MidX - 20, box.Top + 34, Number(31) with { Colour = PaleText });
        canvas.FlatIcon("padlock", Box(box.MidX + 52, box.Top + 14, 30, 36), LightGold, 3);
        canvas.Chest(box.MidX, box.Top + 206, 156, rarity);
        canvas.Fill(Round(Box(box.Left + 12, box.Bottom - 104, box.Width - 24, 92), 18), Night9.Fade(.5f));
        canvas.Write(duration, box.MidX, box.Bottom - 78, Number(39, 3) with { Letters = AmountLetters });
        canvas.Write($"زمین بازی {arena}", box.MidX, box.Bottom - 34, Label(28, 2) with { Colour = PaleText });
    }

    /// <summary>
    /// The button follows the chest and may cover its lower part.
    /// </summary>
    static void Opened(this SKCanvas canvas, SKRect box, Rarity rarity)
    {
        canvas.ChestSlot(box, SlotState.Ready);
        canvas.Chest(box.MidX, box.Top + 206, 196, rarity, ready: true);
        canvas.Button(Box(box.Left + 14, box.Bottom - 102, box.Width - 28, 90), Tone.Green, "باز کن", 50);
    }

    /// <summary>The small page with the time left stands above the chest and points at it.</summary>
    static void Opening(this SKCanvas canvas, SKRect box, Rarity rarity)
    {
        canvas.ChestSlot(box, SlotState.Running);
        // Smaller and higher than a locked chest, 132 instead of 156, which leaves room for the
        // label and the price button.
        canvas.Chest(box.MidX, box.Top + 190, 132, rarity);
        canvas.Write("همین حالا باز کن", box.MidX, box.Top + 211, Label(29, 3));
        canvas.PriceButton(Box(box.Left + 14, box.Bottom - 86, box.Width - 28, 76), Tone.Teal, "17", TreasureArt.Gem, 46, 9, 22);
        // The page has to be there before the time is written on it. It is placed 16 above the
        // slot, and the time stands 37 lower, just inside the slot's upper edge.
        canvas.TimePage(box.MidX, box.Top - 16);
        canvas.Duration(box.MidX, box.Top + 21, 37, White, 2.5f, "2", "ساعت", "47", "دقیقه");
    }
}
