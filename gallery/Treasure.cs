/*
 * Shows an OpeningChest for each Rarity below two RatingStars, then opens a Question. The chests
 * and the larger stars are set going by the components Key and Luck, which act on the object they
 * were added to when they are started.
 */
namespace Fortress.Gallery;

/// <summary>Open chests, stars of results, and a pop-up above them.</summary>
public sealed class Treasure : Sample
{
    protected override void Build()
    {
        Add(new Picture("grounds/won"));
        // Even rarities go left, odd ones right, and each pair takes a row: 3 lands at x 40 + 520
        // = 560 and y 700 + 500 = 1200.
        foreach (Rarity rarity in Enum.GetValues<Rarity>())
        {
            (float x, float y) = (40 + (int)rarity % 2 * 520, 700 + (int)rarity / 2 * 500);
            Add(new OpeningChest(rarity, 460) { At = (x, y) }).Add(new Key());
        }
        Add(new RatingStars(92) { At = (234, 160) }).Add(new Luck());
        Add(new RatingStars(25, earned: 1) { At = (40, 60) });

        Open(() => new Question());
    }

    sealed class Question() : PopUp("سکه کافی نداری!", 860, 460)
    {
        protected override void Build()
        {
            Panel.Add(new Text("بقیه‌اش رو با الماس می‌دی؟", TextStyle.Running(36)) { At = (430, 170) });
            Panel.Add(new PriceButton("25", "gem", 360, 110, 56) { At = (450, 290) });
            Panel.Add(new TextButton("لغو", Tone.Red, 360, 110, 56) { At = (50, 290), Clicked = Close });
        }
    }

    sealed class Key : Component
    {
        /// <summary>
        /// The cast ties Key to an OpeningChest; added to anything else it would throw.
        /// </summary>
        protected override void Started() => ((OpeningChest)Object).Open();
    }

    sealed class Luck : Component
    {
        protected override void Started() => ((RatingStars)Object).Earn(2);
    }
}
