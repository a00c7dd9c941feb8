using System.Text.Json;

namespace Fortress.Painter.Data;

/// <summary>What cards and their rarities are painted with.</summary>
public static class CardLooks
{
    static readonly JsonElement Emblems = Folder.OwnTable("card-icons.json").GetProperty("cards");

    static readonly SKColor[][] Metals = [Steel, VioletMetal, RubyMetal, GoldMetal];
    static readonly SKColor[] Enamels = Hex("#22324C", "#2F1064", "#560A28", "#0B4A58");

    extension(Card card)
    {
        public Emblem Emblem => Emblem.Read(Emblems.GetProperty(card.Code));

        public bool Attacks => card.Deck == Deck.BD;
    }

    extension(Rarity rarity)
    {
        /// <summary>From the commonest to the rarest.</summary>
        public static Rarity[] All => Enum.GetValues<Rarity>();

        /// <summary>As the names of pictures write it.</summary>
        public string FileName => $"{rarity}".ToLowerInvariant();

        public SKColor[] Metal => Metals[(int)rarity];

        public SKColor Enamel => Enamels[(int)rarity];

        public SKColor Colour => Palette.Of(rarity);

        /// <summary>How many stones say it without colour.</summary>
        public int Stones => (int)rarity + 1;
    }
}
