/*
 * Holds the wording of the user interface, mainly in Persian, grouped by the page it appears on,
 * with a few methods that choose or build a text from a value. Nothing here changes at run time:
 * fixed texts are const, while the arrays and the texts built from PlayerName's numbers are static
 * readonly and filled once. A text with placeholders is only a pattern, and whoever shows it has
 * to format it first, or the braces appear on screen. The value names in Profile and the places
 * that Blow compares are keys that must match exactly, not words to translate.
 */
namespace Fortress.Game;

/// <summary>The words on buttons, tabs and titles. {0} takes a number.</summary>
public static class Labels
{
    /// <summary>
    /// None of these texts has a placeholder, so they can be shown as they stand. As constants they
    /// are compiled into the code that uses them, so another assembly keeps the old wording until
    /// it is built again.
    /// </summary>
    public static class Account
    {
        public const string Welcome = "به بازی خوش اومدی!";
        public const string LoginWithCode = "ورود با ایمیل و کد";
        public const string LoginWithPassword = "ورود با ایمیل و رمز";
        public const string Guest = "شروع به‌عنوان مهمان";
        public const string SignUp = "ثبت ایمیل";
        public const string OtherAccount = "ورود به حساب دیگر";
        public const string Email = "ایمیل";
        public const string RepeatEmail = "تکرار ایمیل";
        public const string Password = "رمز ورود";
        public const string RepeatPassword = "تکرار رمز ورود";
        public const string Code = "کد تأیید";
        public const string ShowMails = "پوشه‌ی ایمیل‌ها";
        public const string Resend = "ارسال دوباره‌ی کد";
        public const string Confirm = "تأیید";
        public const string Back = "برگشت";
        public const string Linked = "بازی شما به QuintarID متصل است";
        /// <summary>
        /// The br tag breaks the line only in a label that reads rich text; a plain label would
        /// print the tag itself. LevelUp uses a newline character instead.
        /// </summary>
        public const string NotLinked = "برای حفاظت از بازی هات و بازی کردن روی چند دستگاه به<br>Quintar ID متصل شو!";
    }

    /// <summary>What is said about a new name or face.</summary>
    public static class Names
    {
        /// <summary>
        /// Speaks of what remains after the change at hand: this one is free, and one more free
        /// change follows. FreeOnce says that this one is free but the next costs gems.
        /// </summary>
        public const string FreeTwice = "<size=62>رایگان</size><br>فقط یک بار دیگه میتونی اسمت رو رایگان تغییر بدی";
        public const string FreeOnce = "<size=62>رایگان</size><br>دفعه‌ی بعد برای تغییر اسمت باید الماس بدی";
        /// <summary>
        /// The price is put in when the class is initialised, so this is a finished text that needs
        /// no formatting. The next one is a pattern still: its doubled braces come out of the
        /// interpolation as a single {0}, which waits for the gems that the player has. Single
        /// braces there would insert a literal 0 instead.
        /// </summary>
        public static readonly string Price = $"برای تغییر نام باید {PlayerName.GemsForChange} تا الماس بدی";
        /// <summary>{0} is what the player has.</summary>
        public static readonly string PriceTooHigh = $"برای تغییر نام باید {PlayerName.GemsForChange} تا الماس بدی<br>ولی الان <color=#0000FF>{{0}}</color> تا الماس داری";
        /// <summary>
        /// Both limits come from PlayerName, so the hint follows when they change. The two refusals
        /// after it name no number and stay true under other limits.
        /// </summary>
        public static readonly string Length = $"{PlayerName.Shortest} تا {PlayerName.Longest} حرف";
        public const string TooShort = "تعداد کاراکتر کمتر از حد مجاز است";
        public const string TooLong = "تعداد کاراکتر بیشتر از حد مجاز است";
        /// <summary>
        /// Complains that others couldn't see the name, which is a matter apart from its length: a
        /// name can have enough characters and still show nothing.
        /// </summary>
        public const string Unseen = "اسمی بنویس که بقیه هم بتونن ببیننش";
        public const string NewFace = "چهره‌ات عوض شد!";
    }

