/*
 * Holds the fixed Persian texts and button captions of the message pages, grouped by scene in
 * nested static classes. Each Message is built once, when the class of its scene is initialised,
 * and that one instance is then shared. Nothing here shows a page or acts on an answer: a caller
 * takes a field and must tell the answers apart by the position of the button. Line breaks are
 * written into the texts as br tags.
 */
namespace Fortress.Game;

/// <summary>A page that tells the player something and waits for an answer, the first button saying yes.</summary>
/// <param name="Icon">What it is about.</param>
public sealed record Message(string Icon, string Text, params string[] Buttons)
{
    /// <summary>Whether the player may close it without an answer.</summary>
    public bool CanWait { get; init; }
}

/// <summary>What the message pages say, by the scene that shows them and the name of the page.</summary>
public static class Messages
{
    public static class Home
    {
        /// <summary>
        /// Shares its icon with the next message, but yes means something else: here it starts the
        /// game again, there it only acknowledges.
        /// </summary>
        public static readonly Message DisconnectError_MassagePage =
            new("connectionLost", "ارتباط با سرور قطع شد!<br>بازی رو دوباره شروع کن.", "شروع دوباره");
        public static readonly Message CheckInternetConnection_Massage =
            new("connectionLost", "اینترنتت وصل نیست!<br>اتصالت رو بررسی کن و دوباره بیا.", "باشه");
        /// <summary>
        /// From here to NoServer_Page the first button starts again and the second leaves.
        /// ExitGame_Page has the same leaving caption on its first button, so the caption alone
        /// doesn't tell which answer was given.
        /// </summary>
        public static readonly Message DiskFull_Page =
            new("warning", "دیسک پُر شده و بازی جا نداره!<br>کمی جا باز کن و دوباره بیا.", "شروع دوباره", "خروج");
        /// <summary>
        /// Tells the player to move the folder away so that it is built anew. For data that is
        /// merely held or closed this would cost them a good folder, hence the separate messages
        /// below.
        /// </summary>
        public static readonly Message DamagedData_Page =
            new("warning", "اطلاعات بازی توی این پوشه خراب شده!<br>پوشه رو جابه‌جا کن تا از نو ساخته بشه.", "شروع دوباره", "خروج");
        public static readonly Message HeldData_Page =
            new("warning", "اطلاعات بازی دست یه برنامه‌ی دیگه‌ست!<br>کمی صبر کن و دوباره شروع کن.", "شروع دوباره", "خروج");
        public static readonly Message ClosedFolder_Page =
            new("warning", "بازی نمی‌تونه توی این پوشه بنویسه!<br>اجازه‌ی نوشتن رو بهش بده.", "شروع دوباره", "خروج");
        /// <summary>
        /// Says that the account still exists and only its file won't open, so it holds only while
        /// that file is kept.
        /// </summary>
        public static readonly Message ClosedSession_Page =
            new("warning", "حسابت سر جاشه، ولی فایلش باز نمی‌شه!<br>کمی صبر کن و دوباره امتحان کن.", "شروع دوباره", "خروج");
        public static readonly Message OpenGame_Page =
            new("warning", "بازی همین حالا توی یه پنجره‌ی دیگه بازه!<br>همون‌جا ادامه بده یا اول اون رو ببند.", "شروع دوباره", "خروج");
        /// <summary>
        /// The text ends in a colon and leads on to a setting that isn't part of the message, so
        /// the page has to add it. The same goes for WrongToken_Page.
        /// </summary>
        public static readonly Message OpenServer_Page =
            new("warning", "سرور خودت با همین پوشه روشنه!<br>با این تنظیم می‌تونی بهش وصل بشی:", "شروع دوباره", "خروج");
        public static readonly Message WrongToken_Page =
            new("warning", "سرور بازیت رو راه نمی‌ده!<br>این تنظیم باید همونی باشه که سرور داره:", "شروع دوباره", "خروج");
        public static readonly Message NoServer_Page =
            new("warning", "سرور بازی راه نیفتاد!<br>دوباره امتحان کن.", "شروع دوباره", "خروج");
        /// <summary>
        /// Promises that the account is kept until the player returns to its server, so showing
        /// this must not go along with deleting it.
        /// </summary>
        public static readonly Message UserNotFound_MSGPage =
            new("guest", "این سرور حسابت رو نمی‌شناسه!<br>برات نگهش می‌داریم تا به سرورش برگردی.", "باشه");
        /// <summary>
        /// With one button and CanWait left false, the player is offered no way on but the update.
        /// </summary>
        public static readonly Message Update_Page =
            new("update", "نسخه‌ی تازه‌ی بازی رسیده!<br>برای ادامه، بازی رو بروزرسانی کن.", "بروزرسانی");
        /// <summary>
        /// Has no answer at all: without captions Buttons is an empty array, not null, so reading
        /// Buttons[0] would throw.
        /// </summary>
        public static readonly Message ServerUpdate_Page = new("wait", "سرور در حال بروزرسانیه.<br>چند دقیقه‌ی دیگه سر بزن!");
        public static readonly Message ExitGame_Page = new("exit", "می‌خوای از بازی بری بیرون؟", "خروج", "می‌مونم");
        /// <summary>
        /// The six places are written into the text and don't follow the size of the deck.
        /// </summary>
        public static readonly Message BattleDeck_NotFullError =
            new("attackDeck", "ارتشت هنوز کامل نیست!<br>هر شش جایگاه رو با کارت حمله پر کن.", "باشه");
        public static readonly Message Buy_QuintarTicket_Page =
            new("season", "این جایزه مال دارنده‌های بلیت فصله!<br>بلیت رو از فروشگاه بگیر.", "برو به فروشگاه", "بعداً");
        public static readonly Message QuintarTicketReward_ErrorPage =
            new("gift", "الان نمی‌شه این جایزه رو گرفت.<br>کمی بعد دوباره امتحان کن.", "باشه");
        /// <summary>
        /// Final, whereas the message above invites another try later.
        /// </summary>
        public static readonly Message RewardTaken = new("gift", "این جایزه رو قبلاً گرفتی!", "باشه");
        public static readonly Message ChestOpened = new("chest", "این صندوقچه قبلاً باز شده!<br>هرچی توش بود، مال خودته.", "باشه");
        public static readonly Message Change_Error = new("edit", "تغییرت ذخیره نشد!<br>کمی بعد دوباره امتحان کن.", "باشه");
        /// <summary>
        /// Yes means going back, which makes the verification code void; the second button keeps
        /// it.
        /// </summary>
        public static readonly Message BackPage_Warning =
            new("warning", "اگه برگردی، کد تأیید باطل می‌شه.<br>مطمئنی؟", "برمی‌گردم", "می‌مونم");
        /// <summary>
        /// Closing this page is a third outcome beside going on and cancelling, and must not be
        /// taken for either.
        /// </summary>
        public static readonly Message CompleteTheProcess = new("email", "تأیید ایمیلت نیمه‌کاره مونده.<br>ادامه می‌دی؟", "ادامه", "لغو") { CanWait = true };
        public static readonly Message SigninErrorPage = new("email", "این حساب از قبل به یه ایمیل وصله!", "باشه");
        public static readonly Message LoginError_Page =
            new("warning", "اول این حساب رو به ایمیلت وصل کن<br>تا پیشرفتت از دست نره!", "باشه");
        /// <summary>
        /// The promised return by e-mail works only for an account that is linked to one, which
        /// LoginError_Page asks for.
        /// </summary>
        public static readonly Message ExitAccount_Page =
            new("signOut", "می‌خوای از این حساب بیرون بیای؟<br>با ایمیلت هر وقت بخوای برمی‌گردی.", "خروج", "می‌مونم");
        public static readonly Message OverTryningError_Page = new("wait", "تعداد تلاش‌ها به حد مجاز رسیده!<br>چند دقیقه صبر کن و دوباره امتحان کن.", "باشه");
    }

