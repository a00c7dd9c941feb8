namespace Fortress.Tests.Engine;

public class TextTests
{
    const string Thousands = "\u00A0";

    /// <summary>The second text is what stands on the screen from left to right.</summary>
    [Theory]
    [InlineData("سلام", "مالس")]
    [InlineData("200.1", "۱.۲۰۰")]
    [InlineData("20/7", "۷/۲۰")]
    [InlineData("2024-12-5", "۵-۱۲-۲۰۲۴")]
    [InlineData("2:47:10", "۲:۴۷:۱۰")]
    [InlineData("+42", "+۴۲")]
    [InlineData("-500.1", "-۱.۵۰۰")]
    [InlineData("×2", "×۲")]
    [InlineData("1 234 567", $"۱{Thousands}۲۳۴{Thousands}۵۶۷")]
    [InlineData("مانده: 2:47:10", "۲:۴۷:۱۰ :هدنام")]
    [InlineData("قیمت 200.1 سکه", "هکس ۱.۲۰۰ تمیق")]
    [InlineData("با Ali 12 سکه", "هکس ۱۲ Ali اب")]
    [InlineData("کد به 7ali.5@mail.com رفت", "تفر 7ali.5@mail.com هب دک")]
    [InlineData("کارت Lion Heart", "Lion Heart تراک")]
    [InlineData("<color=red>کد<color=red><br>نو", "دک\nون")]
    [InlineData("<size=30>x1</size> 145", "۱۴۵ x۱")]
    [InlineData("<b>Hi</b> <color=nobody>OK", "<b>Hi</b> <color=nobody>OK")]
    public void A_stored_text_reads_as_the_player_expects(string stored, string read) =>
        Assert.Equal(read, new Text(stored, TextStyle.Label(30)).Seen);
}
