/*
 * Draws one place on the home screen from the HomeChest it was given. The constructor builds one
 * hidden layer for each filled state, and Show turns on the layer that matches the status, so a
 * new status is seen only after Show is called, which ChestPlace_Init does. Between those calls
 * the price, the countdown and the awaited look follow the data through components of their own.
 */
namespace Fortress.Game;

/// <summary>A place for a chest: empty, locked, with its lock opening, or ready to be opened.</summary>
public sealed class ChestPlace : Button
{
    /// <summary>
    /// The chest is built at ReadyWidth and only scaled afterwards: a locked one to 156 / 190,
    /// about .82, an opening one to 132 / 190, about .69.
    /// </summary>
    const float LockedWidth = 156, OpeningWidth = 132, ReadyWidth = 190;
    const float Feet = 206, HigherFeet = 190;

    readonly HomeChest place;
    readonly Picture box;
    readonly SceneObject glow;
    readonly SceneObject locked;
    readonly SceneObject opening;
    readonly SceneObject opened;
    readonly Text arena;
    readonly Text duration;
    readonly ChestTimePage time;

    public ChestPlace(HomeChest place, MainData data)
    {
        this.place = place;
        box = Add(new Picture("slots/empty"));
        // Has to come before AddState and everything that uses Width, as they take the size at
        // that moment.
        Size = box.Size;
        glow = Add(new Picture("lights/warm") { Size = (300, 300), Middle = (Width / 2, 130), Opacity = .7f, Active = false });
        Chest = Add(new Chest(Rarity.Normal, ReadyWidth) { Pivot = (.5f, 1), Active = false });
        Chest.Add(new Awaiting(() => IsAwaited, .6f, .5f));

        locked = AddState();
        locked.Add(new Text(Labels.Home.Locked, TextStyle.Label(31, 3) with { Colour = Palette.SecondText }) { At = (16, 14), Size = (168, 42) });
        locked.Add(new Picture("marks/padlock") { Size = (36, 36), Middle = (204, 34) });
        locked.Add(new Picture("tiles/value-dark") { At = (12, 218), Size = (222, 92) });
        duration = locked.Add(new Text("", TextStyle.Number(39) with { Letters = Palette.AmountLetters }) { At = (20, 220), Size = (206, 50) });
        arena = locked.Add(new Text("", TextStyle.Label(28, 2) with { Colour = Palette.SecondText }) { At = (20, 266), Size = (206, 38) });

        opening = AddState();
        opening.Add(new Text(Labels.Home.OpenNow, TextStyle.Label(29, 2.5f)) { At = (8, 192), Size = (Width - 16, 38) });
        // The price is handed over as a function because ChestTimeManager rewrites it while the
        // lock opens.
        opening.Add(new PriceButton("", "gem", 218, 76, 46) { At = (14, 236), Clicked = Tap }).Label.Add(new ChestOpenDM_TextManager(data, () => place.DMRQ_OPChest));

        opened = AddState();
        opened.Add(new TextButton(Labels.Home.Open, Tone.Green, 218, 90, 50) { At = (14, 220), Clicked = Tap });
        time = Add(new ChestTimePage(place) { At = (-8, -16) });
        Refused = this.Refuse;
    }

    /// <summary>The server has been asked to let its lock open.</summary>
    public bool IsAwaited { get; set; }

    /// <summary>The chest itself, which leaps from here when it is opened.</summary>
    public Chest Chest { get; }

    /// <param name="unlockText">How long its lock takes to open.</param>
    public void Show(string unlockText)
    {
        string? status = place.ChesStatus;
        (locked.Active, opening.Active, opened.Active) = (status == HomeChest.Lock, status == HomeChest.Opening, status == HomeChest.Opened);
        box.Texture = status switch
        {
            HomeChest.Lock => "slots/locked",
            HomeChest.Opening => "slots/running",
            HomeChest.Opened => "slots/ready",
            _ => "slots/empty",
        };
        // A null or unknown status matches none of the three, so the place looks empty and is
        // disabled.
        Enabled = locked.Active || opening.Active || opened.Active;
        glow.Active = opened.Active;
        time.IsWanted = opening.Active;
        ShowChest();
        arena.Value = place.Arena is int number ? Labels.Arena(number) : "";
        duration.Value = unlockText;
    }

    void ShowChest()
    {
        // Read before Active changes on the next line, or a chest that has just come couldn't be
        // told from one that already stood here.
        bool wasEmpty = !Chest.Active;
        Chest.Active = Enabled && place.Kind is not null;
        Chest.Rarity = place.Kind?.Rarity ?? Rarity.Normal;
        Chest.IsReady = opened.Active;
        float width = locked.Active ? LockedWidth : opening.Active ? OpeningWidth : ReadyWidth;
        Chest.Middle = (Width / 2, opening.Active ? HigherFeet : Feet);
        // A chest that has just come shrinks into place from here. If it isn't shown, the last
        // branch overwrites this at once.
        if (wasEmpty)
            Chest.Scale = 1.6f;
        if (Chest.Shown)
            Chest.ScaleTo(width / ReadyWidth, .3f, Ease.OutBack);
        else
            Chest.Scale = width / ReadyWidth;
    }

    SceneObject AddState() => Add(new SceneObject { Size = Size, Active = false });

    /// <summary>
    /// The inner buttons are built before Clicked can be set from outside, so it is looked up at
    /// each tap.
    /// </summary>
    void Tap() => Clicked?.Invoke();
}
