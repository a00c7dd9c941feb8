namespace Fortress.Gallery;

/// <summary>The best players of one arena, or of all.</summary>
/// <param name="all">1 shows the board of all arenas.</param>
/// <param name="own">The player's place; 0 is on no board.</param>
/// <param name="players">How many are on it.</param>
/// <param name="position">How far the list has been scrolled.</param>
public sealed class Leaderboard(int all = 0, int own = 47, int players = 100, int position = 0) : Sample
{
    static readonly string[] Names =
    [
        "آریوبرزن", "سایه‌باز", "Shadow", "ماه‌پیشونی", "فرمانده‌ی بزرگ سپاه جاویدان البرز", "رعدوبرق", "Nima_77", "گردباد", "تیرانداز", "شیردل",
        "TheLastKnightOfPersepolis", "پهلوان", "آرش کمانگیر", "DarkFox", "سیمرغ", "کاوه", "مه‌لقا", "Rostam",
    ];

    protected override void Build() => Open(() =>
    {
        var page = new LeaderboardPage((_, _) => { });
        page.Add(new Starting(() =>
        {
            for (int board = 0; board < 2; board++)
                page.Fill(board, Players(board));
            page.Show(all);
            page.ScrollTo(all, position);
        }));
        return page;
    });

    IEnumerable<Ranked> Players(int board)
    {
        for (int place = 1; place <= players; place++)
        {
            int cups = board == 0 ? 599 - place * 59 / 47 : 4990 - place * 37;
            yield return place == own
                ? new Ranked(place, "شیر البرز", cups, "Avatar2", HasTicket: true, IsPlayer: true)
                : new Ranked(place, Names[(place - 1) % Names.Length], cups, $"Avatar{1 + place * 7 % 3}", place % 4 is 1 or 2, IsPlayer: false);
        }
    }
}
