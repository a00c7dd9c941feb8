namespace Fortress.Game;

/// <summary>
/// What the account window shows at one point of a way: fields or words, a line that says what is wrong, and the way on. While the
/// server is being asked, there is nothing to do but to leave.
/// </summary>
public class AccountStep : SceneObject
{
    const float Margin = 48, FullWidth = 888;

    /// <summary>Seconds that an answer may take before anything is seen of the waiting.</summary>
    const float Unnoticed = .2f;

    /// <summary>Where the way on lies: alone, or with the way back on its left.</summary>
    static readonly SKRect Alone = SKRect.Create(Margin, 1062, FullWidth, 150), BesideBack = SKRect.Create(352, 1062, 584, 150);

    readonly Life life;
    readonly Text notice = new("", TextStyle.Label(36, 2) with { LineHeight = .84f }) { Wraps = true };
    readonly Picture sign = new("icons-flat/warning") { Size = (44, 44) };
    readonly Picture hourglass = new("icons-pale/wait") { Size = (72, 72) };
    readonly List<(TextButton Button, Func<bool> IsReady)> buttons = [];
    InputBox[] fields = [];
    Sequence? asked;
    double askedAt;
    bool hasBack;

    /// <param name="now">Which step of the way it is; behind the last one all are done.</param>
    /// <param name="picture">What stands above it.</param>
    public AccountStep(AccountWay way, int now, string picture = "letter")
    {
        (Way, Now, Picture) = (way, now, $"sign-in/{picture}");
        Size = AccountWindow.PanelSize;
        Add(notice);
        Add(sign);
        Add(hourglass);
        PlaceNotice(996);
        life = Add(new Life());
        Say("");
    }

    /// <summary>The last step of every way: who is in now.</summary>
    public static AccountStep End(AccountWay way, string? email, Action finish, string picture = "letter")
    {
        AccountStep end = new(way, way.Steps.Length, picture) { Left = finish };
        end.AddSign(new Picture("marks/tick") { Size = (136, 136) }).Add(new Landing());
        end.AddWords(AccountTexts.SignedIn.Around(email), 780, 44);
        end.AddNext(Labels.Game.Continue, finish).Always = true;
        return end;
    }

    public AccountWay Way { get; }
    public int Now { get; set; }
    public string Picture { get; }

    /// <summary>What the red button of the window does; without it there is none.</summary>
    public Action? Left { get; set; }

    public bool IsBusy => asked is { Running: true };

    /// <summary>The player already wanted to go on while the server was being asked.</summary>
    public bool WasHurried { get; private set; }

    /// <summary>Fields below each other, each with its name above it.</summary>
    public InputBox[] AddFields(params (string Name, string Icon, bool IsSecret)[] wanted)
    {
        float top = wanted.Length == 1 ? 706 : 654;
        for (int i = 0; i < wanted.Length; i++)
        {
            (string name, string icon, bool isSecret) = wanted[i];
            float y = top + i * 194;
            Add(new Text(name, TextStyle.Label(36, 2) with { Align = Align.Right, Colour = Palette.SecondText }) { At = (922, y - 28) });
            InputBox field = Add(new InputBox(FullWidth, 116, 46, icon: $"icons-pale/{icon}") { At = (Margin, y) });
            (field.Input.Accepts, field.Input.Password) = (Accepts.Address, isSecret);
            // Whoever has just written a Persian name would see nothing happen.
            field.Input.Refused = () => Refuse(AccountTexts.NotLatin, field);
            fields = [.. fields, field];
        }
        for (int i = 0; i + 1 < fields.Length; i++)
            fields[i].Input.Next = fields[i + 1].Input;
        PlaceNotice(wanted.Length == 1 ? 896 : 1016);
        return fields;
    }

    /// <summary>Lays a sign on the letter that says what became of it.</summary>
    public Picture AddSign(Picture sign)
    {
        sign.Middle = (676, 340);
        return Add(sign);
    }

    /// <summary>Adds something to read.</summary>
    /// <param name="middle">Of its lines.</param>
    public Text AddWords(string words, float middle, float size = 38) =>
        Add(new Text(words, TextStyle.Running(size) with { Colour = Palette.Text, LineHeight = .88f })
        {
            At = (Margin, middle - 120),
            Size = (FullWidth, 240),
            Wraps = true,
        });

