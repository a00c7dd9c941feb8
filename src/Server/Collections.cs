using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>The player's cards: which of them stand in the decks, and how they grow.</summary>
static class Collections
{
    const string Done = "Successfully";

    /// <summary>Who asks has shown only the player's id, and must not learn the session by that.</summary>
    public static void Greet(Call call)
    {
        Prices.TellPlayer(call);
        call.Tell("userdata", Records.Player(call.Player, null, null, call.Now));
    }

    public static void ShowCards(Call call)
    {
        Prices.TellCards(call);
        call.Tell("cardlist", Records.CardList(call.Player));
        call.Tell("cardBDlist", Records.DeckOf(call.Player, Deck.BD));
        call.Tell("cardFDlist", Records.DeckOf(call.Player, Deck.FD));
    }

    public static void ShowCollection(Call call)
    {
        call.Tell("CoversCardList", Records.Places(Decorations.CardCovers(call.Player), "CardCover_"));
        call.Tell("FlagsList", Records.Places(Decorations.Flags(call.Player), "Flag_"));
        call.Tell("FlagStickersList", Records.Places(Decorations.FlagStickers(call.Player), "FlagStiker_"));
        call.Tell("BadgesList", Records.Badges(call.Player, call.Now));
    }

    /// <summary>Puts a card into a place of its deck. One that stands there already changes places with the other.</summary>
    public static string? Place(Call call, Deck deck)
    {
        string[] places = call.Player.DeckOf(deck);
        int to = Array.IndexOf([.. places.Select((_, slot) => "Card" + deck.Place(slot))], call.Text($"CardPlace{deck}"));
        if (Owned(call, $"CardName{deck}") is not (Card card, _) || card.Deck != deck || to < 0)
            return "names no card of the player, or no place";
        int from = Array.IndexOf(places, card.BaseId);
        if (from >= 0 && places[to] == "")
            return "would only leave another place empty";
        if (from >= 0)
            places[from] = places[to];
        places[to] = card.BaseId;
        call.AnswerStatus("Successfully_CardSwitching", Done);
        return null;
    }

    public static string? Upgrade(Call call) => Upgrade(call, withGems: false);

    /// <summary>Gems pay what the coins don't.</summary>
    public static string? UpgradeWithGems(Call call) => Upgrade(call, withGems: true);

    static string? Upgrade(Call call, bool withGems)
    {
        Player player = call.Player;
        if (Owned(call, "UPGDCard") is not (Card card, OwnedCard owned) || owned.Level == Levels.Highest)
            return "names no card that could grow";
        if (Prices.IsOutdated(call, card.Code))
            return "is for a level that the card has reached on another machine";
        int level = owned.Level + 1, copies = Levels.Copies(card.Rarity, level);
        if (owned.Copies < copies)
            return $"takes {copies} copies, the player has {owned.Copies}";
        if (Prices.Pay(call, Levels.Coins(level), withGems) is string refusal)
            return refusal;
        Prices.Outdate(call, card.Code);
        owned.Copies -= copies;
        owned.Level = level;
        player.Gain(Levels.Experience(level));
        call.AnswerStatus("Successfully_CardUpgraded", Done);
        return null;
    }

    /// <summary>Super cards become the copies that a card still lacks for its next level.</summary>
    public static string? AddSuperCards(Call call)
    {
        Player player = call.Player;
        if (Cards.Find(call.Text("CardName").Replace("Amount", "")) is not { } card || card.AmountKey != call.Text("CardName")
            || player.Cards.GetValueOrDefault(card.Code) is not { } owned || owned.Level == Levels.Highest)
            return "names no card that could take any";
        if (Tables.Upgrade.Of(card.Rarity).SuperCards != call.Text("CardType") + "s")
            return "is for a card of another rarity";
        int added = Math.Min(player.SuperCards[card.Rarity], Levels.Copies(card.Rarity, owned.Level + 1) - owned.Copies);
        if (added < 1)
            return "would add nothing";
        player.SuperCards[card.Rarity] -= added;
        owned.Copies += added;
        call.AnswerStatus("Successfully_AddSuperCards", Done);
        return null;
    }

    /// <summary>The card that a key names by its base id, if the player has it.</summary>
    static (Card, OwnedCard)? Owned(Call call, string key) =>
        Cards.Find(call.Text(key)) is { } card && card.BaseId == call.Text(key) && call.Player.Cards.GetValueOrDefault(card.Code) is { } owned
            ? (card, owned)
            : null;
}
