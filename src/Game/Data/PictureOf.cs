namespace Fortress.Game;

/// <summary>Which picture shows a thing that the server names.</summary>
public static class PictureOf
{
    /// <summary>So many faces are painted for each avatar, the avatar itself among them.</summary>
    const int FacesOfKind = 6;

    const string Stickers = "flag-stickers", Covers = "card-covers";

    /// <summary>The one for a rarity out of a folder that has one for each.</summary>
    public static string Rarity(string folder, Rarity rarity) => $"{folder}/{NameOf(rarity)}";

    /// <summary>What pictures call a rarity.</summary>
    public static string NameOf(Rarity rarity) => rarity.ToString().ToLowerInvariant();

    /// <summary>A chest by its kind ("EpicChest") or by what a chest place holds ("EpicChestCup12").</summary>
    public static string Chest(string? chest) => ChestName.Read(chest) is ChestName name ? Rarity("chests", name.Kind.Rarity) : "chests/unknown";

    /// <summary>Coins, gems, super cards or a chest from the road through the arenas.</summary>
    public static string Reward(ArenaReward reward) => reward.Kind switch
    {
        "chest" => Chest(reward.What),
        "superCards" => Rarity("super-cards-small", Tables.Upgrade.OfSuperCards(reward.What)!.Rarity),
        _ => $"rewards/{reward.What}s",
    };

    /// <summary>The same from the road of the season, which also has flags and stickers.</summary>
    public static string Reward(SeasonReward reward) => reward.Type switch
    {
        "Coin_RW" => "rewards/coins",
        "Gem_RW" => "rewards/gems",
        _ when reward.SuperCards is RarityRules kind => Rarity("super-cards-small", kind.Rarity),
        "Flag" => Painted("flags-small", reward.Name),
        "FlagSticker" => FlagSticker(reward.Name),
        _ => Chest(reward.Type),
    };

    /// <summary>An arena as it lies behind the home screen.</summary>
    public static string Arena(int number) => $"arenas/{number:00}";

    /// <summary>The ground on which battles of an arena are fought.</summary>
    public static string Battlefield(int arena) => $"arenas-battle/{arena:00}";

    /// <summary>The medal that stands for an arena.</summary>
    public static string Medal(int arena) => $"arenas-medal/{arena:00}";

    public static string Avatar(string? name) => Painted("avatars", name);

    /// <summary>The same for a row in a list.</summary>
    public static string SmallAvatar(string? name) => Painted("avatars-small", name);

    /// <summary>As whom another player is shown: the avatar, or somebody of the same kind, always the same one for a name.</summary>
    public static string? Kin(string? avatar, string? name)
    {
        int kin = (name ?? "").Aggregate(7, (sum, letter) => (sum * 31 + letter) % 9973) % FacesOfKind;
        return kin == 0 ? avatar : $"{avatar}-{kin}";
    }

    /// <summary>The back of a card. Defence cards have a shape of their own.</summary>
    public static string CardCover(string? name, Deck deck = Deck.BD) => Painted(deck == Deck.BD ? Covers : Covers + "-defence", name);

    public static string FlagSticker(string? name) => Painted(Stickers, name);

    /// <summary>A flag as the home screen shows it.</summary>
    public static string FlagStrip(string? flag) => Painted("flag-strips", flag);

    /// <summary>A flag, a sticker or a card cover. One that only a newer game knows shows a closed box.</summary>
    public static string Decoration(string? name) => Painted(
        name switch
        {
            _ when name?.EndsWith("_FlagSticker") is true => Stickers,
            _ when name?.EndsWith("_CoverCard") is true => Covers,
            _ => "flags",
        },
        name);

    /// <summary>What is in the middle of a badge, by its own name ("AllKilledCards_Badg").</summary>
    public static string BadgeEmblem(string? badge) => Painted("badges", badge);

    /// <summary>The ring around it. A badge that is not earned yet already shows the first one.</summary>
    public static string BadgeRing(int step) => $"badge-rings/{Math.Max(1, step)}";

    static string Painted(string folder, string? name) =>
        PictureFile.Find($"{folder}/{name}") is null ? $"{folder}/unknown" : $"{folder}/{name}";
}
