namespace Fortress.Game;

/// <summary>Super cards as a gift, a few times a day; twice as many the first time.</summary>
public sealed class SuperCardStand : Ware
{
    /// <param name="left">How often it can still be taken today.</param>
    public SuperCardStand(SuperCardPack pack, int left, bool isFirst)
    {
        Picture ground = Add(new Picture($"shop/cards-{PictureOf.NameOf(pack.Rarity)}"));
        Size = ground.Size;
        Name = pack.Item;
        Picture cards = Add(new Picture($"goods/{pack.Kind}") { Size = (300, 225), At = (214, 14) });
        Goods = cards;
        Add(new Text(pack.TitleFa, TextStyle.Number(36, 3)) { At = (16, 14), Size = (220, 54) });
        Add(new Text($"×{pack.Amount}", TextStyle.Number(84, 6) with { Letters = Palette.AmountLetters, LeftToRight = true }) { At = (16, 68), Size = (220, 92) });
        SceneObject stock = Add(new Picture("pills/dark") { At = (36, 166), Size = (180, 50) });
        stock.Add(new Text($"{pack.DayStock}/{left}", TextStyle.Number(34, 2)) { At = (14, 0), Size = (94, 48) });
        stock.Add(new Picture("icons-flat/calendar") { Size = (30, 30), Middle = (142, 25), Tint = Palette.Turquoise });
        // Where none is left, a tap says so.
        TextButton take = Add(new TextButton(left > 0 ? Tables.Shop.GrantedItems.ButtonText : Labels.Shop.Tomorrow, Tone.Green, 475, 84, 52) { At = (16, Height - 100), Enabled = left > 0 });
        take.Clicked = take.Refused = () => Clicked?.Invoke();
        if (left == 0)
            ground.Grey = cards.Grey = .8f;
        if (isFirst)
            Add(new FirstTime { Middle = (456, 60), Scale = .92f });
    }
}