    /// <summary>
    /// Ages and ChestTimes run from the largest unit to the smallest, and each pattern numbers its
    /// placeholders from {0} anew, so index and values must be chosen together. A lock with 2 hours
    /// and 47 minutes left takes the first of ChestTimes with 2 and 47; one with 40 seconds left
    /// takes the last with 40 alone. Too few values make string.Format throw, and a pattern put in
    /// between shifts the indexes after it.
    /// </summary>
    public static class Home
    {
        public const string Here = "خانه";
        public const string Battle = "نبرد";
        public const string Cards = "کارت‌ها";
        public const string Shop = "فروشگاه";
        public const string Menu = "منو";
        public const string Arenas = "جایزه‌ی زمین‌ها";
        public const string Leaderboard = "برترین‌ها";
        public const string Reports = "گزارش نبردها";
        public const string Profile = "پروفایل";
        public const string Settings = "تنظیمات";
        /// <summary>Asked for by those who drew the icons.</summary>
        public const string Credit = "Icons: Game Icons contributors, game-icons.net, CC BY 3.0";
        public const string Account = "حساب بازی";
        public const string ChangeName = "تغییر نام";
        public const string FirstName = "اسمت چیه؟";
        public const string ChangeAvatar = "تغییر چهره";
        public const string MainMusic = "موسیقی منوها";
        public const string GameMusic = "موسیقی نبرد";
        public const string ExitAccount = "خروج از حساب";
        public const string BoardArena = "زمین من";
        public const string BoardAll = "همه";
        public const string ReportsAttack = "حمله‌های من";
        public const string ReportsDefence = "دفاع‌های من";
        public const string NoReport = "هنوز گزارشی نداری!";
        public const string NoAnswer = "جوابی نیومد!";
        public const string AskAgain = "دوباره بپرس";
        public const string Victory = "پیروزی";
        public const string Defeat = "شکست";
        public const string Draw = "تساوی";
        public const string Locked = "قفل شده";
        public const string OpenNow = "همین حالا باز کن";
        public const string AnotherOpens = "یک صندوقچه‌ی دیگه داره باز می‌شه!";
        public const string Open = "باز کن";
        public const string Unlock = "باز کردن قفل";
        public const string ChestRewards = "جایزه‌های صندوقچه";
        public const string NextReward = "برای جایزه‌ی بعدی بزن";
        public const string AllTogether = "بزن تا همه رو یکجا ببینی";
        /// <summary>
        /// Only the words, without a placeholder: the number of rewards has to be set beside it by
        /// whoever shows it.
        /// </summary>
        public const string RewardsLeft = "جایزه مونده";
        public const string NoRoomForReward = "نمی تونی جایزه رو برداری!";
        /// <summary>{0} is how rare the super cards are.</summary>
        public const string WhyNoRoom = "چون تعداد ابر کارت های {0} از حد مجاز بیشتر شده!";
        /// <summary>
        /// Concerns the copies of a single card that has reached its limit, whereas WhyNoRoom
        /// speaks of super cards and needs their rarity, as Of words it.
        /// </summary>
        public const string NoMoreCopies = "مقدار این کارت به حد مجاز رسیده است";
        /// <summary>
        /// Cards.Save has the same word in a constant of its own, so a change here doesn't reach
        /// it.
        /// </summary>
        public const string Save = "ذخیره";
        public const string Close = "بستن";
        public const string Next = "بعدی";

        /// <summary>How old a battle is, from days down to seconds.</summary>
        public static readonly string[] Ages = ["{0} روز {1} ساعت {2} دقیقه", "{0} ساعت {1} دقیقه", "{0} دقیقه {1} ثانیه", "{0} ثانیه"];

        /// <summary>How long the lock of a chest still takes, from hours down to seconds.</summary>
        public static readonly string[] ChestTimes = ["{0}ساعت{1}دقیقه", "{0}دقیقه{1}ثانیه", "{0}ثانیه"];
    }