    /// <summary>The way on: slate until the input is complete, and still willing to say what is missing.</summary>
    public TextButton AddNext(string words, Action clicked, Func<bool>? isReady = null, string? icon = null, SKRect? place = null)
    {
        SKRect box = place ?? (hasBack ? BesideBack : Alone);
        TextButton next = Add(new TextButton(words, Tone.Green, box.Width, box.Height, 76, icon) { At = (box.Left, box.Top) });
        next.Clicked = next.Refused = TryIt;
        buttons.Add((next, isReady ?? (() => true)));
        if (fields.Length > 0)
            fields[^1].Input.Submitted = TryIt;
        return next;

        void TryIt()
        {
            WasHurried = IsBusy;
            if (!IsBusy && (next.Always || Stage!.Hand.Allows(next)))
                clicked();
        }
    }

    /// <summary>The way back, on the left of the way on, which is added after it.</summary>
    public void AddBack(string words, Action clicked)
    {
        hasBack = true;
        Add(new TextButton(words, Tone.Red, 280, 150, 58) { At = (Margin, 1062), Clicked = clicked });
    }

    /// <summary>Says what is wrong, or what went well.</summary>
    public void Say(string words, bool isGood = false)
    {
        (notice.Value, notice.Colour) = (words, isGood ? Palette.Gain : Palette.Short);
        (sign.Active, sign.Tint) = (words.Length > 0 && !isGood, Palette.Short);
        if (sign.Active)
            sign.Middle = (notice.X + notice.Extent.Right + 40, notice.Y + notice.Height / 2);
    }

    /// <summary>Marks what is wrong, and says why. Whoever wrote nowhere any more can mend it at once.</summary>
    public void Refuse(string words, params InputBox[] wrong)
    {
        Say(words);
        if (!fields.Any(field => field.Input.HasFocus))
            wrong.FirstOrDefault()?.Input.Focus();
        foreach (InputBox field in wrong)
        {
            field.IsRight = false;
            field.Shake();
        }
    }

    /// <summary>Asks the server for something, one thing at a time.</summary>
    public void Ask(IEnumerable<Wait> steps)
    {
        if (IsBusy || !TapRules.Counts)
            return;
        Say("");
        WasHurried = false;
        askedAt = Stage!.Clock.Now;
        asked = life.Run(WaitForAnswer(steps));
    }

    /// <summary>Who has waited in vain is told so. An answer says something, or leads to the next step.</summary>
    IEnumerable<Wait> WaitForAnswer(IEnumerable<Wait> steps)
    {
        foreach (Wait wait in steps)
            yield return wait;
        if (notice.Value == "" && Stage?.Clock.HasReached(askedAt + CodeController.Patience) == true)
            Say(Labels.Home.NoAnswer);
    }

    /// <summary>Nobody is going to answer any more.</summary>
    public void StopAsking() => asked?.Stop();

    /// <summary>Where it is said what is wrong.</summary>
    public void PlaceNotice(float middle) => (notice.At, notice.Size, hourglass.Middle) = ((Margin + 30, middle - 44), (FullWidth - 110, 88), (Width / 2, middle));

    /// <summary>The player can write at once.</summary>
    protected virtual void Begin() => fields.FirstOrDefault()?.Input.Focus();

    void Look()
    {
        hourglass.Active = IsBusy && Stage!.Clock.Now > askedAt + Unnoticed;
        hourglass.Turn = (float)(Stage!.Clock.Now * 220 % 360);
        foreach (InputBox field in fields)
            field.Input.ReadOnly = IsBusy;
        foreach ((TextButton button, Func<bool> isReady) in buttons)
            button.Enabled = !hourglass.Active && isReady();
    }

    sealed class Landing : Component
    {
        protected override void Started() => Object.Land();
    }

    sealed class Life : Component
    {
        protected override void SwitchedOn()
        {
            ((AccountStep)Object).Look();
            Stage.Keyboard.Pressed += Press;
        }

        protected override void SwitchedOff() => Stage.Keyboard.Pressed -= Press;

        protected override void Started() => ((AccountStep)Object).Begin();

        protected override void Update() => ((AccountStep)Object).Look();

        /// <summary>Where nothing is written, Enter presses the button, unless something lies above it.</summary>
        void Press(KeyPress press)
        {
            if (press.Key == Key.Enter
                && ((AccountStep)Object).buttons.Find(one => one.Button is { Active: true, Enabled: true }).Button is { } next
                && next.IsFree)
                next.Clicked?.Invoke();
        }

        public new Sequence Run(IEnumerable<Wait> steps) => base.Run(steps);
    }
}
