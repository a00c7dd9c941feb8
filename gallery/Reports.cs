/*
 * Fills the page of past battles with made-up reports. Build makes the page, and once it has
 * started, fills the chosen half with count reports and shows it. One turns a number into a report
 * by going round the four battles and varying cups and cards, so any count works, and 0 gives an
 * empty list.
 */
namespace Fortress.Gallery;

/// <summary>The battles of the past.</summary>
/// <param name="half">0 are the player's attacks, 1 the attacks on the player's fortress.</param>
public sealed class Reports(int half = 0, int count = 10) : Sample
{
    static readonly string[] Attackers = ["ZUS", "FRDG", "MGCN", "SAMR", "SRN", "ELG", "ECHD", "DR", "MUM", "PRGIRL", "WTDM", "DVL"];
    static readonly string[] Defenders = ["GRGN", "MNTR", "SNKG", "PXRL", "PIRT", "CYR", "PGSS", "GR", "CDSW", "SPX", "TRHS", "PNX"];

    static readonly (string Name, bool Ticket, BattleEnd End, int Player, int Opponent, int Cups, TimeSpan Age)[] Battles =
    [
        ("آریوبرزن", true, BattleEnd.Won, 6, 3, 30, new(0, 12, 41)),
        ("ماه‌پیشونی", false, BattleEnd.Lost, 4, 5, -18, new(3, 5, 0)),
        ("DarkFox", true, BattleEnd.Equal, 4, 4, 0, new(1, 2, 5, 0)),
        ("فرمانده‌ی بزرگ سپاه جاویدان البرز", false, BattleEnd.Won, 6, 5, 28, new(23, 10, 47, 0)),
    ];

    protected override void Build() => Open(() =>
    {
        var page = new ReportsPage();
        page.Add(new Starting(() =>
        {
            page.Fill(half, [.. Enumerable.Range(0, count).Select(One)]);
            page.Show(half);
        }));
        return page;
    });

    Report One(int number)
    {
        // Report 5 takes battle 1 again. The half decides which side gets the attackers' cards.
        var battle = Battles[number % Battles.Length];
        (string[] own, string[] other) = half == 0 ? (Attackers, Defenders) : (Defenders, Attackers);
        return new Report(
            new Army("شیر البرز", true, 540 - number * 12, battle.Player / 2, battle.Player, Deck(own, 0)),
            new Army(battle.Name, battle.Ticket, 512 + number * 9, battle.Opponent / 2, battle.Opponent, Deck(other, number * 2)), battle.End, battle.Cups, battle.Age);
    }

    /// <summary>
    /// Six cards from the given place on, going round at the end of the list. The number behind
    /// each stays within 1 to 18: place 0 gives 5, and place 3 gives 19 % 18 + 1 = 2.
    /// </summary>
    static string[] Deck(string[] codes, int from) =>
        [.. Enumerable.Range(from, 6).Select(place => $"{codes[place % codes.Length]}Card{(place * 5 + 4) % 18 + 1}")];
}