    /// <summary>
    /// Inside Labels the plain name Cards means this class, not the Cards in which CardPageData
    /// looks up a card. Code here that needs the other one must qualify its name.
    /// </summary>
    public static class Cards
    {
        public const string AllCards = "کارت‌ها";
        public const string CardCovers = "روکش";
        public const string Flags = "پرچم";
        public const string FlagStickers = "استیکر";
        public const string Badges = "نشان";
        public const string CustomiseFlag = "شخصی سازی پرچم";
        public const string CustomiseSticker = "شخصی سازی استیکر پرچم";
        public const string ReplaceBadge = "انتخاب نشان برای جایگزین کردن";
        public const string Use = "استفاده";
        public const string Info = "اطلاعات";
        public const string Upgrade = "ارتقاء";
        public const string NotOwned = "به دست نیامده";
        public const string Introduction = "معرفی";
        public const string Level = "سطح";
        /// <summary>
        /// The 18 is typed into the text and derived from nothing, so a change of the highest level
        /// has to be made here by hand.
        /// </summary>
        public const string LevelOf = "از 18 سطح";
        public const string Kind = "گونه";
        public const string Side = "نقش";
        public const string Attack = "حمله";
        public const string Defence = "دفاع";
        public const string Rarity = "کمیابی";
        public const string Copies = "کارت‌های جمع‌شده";
        public const string Ready = "آماده‌ی ارتقاء!";
        /// <summary>The next level is {0}, and the player gains {1}.</summary>
        public const string Brings = "با ارتقاء به سطح {0} می‌رسه و {1} امتیاز تجربه می‌گیری";
        public const string Highest = "حداکثر سطح";
        /// <summary>The same on the page of a card.</summary>
        public const string HighestOnPage = "حداکثر لول";
        /// <summary>The same in the list of cards for super cards.</summary>
        public const string HighestInList = "سطح نهایی";
        /// <summary>
        /// The general word, without a rarity. The method Labels.SuperCard adds the rarity and
        /// spells the word itself, so the two have to be changed together.
        /// </summary>
        public const string SuperCard = "اَبَر کارت";
        public const string AboutSuperCards = "از ابر کارت استفاده کن تا به پیشرفت ارتقاء<br>هر کدام از کارت ها اضافه کنی!";
        /// <summary>{0} of them.</summary>
        public const string OwnSuperCards = "{0} ابر کارت داری";
        public const string AddToThisCard = "ابر کارت به این کارت اضافه بشه؟";
        public const string Congratulations = "تبریک!";
        public const string Raised = "ارتقاء!";
        public const string Experience = "تجربه";
        public const string WhichPlace = "جای تازه‌ی این کارت کجاست؟";
        public const string PlaceAgain = "نشد! یه بار دیگه جاش رو انتخاب کن.";
        /// <summary>Step {0} of the season brings it; the other one only with the ticket.</summary>
        public const string FromSeason = "پله‌ی {0} فصل", FromTicket = "پله‌ی {0} فصل، با بلیت";
        /// <summary>
        /// This text and the next two match the shortages that CardPageData.LackOf reports. With
        /// enough copies but 300 coins where 500 are needed it returns Lack.Coins, which is this
        /// case; if copies are short as well, it returns Lack.Both.
        /// </summary>
        public const string CoinsShort = "سکه کم داری!";
        public const string CopiesShort = "کارت کم داری!";
        public const string BothShort = "سکه و کارت کم داری!";
        public const string YourCoins = "سکه‌هات";
        /// <summary>{0} gems.</summary>
        public const string PayBoth = "با همه‌ی سکه‌هات و {0} الماس ارتقاء بده";
        public const string LookInChests = "توی صندوقچه‌ها دنبالش بگرد.";
        /// <summary>{0} copies are missing for level {1}.</summary>
        public const string MissingCopies = "{0} کارت دیگه تا سطح {1}";
        /// <summary>
        /// Names the six cards of BDFull, which go into battle; DefenceDeck names those of
        /// FDCardClass.
        /// </summary>
        public const string AttackDeck = "ارتش حمله";
        public const string DefenceDeck = "نگهبانان قلعه";
        public const string Save = "ذخیره";
        public const string Cancel = "لغو";

        /// <summary>Whom a blow of a card hits.</summary>
        public static string Blow(string place) => place switch
        {
            "neighbour" => "ضربه به کارت کناری",
            "column" => "ضربه به کارت هم‌ستون",
            "rowMates" => "ضربه به هم‌ردیف‌های هدف",
            "otherRow" => "ضربه به ردیف دیگر",
            "self" => "آسیب به خودش",
            _ => "ضربه به هدف",
        };
    }

    public static class Shop
    {
        public const string Offers = "پیشنهادهای امروز";
        public const string Ticket = "بلیت فصل";
        public const string Chests = "صندوقچه‌ها";
        public const string SuperCards = "اَبَر کارت‌ها";
        public const string Gems = "الماس";
        public const string Coins = "سکه";
        public const string Bought = "گرفتی!";
        /// <summary>{0} gems.</summary>
        public const string PayBoth = "با همه‌ی سکه‌هات و {0} الماس بخر";
        public const string TooFewGems = "الماس کافی نداری";
        /// <summary>{0} are missing.</summary>
        public const string GetGems = "بریم {0} الماس دیگه بگیریم؟";
        /// <summary>
        /// Answers the question in GetGems by repeating its first word, so rewording the question
        /// means looking at this button too.
        /// </summary>
        public const string Yes = "بریم";
        public const string Later = "بعداً";
        public const string TicketOpens = "ردیف دوم جایزه‌های فصل باز شد!";
        public const string Tomorrow = "فردا دوباره";
        /// <summary>
        /// A bare noun to stand beside a number. Persian keeps the singular after a number, so the
        /// same word serves for 1 and for 20.
        /// </summary>
        public const string CardsIn = "کارت";
        public const string CoinsIn = "سکه";
    }

