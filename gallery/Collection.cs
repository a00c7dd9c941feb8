namespace Fortress.Gallery;

/// <summary>A part of the card room besides the cards.</summary>
public abstract class InCollection(int part) : Sample
{
    protected override void Build()
    {
        Collections.Fill(World.Assets);
        (Server.DSJson1, Server.PassedTutorial) = (Players.Rich, true);
        Add(new Picture("grounds/cards"));
        SceneObject content = Add(new SceneObject { Size = (Stage.CanvasWidth, Stage.CanvasHeight) });
        TopBar header = Add(new TopBar());
        Add(new ResourcesValueManager_CardScenes { CardPageData = World.Assets.CardPageData, Header = header });
        (header.Level.Number.Value, header.Experience.Label.Value) = ("14", "1400/248");
        header.Experience.Show(.18f);
        Add(new RoomTabs(_ => { }) { Y = 130 }).Chosen = part;
        Add(new Menu(0, Add(new ScenesLoadController())));
        Fill(content);
    }

    protected abstract void Fill(SceneObject content);
}

/// <summary>Badges that somebody might have earned.</summary>
static class Earned
{
    /// <param name="much">0 nothing, 1 something, 2 everything.</param>
    public static Badgs_Class Badges(int much)
    {
        var record = new Badgs_Class();
        foreach (var tiers in Tables.Badges.Tiers.GroupBy(tier => tier.Value.Badge))
        {
            int last = tiers.Count() - 1, number = tiers.Key.Sum(letter => letter) / 3;
            int step = much switch { 0 => 0, 2 => last, _ => number % (last + 1) };
            record.Set(tiers.Key, tiers.First(tier => tier.Value.Step == step).Key);
        }
        return record;
    }
}

/// <param name="earned">0 nothing, 1 some, 2 all.</param>
public sealed class Badges(int earned = 1, int position = 0) : InCollection(5)
{
    protected override void Fill(SceneObject content)
    {
        var wall = content.Add(new BadgeWall(Earned.Badges(earned), _ => { }) { At = (0, 256), Size = (Stage.CanvasWidth, 1488) });
        content.Add(new Starting(() => wall.ScrollTo(position)));
    }
}

/// <param name="tier">The one that it has reached.</param>
public sealed class BadgeTold(string badge = "AllKilledCards_Badg", int tier = 2, float count = 3140) : InCollection(5)
{
    protected override void Fill(SceneObject content)
    {
        Badgs_Class record = Earned.Badges(1);
        record.Set(badge, Tables.Badges.Tiers.First(one => one.Value == (badge, tier)).Key);
        record.Set(badge.Replace("_Badg", "_Number"), count);
        content.Add(new BadgeWall(record, _ => { }) { At = (0, 256), Size = (Stage.CanvasWidth, 1488) });
        Open(() => new BadgePage(badge, record) { Use = () => { } });
    }
}

/// <param name="kind">Flags, Stickers or Covers.</param>
public sealed class OwnDecorations(string kind = "Flags") : InCollection(kind == "Flags" ? 3 : kind == "Stickers" ? 4 : 1)
{
    protected override void Fill(SceneObject content)
    {
        Decorations all = Tables.Badges.Decorations;
        (IEnumerable<Decoration> owned, string? current, string icon) = kind switch
        {
            "Flags" => (all.Flags, Players.Rich.Flag, "flags"),
            "Stickers" => (all.FlagStickers, Players.Rich.FlagStiker, "flagSticker"),
            _ => (all.CardCovers, Players.Rich.CardCover, "cardCover"),
        };
        content.Add(new DecorationWall([.. owned.Select(one => one.Name)], current, icon, _ => { }) { At = (0, 256), Size = (Stage.CanvasWidth, 1488) });
    }
}

/// <param name="name">One that only a newer game knows shows a closed box.</param>
public sealed class DecorationTold(string name = "SwordsManCard_Flag") : InCollection(name.EndsWith("_Flag") ? 3 : name.EndsWith("_CoverCard") ? 1 : 4)
{
    protected override void Fill(SceneObject content) => Open(() => new DecorationPage(name) { Use = () => { }, Save = () => { } });
}

/// <param name="chosen">A flag, a sticker or the tier of a badge.</param>
/// <param name="place">Where a badge is put after a second, 1 to 3.</param>
public sealed class Customise : Sample
{
    readonly string chosen;
    readonly int place;

    public Customise(string chosen = "AllKilledCards_Badg3", int place = 0) => (this.chosen, this.place, Moment) = (chosen, place, place > 0 ? 2.4f : 1.2f);

    protected override void Build()
    {
        UserClass player = Players.Rich;
        (player.Badg1, player.Badg2) = ("AllWinnedGames_Badg3", "AllSuccessfulDefense_Badg4");
        Open(() =>
        {
            var page = new CustomisePage(player, chosen);
            if (place > 0)
                page.Add(new Playing(Put(page)));
            return page;
        });
    }

    IEnumerable<Wait> Put(CustomisePage page)
    {
        yield return new Wait(1);
        page.Put(place - 1);
    }
}
