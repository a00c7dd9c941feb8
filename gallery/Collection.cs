namespace Fortress.Gallery;

/// <summary>The card room of somebody who has collected more than cards.</summary>
/// <param name="part">Of the room, counted from 0.</param>
/// <param name="owned">The player has so many flags, stickers and card covers.</param>
public abstract class InCollection(int part, int owned = 3) : InCardRoom
{
    protected override void Build()
    {
        base.Build();
        Decorations all = Tables.Badges.Decorations;
        Server_Card_Scenes.FlagClass = Owned<Flag_Class>(all.Flags, "Flag_");
        Server_Card_Scenes.FlagStickerClass = Owned<Flag_Sticker_Class>(all.FlagStickers, "FlagStiker_");
        Server_Card_Scenes.CoverCardClass = Owned<CoverCard_Class>(all.CardCovers, "CardCover_");
        Server_Card_Scenes.UserClass_CardScenes = Players.Rich;
        Server_Card_Scenes.BadgsClass = Earned.Badges(1);
    }

    protected override void Open()
    {
        Room.Tabs.Choose(part);
        Add(new Playing(TellOnceSeen()));
    }

    /// <summary>Opens what lies above that part.</summary>
    protected virtual void Tell()
    {
    }

    IEnumerable<Wait> TellOnceSeen()
    {
        yield return Wait.Until(() => Room.Find(nameof(RoomPart)) is { Opacity: 1 });
        Tell();
    }

    T Owned<T>(IEnumerable<Decoration> all, string place) where T : DecorationList, new()
    {
        var list = new T();
        foreach ((int number, Decoration one) in all.Take(owned).Index())
            list.Set($"{place}{number + 1}", one.Name);
        return list;
    }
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
    protected override void Open()
    {
        Server_Card_Scenes.BadgsClass = Earned.Badges(earned);
        base.Open();
        ((BadgeWall)Room.Find(nameof(BadgeWall))!).ScrollTo(position);
    }
}

/// <param name="tier">The one that it has reached.</param>
public sealed class BadgeTold(string badge = "AllKilledCards_Badg", int tier = 2, float count = 3140) : InCollection(5)
{
    protected override void Open()
    {
        Badgs_Class record = Server_Card_Scenes.BadgsClass!;
        record.Set(badge, Tables.Badges.Tiers.First(one => one.Value == (badge, tier)).Key);
        record.Set(badge.Replace("_Badg", "_Number"), count);
        base.Open();
    }

    protected override void Tell() => Room.Choices.ChooseBadge(badge);
}

/// <param name="part">1 card covers, 3 flags, 4 stickers.</param>
/// <param name="owned">The player has so many of them.</param>
public sealed class OwnDecorations(int part = 3, int owned = 3) : InCollection(part, owned);

/// <param name="name">One that only a newer game knows shows a closed box.</param>
/// <param name="waits">Whether the server is being asked to keep it.</param>
public sealed class DecorationTold(string name = "SwordsManCard_Flag", bool waits = false) : InCollection(name.EndsWith("_Flag") ? 3 : name.EndsWith("_CoverCard") ? 1 : 4)
{
    protected override void Tell() => Open(() => new DecorationPage(name) { Use = () => { }, Save = () => { }, IsBusy = () => waits });
}

/// <param name="chosen">A flag, a sticker or the tier of a badge.</param>
/// <param name="place">Where a badge is put after a second, 1 to 3; -1 for somebody who wears none.</param>
/// <param name="waits">Whether the server is being asked to keep it.</param>
public sealed class Customise : Sample
{
    readonly string chosen;
    readonly int place;
    readonly bool waits;

    public Customise(string chosen = "AllKilledCards_Badg3", int place = 0, bool waits = false) =>
        (this.chosen, this.place, this.waits, Moment) = (chosen, place, waits, place > 0 ? 2.4f : 1.2f);

    protected override void Build()
    {
        UserClass player = Players.Rich;
        (player.Badg1, player.Badg2) = place < 0 ? (null, null) : ("AllWinnedGames_Badg3", "AllSuccessfulDefense_Badg4");
        Open(() =>
        {
            var page = new CustomisePage(player, chosen) { Save = _ => { }, IsBusy = () => waits };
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