    /// <summary>
    /// TimeLeft has two values in each pattern but the last, which has one. With days left the
    /// minutes are dropped: 3 days, 4 hours and 50 minutes read as 3 days, 4 hours, where Home.Ages
    /// would show all three.
    /// </summary>
    public static class Season
    {
        public const string Free = "رایگان";
        public const string Claim = "بگیر";
        public const string Ticket = "بلیت";
        public const string TicketActive = "بلیت فعال";
        public const string GetTicket = "گرفتن بلیت";

        /// <summary>From days and hours left down to seconds.</summary>
        public static readonly string[] TimeLeft = ["{0} روز، {1} ساعت", "{0} ساعت، {1} دقیقه", "{0} دقیقه، {1} ثانیه", "{0} ثانیه"];
    }

    public static class Game
    {
        public const string YourTurn = "نوبت تو";
        public const string EnemyTurn = "نوبت دشمن";
        public const string Overtime = "وقت اضافه";
        /// <summary>
        /// True only as long as overtime ends once a side is ahead in killed cards, as
        /// GameSceneData.IsInOvertime describes it: from 2 to 2, the next kill makes it 3 to 2. If
        /// that rule changes, this sentence must too.
        /// </summary>
        public const string OvertimeRule = "اولین کارتی که از پا دربیاد، نبرد رو تموم می‌کنه!";
        public const string TimeIsUp = "وقت تموم شد!";
        public const string Waiting = "در انتظار نتیجه‌ی نبرد...";
        public const string Won = "پیروز شدی!";
        /// <summary>
        /// Names no winner, unlike Won, so it doesn't contradict a defeat or a draw.
        /// </summary>
        public const string Ended = "نبرد تموم شد!";
        /// <summary>
        /// Gives a lack of free places as the reason, while NoChest says only that the battle
        /// brings none. GameSceneData.chest likewise keeps "Fullchest" and "NotValidChest" apart.
        /// </summary>
        public const string ChestPlacesFull = "جای صندوقچه‌هات پُره!";
        public const string NoChest = "این نبرد صندوقچه نداره";
        public const string Continue = "ادامه";
    }

    /// <summary>The lines of a profile, by the names of its values.</summary>
    public static readonly (string Value, string Text)[] Profile =
    [
        ("all_Won_count", "همه‌ی پیروزی‌ها"),
        ("Cards_Found", "کارت‌های پیداشده"),
        ("maxCupDoc", "بیشترین جام"),
        ("BD_Won_count", "حمله‌های موفق"),
        ("BD_3Score_Won", "بُرد سه‌ستاره"),
        ("BD_total_Score", "ستاره‌های حمله"),
        ("BD_total_Killed", "مدافع‌های شکست‌خورده"),
        ("FD_Won_count", "دفاع‌های موفق"),
        ("FD_3Score_Won", "دفاع سه‌ستاره"),
        ("FD_total_Score", "ستاره‌های دفاع"),
        ("FD_total_Killed", "مهاجم‌های شکست‌خورده"),
    ];

    /// <summary>
    /// The last arm takes every value not named before it, so a rarity added to the enum would get
    /// its word without any error. CardPageData stores these words as first values, Rarity.Epic
    /// under "EpicRank_Text", and SuperCard builds on them, so a new wording shows in both.
    /// </summary>
    public static string Of(Rarity rarity) => rarity switch
    {
        Rarity.Normal => "عادی",
        Rarity.Epic => "حماسی",
        Rarity.Scarce => "کمیاب",
        _ => "افسانه ای",
    };

    /// <summary>A super card for cards of this rarity.</summary>
    public static string SuperCard(Rarity rarity) => $"اَبَرکارت {Of(rarity)}";

    /// <summary>One of the arenas.</summary>
    public static string Arena(int number) => $"زمین بازی {number}";

    /// <summary>Greets the player on a new level.</summary>
    public static string LevelUp(int level) => $"تبریک!\nشما به سطح {level} ارتقاء یافتید";
}
