/*
 * Holds the tutorial's speeches as three arrays, for the home screen, the hall of cards and the
 * battle. Each entry pairs a speaker's key with Persian text that carries its own line breaks, so
 * a longer wording needs its breaks placed anew.
 */
namespace Fortress.Game;

/// <summary>Who speaks in a bubble of the tutorial, and what they say.</summary>
public sealed record Bubble(string Speaker, string Text);

/// <summary>The tutorial's speeches, in the order of their bubbles.</summary>
public static class TutorialTexts
{
    public static readonly Bubble[] Home =
    [
        new("king", "خوش اومدی، فرمانده!<br>من پادشاه این سرزمینم."),
        new("king", "ارتش من یه رهبر شجاع کم داره.<br>اول برو سراغ کارت‌هات!"),
        new("guard", "فرمانده، خبر فوری!<br>راهزن‌ها نزدیک مرز قلعه ساختن."),
        new("guard", "شش مدافع ازش نگهبانی می‌دن.<br>باید تا هوا روشنه بجنبیم!"),
        new("general", "ارتش آماده‌ست، فرمانده!<br>منتظر فرمان تو هستیم!"),
    ];

    public static readonly Bubble[] Cards =
    [
        new("queen", "اینجا تالار کارت‌هاست.<br>همه‌ی جنگجوهات همین‌جان."),
        new("queen", "شش کارت حمله با تو به نبرد می‌آن،<br>شش کارت دفاع هم<br>نگهبان قلعه‌ات هستن."),
        new("queen", "از یه کارت که چندتا جمع کنی،<br>با کمی سکه قوی‌تر می‌شه."),
        new("queen", "ارتشت یه جای خالی داره!<br>اکیدنا رو بزن و بذارش اونجا."),
    ];

    /// <summary>
    /// The six defenders and the 15 seconds are plain words in the text, taken from no constant, so
    /// a change of the rules doesn't reach them.
    /// </summary>
    public static readonly Bubble[] Game =
    [
        new("general", "شش مدافع روبه‌رومونن، فرمانده!<br>هر نوبت فقط 15 ثانیه وقت داری."),
        new("general", "اول کارت خودت رو انتخاب کن،<br>بعد بزن روی کارت دشمن!"),
    ];
}
