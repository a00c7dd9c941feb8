namespace Fortress.Game;

/// <summary>What the home screen shows: the player, the chest places, and what the last battle and the last chest brought.</summary>
public sealed class MainData : PlayerValues
{
    /// <summary>Stands for a new cup count of 0, since 0 means that no count waits.</summary>
    public const int NoCupsLeft = 999999;

    public MainData(Purse purse) => Source = Purse = purse;

    /// <summary>Holds coin, gem and level; whoever pays or gives does it there.</summary>
    public Purse Purse { get; }

    /// <summary>The player's record has been taken over.</summary>
    public bool DataReceived;

    /// <summary>The text of the level bar, the target first.</summary>
    public string? textamountlevel { get => Text(); set => Put(value); }

    /// <summary>Chest1 to Chest4.</summary>
    public readonly HomeChest[] Chests = [new(), new(), new(), new()];

    /// <summary>Coins of the last battle that still have to fly into the purse. They are in it, but home doesn't count them yet.</summary>
    public int CoinRW;
    /// <summary>The same for gems that the player is just being shown.</summary>
    public int GemRW;
    /// <summary>The cup count that the last battle brought; 0 if none waits.</summary>
    public int new_Cup;

    /// <summary>Coins of the chest opened last. Its cards are CardName1 to CardName3, with CardAmu1 to CardAmu3 copies.</summary>
    public int CoinAmu { get => Int(); set => Put(value); }

    /// <summary>Id and copies of each card as the card grid showed them last, by card index.</summary>
    public readonly string?[] SVNMLV = new string?[Cards.All.Length];
    public readonly float[] SVCdAmo = new float[Cards.All.Length];

    /// <summary>Where the player's cups lead; nowhere if the game has no arena for so many.</summary>
    public Arena? Arena => Tables.Arenas.Find(cup);

    /// <summary>Takes over the player's record.</summary>
    public void savedData(UserClass player)
    {
        Purse.Hear(player);
        CopyFrom(player);
        savedChests(player);
        textamountlevel = $"{levelRateEnd}/{levelRate}";
        DataReceived = true;
    }

    /// <summary>Takes over which chests there are. Their times come by themselves.</summary>
    public void savedChests(UserClass player)
    {
        for (int slot = 1; slot <= Chests.Length; slot++)
        {
            Chests[slot - 1].Ches = player.Text($"Ches{slot}");
            Chests[slot - 1].ChesStatus = player.Text($"ChesStatus{slot}");
        }
    }

    /// <summary>Takes over what the shop is told of the player. All else is known at home.</summary>
    public void savedShopData(UserClass player)
    {
        Purse.Hear(player);
        (userName, Avatar, email, cup) = (player.userName, player.Avatar, player.email, player.cup);
        DataReceived = true;
    }

    /// <summary>How long the lock of the chest in a place takes to open. The very first chest opens sooner than others of its kind.</summary>
    public string UnlockText(int place) =>
        OpenedChestsNumber == 0 && place == Tables.Chests.FirstChest.Slot - 1 && Chests[place].Kind?.Rarity == Rarity.Normal
            ? Tables.Chests.FirstChest.UnlockText
            : Chests[place].Kind?.UnlockText ?? "";

    /// <summary>Puts a chest won in battle into the first empty place, if there is one.</summary>
    public void PlaceChest(string chest)
    {
        if (chest is "NotValidChest" or "Fullchest" || Chests.FirstOrDefault(place => place.Ches is null) is not { } place)
            return;
        place.Ches = chest;
        place.ChesStatus = HomeChest.Lock;
        place.IsNew = true;
    }

    /// <summary>Makes room for what the next chest holds.</summary>
    public void ForgetChest()
    {
        CoinAmu = 0;
        for (int slot = 1; slot <= 3; slot++)
        {
            Set($"CardName{slot}", null);
            Set($"CardAmu{slot}", 0);
        }
    }

    /// <summary>Lets the cups of the last battle count. True if they changed; what doesn't fit goes on waiting.</summary>
    public bool TakeNewCup()
    {
        bool lostAll = new_Cup == NoCupsLeft;
        if (lostAll ? cup > 39 : new_Cup < 1)
            return false;
        cup = lostAll ? 0 : new_Cup;
        new_Cup = 0;
        return true;
    }

    protected internal override IEnumerable<Field> Families() =>
    [
        .. from slot in Enumerable.Range(1, 3)
           from field in new[] { Field.Text($"CardName{slot}"), Field.Int($"CardAmu{slot}") }
           select field,
        .. Tables.Chests.Kinds.Select(chest => Field.Text($"{chest.Kind}_Text", chest.NameFa)),
        .. Tables.Arenas.Arenas.Select(arena => Field.Text($"ChestCup{arena.Number}_Text", arena.NameFa)),
        Field.Text("HelpText_1", "کارت‌های قلعه‌ات رو هم ارتقاء بده؛<br>وقتی نیستی، اون‌ها از جام‌هات دفاع می‌کنن."),
        Field.Text("HelpText_2", "کارتی که حمله کرده، صبر می‌کنه<br>تا نوبت بقیه‌ی کارت‌هات هم برسه."),
        Field.Text("HelpText_3", "قبل از رفتن، قفل یه صندوقچه رو باز کن؛<br>موقع استراحتت آماده می‌شه."),
    ];
}
