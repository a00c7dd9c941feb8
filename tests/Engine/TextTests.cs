/*
 * Checks the order in which a text is seen on the screen, from left to right, against the way it
 * is stored. Ordinary texts are rearranged, get Persian digits and have their tags read; typed
 * ones, marked by the style or wrapped by Persian.AsTyped, must come through untouched by their
 * surroundings.
 */
namespace Fortress.Tests.Engine;

/// <summary>
/// Groups of a number are stored back to front: 200.1 is seen as 1 200 and 20/7 as 7/20, while
/// times such as 2:47:10 keep their order. A free 1404 is grouped, one joined to a word is not. A
/// tag that isn't understood stays visible as text.
/// </summary>
public class TextTests
{
    /// <summary>The second text is what stands on the screen from left to right.</summary>
    [Theory]
    [InlineData("سلام", "مالس")]
    [InlineData("3827", "۳ ۸۲۷")]
    [InlineData("200.1", "۱ ۲۰۰")]
    [InlineData("20/7", "۷/۲۰")]
    [InlineData("1209167-600-5", "۵-۶۰۰-۱ ۲۰۹ ۱۶۷")]
    [InlineData("2:47:10", "۲:۴۷:۱۰")]
    [InlineData("+42", "+۴۲")]
    [InlineData("-500.1", "-۱ ۵۰۰")]
    [InlineData("×2", "×۲")]
    [InlineData("1 234 567", "۱ ۲۳۴ ۵۶۷")]
    [InlineData("مانده: 2:47:10", "۲:۴۷:۱۰ :هدنام")]
    [InlineData("قیمت 200.1 سکه", "هکس ۱ ۲۰۰ تمیق")]
    [InlineData("با Ali 12 سکه", "هکس ۱۲ Ali اب")]
    [InlineData("کد به 7ali.5@mail.com رفت", "تفر 7ali.5@mail.com هب دک")]
    [InlineData("شیر1404 و 1404 سکه", "هکس ۱ ۴۰۴ و ۱۴۰۴ریش")]
    [InlineData("کارت Lion Heart", "Lion Heart تراک")]
    [InlineData("<color=red>کد<color=red><br>نو", "دک\nون")]
    [InlineData("<size=30>x1</size> 145", "۱۴۵ x۱")]
    [InlineData("<b>Hi</b> <color=nobody>OK", "<b>Hi</b> <color=nobody>OK")]
    public void A_stored_text_reads_as_the_player_expects(string stored, string read) =>
        Assert.Equal(read, new Text(stored, TextStyle.Label(30)).Seen);

    /// <summary>However it begins and ends, whatever stands beside it.</summary>
    [Theory]
    [InlineData("sardar 7 a", "sardar 7 a")]
    [InlineData("Ali-2", "Ali-2")]
    [InlineData("7 shir", "7 shir")]
    [InlineData("علی 7", "7 یلع")]
    [InlineData("شیر Lion 12", "Lion 12 ریش")]
    [InlineData("(x)", "(x)")]
    [InlineData("1 404", "1 404")]
    [InlineData("<br>", "<br>")]
    [InlineData("a\u2069b\u202Ec", "abc")]
    public void What_somebody_has_typed_reads_in_a_sentence_as_it_does_alone(string typed, string read)
    {
        Assert.Equal(read, new Text(typed, TextStyle.Label(30) with { AsTyped = true }).Seen);
        // Words and numbers on both sides would pull at the typed part if it weren't kept apart;
        // the sentence turns around it, but its inside stays as it was.
        Assert.Equal($"۱۲ Ali {read} ۵ هب", new Text($"به 5 {Persian.AsTyped(typed)} Ali 12", TextStyle.Label(30)).Seen);
        // Here it touches its neighbours without a space, and the tag around it is still read.
        Assert.Equal($"!{read}هب", new Text($"به<color=red>{Persian.AsTyped(typed)}</color>!", TextStyle.Label(30)).Seen);
    }

    [Fact]
    public void A_counter_that_needs_no_shaping_is_as_wide_as_the_same_number_in_a_text()
    {
        TextStyle style = TextStyle.Number(100);
        // The break only adds an empty line without width, so both extents measure the same seven
        // digits, with a tolerance of 10 at size 100.
        Assert.Equal(new Text("<br>9182736", style).Extent.Width, new Text("9182736", style).Extent.Width, 10f);
    }
}
