/*
 * Builds the whole row once, in the constructor, from a report already turned to the player's
 * point of view. The battle's end chooses the ground, the word and the colours of the letters;
 * then both armies are laid out by the same method, mirrored by a flag, and the score goes on top
 * in the gap between them.
 */
namespace Fortress.Game;

/// <summary>A battle of the past: both armies as they stood on the board, the player's on the right, and the score between them.</summary>
sealed class ReportRow : SceneObject
{
    const float RowWidth = 1032, RowHeight = 436, CardStep = 147, CardRow = 136, FirstCard = 162;

    /// <summary>
    /// Loss also colours a draw and an end that isn't known.
    /// </summary>
    static readonly SKColor[] Gain = [0xFFF0FFD8, 0xFF8CFF6A], Loss = [0xFFFFE6DE, 0xFFFF8A70];

    public ReportRow(Report report)
    {
        Size = (RowWidth, RowHeight);
        (string look, string word, SKColor[] letters) = report.End switch
        {
            BattleEnd.Won => ("won", Labels.Home.Victory, Gain),
            BattleEnd.Lost => ("lost", Labels.Home.Defeat, Loss),
            BattleEnd.Equal => ("equal", Labels.Home.Draw, Loss),
            _ => ("equal", "", Loss),
        };
        Add(new Picture($"rows/{look}") { Size = Size });
        Add(new Text(word, TextStyle.Title(58, 5) with { Align = Align.Right, Letters = letters }) { At = (700, 8), Size = (306, 70) });
        // A draw or an unknown end shows no cups at all.
        if (report.End is BattleEnd.Won or BattleEnd.Lost)
            AddCups(report, letters);
        if (report.Age is not null)
            Add(new Chip(report.AgeText, 376, 56, Palette.SecondText, "clock")).At = (24, 16);

        AddArmy(report.Player, own: true);
        AddArmy(report.Opponent, own: false);
        AddScore(report);
    }

    /// <summary>Beaten cards tell who has won. Stars don't: both sides may have as many.</summary>
    void AddScore(Report report)
    {
        (Army own, Army other) = (report.Player, report.Opponent);
        (string sign, int left, int right) = own.Kills + other.Kills > 0
            ? ("tokens-small/skull", other.Kills, own.Kills)
            : ("stars/won-small", other.Score, own.Score);
        // Only a win has its own plate; a draw shares the one for defeat.
        string plate = report.End == BattleEnd.Won ? "won" : "lost";
        SceneObject score = Add(new Picture($"results/score-{plate}") { Size = (122, 112), Middle = (RowWidth / 2, 296) });
        TextStyle numbers = TextStyle.Number(46, 4) with { LeftToRight = true, Letters = Palette.TitleLetters };
        // The opponent's number comes first because that army stands on the left: 4 beaten by the
        // player and 6 by the opponent read "6 - 4".
        score.Add(new Text($"{left} - {right}", numbers) { Size = score.Size });
        score.Add(new Picture(sign) { Size = (58, 58), Middle = (61, -8) });
    }

    void AddCups(Report report, SKColor[] letters)
    {
        // Only the plus is added here; any other sign must come with the number.
        string sign = report.End == BattleEnd.Won ? "+" : "";
        Add(new Picture("tokens/cup") { Size = (60, 66), Middle = (600, 44) });
        TextStyle style = TextStyle.Number(46, 4) with { Align = Align.Right, LeftToRight = true, Letters = letters };
        Add(new Text($"{sign}{report.Cups}", style) { At = (430, 14), Size = (134, 60) });
    }

    void AddArmy(Army army, bool own)
    {
        // Both armies are 432 wide: the opponent's spans 24 to 456, the player's 576 to 1008,
        // which leaves 120 for the score.
        float left = own ? RowWidth - 24 - 2 * CardStep - 138 : 24, width = 2 * CardStep + 138;
        Add(new NamePlate(army.Name, army.HasTicket, width - 150, 36, own ? Align.Right : Align.Left) { At = (left + (own ? 150 : 0), 92) });
        Add(new Picture("tokens-small/cup") { Size = (34, 37), Middle = (own ? left + 118 : left + width - 18, 120) });
        Add(new Text($"{army.Cups}", TextStyle.Number(32, 3) with { Align = Align.Right }) { At = (own ? left : left + width - 136, 96), Size = (96, 48) });
        for (int place = 0; place < army.Cards.Count; place++)
        {
            // Places run from right to left, three to a row: place 0 is at left + 294, place 2 at
            // left, and place 3 begins the second row. An id without a card leaves a gap.
            if (Cards.Find(army.Cards[place]) is Card card)
                Add(new SmallCard(card, card.LevelOf(army.Cards[place])) { At = (left + (2 - place % 3) * CardStep, FirstCard + place / 3 * CardRow) });
        }
    }
}
