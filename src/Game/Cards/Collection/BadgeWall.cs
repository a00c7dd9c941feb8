namespace Fortress.Game;

/// <summary>All badges of the game in their alcoves, four in a row: first those for achievements, then one for each card.</summary>
public sealed class BadgeWall : ScrollView
{
    const float Step = 262, RowHeight = 306, HeadHeight = 118;

    readonly List<BadgeTile> fresh = [];

    /// <param name="record">The tier that each badge has reached.</param>
    /// <param name="isNew">Those that the player has not seen yet.</param>
    public BadgeWall(Badgs_Class record, Action<string> tapped, IReadOnlySet<string> isNew)
    {
        // The chosen third of the menu rises over the last row.
        Margin = 100;
        float y = AddPart(Tables.Badges.KindCaptions.Achievement, 20, record, tapped, Tables.Badges.All.Where(badge => badge.Card is null));
        AddPart(Tables.Badges.KindCaptions.Skill, y + 24, record, tapped, Tables.Badges.All.Where(badge => badge.Card is not null));
        fresh.AddRange(Content.Children.OfType<BadgeTile>().Where(tile => isNew.Contains(tile.Name)));
        Add(new Greeting());
    }

    /// <summary>Called with a new badge once the player has seen it.</summary>
    public required Action<string> Seen { get; init; }

    float AddPart(string title, float y, Badgs_Class record, Action<string> tapped, IEnumerable<EarnedBadge> badges)
    {
        Content.Add(new Ribbon(title, Tone.Purple, 460, 80, 46) { Middle = (Stage.CanvasWidth / 2, y + 44) });
        int number = 0;
        foreach (EarnedBadge badge in badges)
        {
            BadgeTile tile = Content.Add(new BadgeTile(badge, record.Text(badge.Name)) { At = (808 - number % 4 * Step, y + HeadHeight + number / 4 * RowHeight) });
            tile.Clicked = () =>
            {
                tile.News.Active = false;
                tapped(badge.Name);
            };
            number++;
        }
        return y + HeadHeight + (number + 3) / 4 * RowHeight;
    }

    /// <summary>The player comes to the first new badge, and each one that comes into view is struck before their eyes.</summary>
    sealed class Greeting : Component
    {
        /// <summary>Until the wall can be seen.</summary>
        const float Before = .3f;

        protected override void SwitchedOn() => Run(Greet());

        IEnumerable<Wait> Greet()
        {
            var wall = (BadgeWall)Object;
            if (wall.fresh.Count > 0)
                wall.ScrollTo(wall.fresh[0], into: HeadHeight + 20);
            yield return Seconds(Before);
            while (wall.fresh.Count > 0)
            {
                yield return Wait.Until(() => wall.fresh.Exists(wall.Shows));
                foreach (BadgeTile tile in wall.fresh.FindAll(wall.Shows))
                {
                    wall.fresh.Remove(tile);
                    wall.Seen(tile.Name);
                    tile.Strike();
                }
            }
        }
    }

    bool Shows(BadgeTile tile) => tile.Y >= Position && tile.Y + tile.Height <= Position + Height - Margin;

    /// <summary>A badge in the light, or in the dark until it is earned.</summary>
    sealed class BadgeTile : Button
    {
        readonly Badge medal;

        public BadgeTile(EarnedBadge badge, string? tier)
        {
            int step = badge.StepOf(tier);
            bool earned = step > 0;
            Name = badge.Name;
            Size = (250, 290);
            Add(new Picture(earned ? "alcoves/lit" : "alcoves/dark"));
            medal = Add(new Badge(146, tier) { Middle = (125, 138), Opacity = earned ? 1 : .62f });
            // All badges for cards share their titles.
            string title = badge.Card is string card ? Cards.Find(card)!.NameFa : badge.Texts.Titles[step];
            Add(new Text(title, TextStyle.Label(32, 3) with { Colour = earned ? Palette.Text : Palette.SecondText }) { At = (12, 230), Size = (226, 52) });
            // The wall stays where it is.
            PressedScale = 1;
            Pressed = () => medal.ScaleTo(1.2f, .2f);
            Released = () => medal.ScaleTo(1, .2f);
            News = Add(new Picture("marks/news") { Size = (48, 48), Middle = (222, 28), Active = false });
        }

        /// <summary>The red dot of a badge that the player has not looked at yet.</summary>
        public Picture News { get; }

        public void Strike()
        {
            medal.Land();
            News.Active = true;
            News.Beat(1.3f);
            UISoundEffectController_CardScenes.BadgeEarned_Play = true;
        }
    }
}
