namespace Fortress.Painter.Art;

/// <summary>What the pages after a won and a lost battle share.</summary>
public static class ResultArt
{
    /// <summary>The box between the players in which the beaten cards are counted.</summary>
    public static void ScorePlate(this SKCanvas canvas, SKRect box, bool won)
    {
        SKPath plate = canvas.Plate(box, 44, won ? Down("#F7654B", "#8F1430") : Down("#5A78D8", "#1C2C78"), 52);
        canvas.Metal(plate, GoldMetal, 6, 2);
    }

    /// <summary>The hall of a won battle, with light where the chest stands.</summary>
    public static void VictoryHall(this SKCanvas canvas)
    {
        canvas.Hall(540, 760, "#FFB23A", "#E0562F", "#7A1E62", "#1C1250");
        canvas.Haze(540, 1010, 520, Gold, .6f);
    }

    /// <summary>The hall of a lost one: a cold beam and smoke.</summary>
    public static void DefeatHall(this SKCanvas canvas)
    {
        canvas.Hall(540, 860, "#5F7AD0", "#3A4A9C", "#222B6E", "#11143C");
        canvas.Beam(540, 1300, -40, 900, 240, Hex("#9BB8FF"), .28f);
        var random = new Random(8);
        for (int i = 0; i < 11; i++)
        {
            (float x, float y) = (random.NextSingle() * 1080, 1120 + random.NextSingle() * 260);
            float size = 120 + 130 * random.NextSingle();
            canvas.Fill(Oval(x, y, size, size * .4f), Hex("#0B1034").Fade(.4f), 34);
        }
    }
}