    /// <summary>
    /// Inside Messages the bare name Cards means this class and hides the one whose All lists the
    /// cards; code here that needs the list must qualify the name.
    /// </summary>
    public static class Cards
    {
        /// <summary>
        /// Says that nothing was taken, so it is true only if Purse.Pay hasn't run for this
        /// upgrade.
        /// </summary>
        public static readonly Message Upgrade_Error =
            new("upgrade", "ارتقاء انجام نشد!<br>چیزی ازت کم نشده، دوباره امتحان کن.", "باشه");
        public static readonly Message AddSuperCards_Error =
            new("superCard", "ابر کارت‌ها به این کارت اضافه نشدن!<br>چیزی ازت کم نشده، دوباره امتحان کن.", "باشه");
        public static readonly Message AlreadyExistsInDeck_MassagePage = new("cards", "این کارت از قبل توی همین جایگاهه!", "باشه");
        /// <summary>
        /// For a card that already has a place: the player is told to tap a filled place to swap
        /// the two. AlreadyExistsInDeck_MassagePage covers the case where both places are the same.
        /// </summary>
        public static readonly Message UseCard_Error =
            new("change", "این کارت رو قبلاً چیدی!<br>یه جایگاه پُر رو بزن تا جاشون عوض بشه.", "باشه");
    }

    public static class Shop
    {
        public static readonly Message AmountOfCardsisOver_MassagePage =
            new("maximum", "از این کارت بیشتر نمی‌شه گرفت!<br>تعدادش به حد مجاز رسیده.", "باشه");
        public static readonly Message Purchase_Error = new("warning", "خرید انجام نشد!<br>چیزی ازت کم نشده، دوباره امتحان کن.", "باشه");
        public static readonly Message Gift_Error = new("gift", "الان نمی‌شه این هدیه رو گرفت.<br>کمی بعد دوباره امتحان کن.", "باشه");
        /// <summary>
        /// Names gems as what was not taken, so it doesn't suit a purchase paid in coins.
        /// </summary>
        public static readonly Message Error_ChestShop_MassagePage =
            new("chest", "خرید صندوقچه انجام نشد!<br>الماسی ازت کم نشده، دوباره امتحان کن.", "باشه");
    }
}
