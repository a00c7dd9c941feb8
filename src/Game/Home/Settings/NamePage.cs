namespace Fortress.Game;

/// <summary>A new name for the player, and what it costs. Nobody leaves without a first one.</summary>
public sealed class NamePage(SettingsButtons settings) : PopUp(
    SettingsButtons.HasOwnName ? Labels.Home.ChangeName : Labels.Home.FirstName, 984, 880, "window", closes: SettingsButtons.HasOwnName, middle: 770)
{
    readonly InputBox name = new(888, 144, 64, icon: "icons-pale/edit") { At = (48, 146) };
    readonly Text error = new("", TextStyle.Label(36, 2) with { Colour = Palette.Short }) { At = (48, 306), Size = (888, 72) };

    protected override bool MayClose => !settings.IsSaving;

    protected override void Build()
    {
        Panel.Add(new Text(Labels.Names.Length, TextStyle.Label(36, 2) with { Align = Align.Right, Colour = Palette.SecondText }) { At = (922, 116) });
        Panel.Add(name);
        Panel.Add(error);
        // One more than fits, so that it can be said.
        name.Input.Limit = PlayerName.Longest + 1;
        name.Input.Changed = Listen;
        Run(ShowPrice());
        MainButton save = Panel.Add(new MainButton(Labels.Home.Save, Tone.Green, 888, 166, 84, "icons/confirm") { At = (48, 654), Clicked = Save });
        name.Input.Submitted = () =>
        {
            if (Stage!.Hand.Allows(save))
                Save();
        };
        save.Add(new Awaiting(() => settings.IsSaving));
        Write();
    }

    /// <summary>The player can write at once.</summary>
    public void Write() => name.Input.Focus();

    /// <summary>
    /// Who hasn't got the name may hear of another price, because another machine has spent free names or gems. Whoever has got it sees no
    /// more of what the next one costs.
    /// </summary>
    IEnumerable<Wait> ShowPrice()
    {
        while (true)
        {
            (int, int) known = WhatDecides();
            SceneObject price = AddPrice();
            yield return Wait.Until(() => WhatDecides() != known && !settings.IsSaving && !settings.SuccessFullNameChange_Page.Shown);
            price.Destroy();
        }

        static (int, int) WhatDecides() => (Server.DSJson1!.NumberOfUserNameEdit, Server.DSJson1.gem);
    }

    SceneObject AddPrice()
    {
        bool affordable = !SettingsButtons.IsPaid || SettingsButtons.CanPay;
        SceneObject box = Panel.Add(new Picture("panels/plain") { At = (48, 402), Size = (888, 206), Tint = affordable ? 0xFF4FD08A : 0xFFF7654B });
        string text = Server.DSJson1!.NumberOfUserNameEdit switch
        {
            0 => Labels.Names.FreeTwice,
            1 => Labels.Names.FreeOnce,
            _ when affordable => Labels.Names.Price,
            _ => string.Format(Labels.Names.PriceTooHigh, Server.DSJson1.gem),
        };
        box.Add(new Text(text, TextStyle.Label(38) with { Colour = affordable ? Palette.Gain : Palette.Short }) { At = (30, 12), Size = (828, 176), Wraps = true });
        return box;
    }

    void Listen()
    {
        if (name.Input.Value.Length > PlayerName.Longest)
        {
            name.Input.Value = PlayerName.Cut(name.Input.Value);
            error.Value = Labels.Names.TooLong;
        }
        else if (SettingsButtons.IsPaid && !SettingsButtons.CanPay)
            error.Value = Labels.Shop.TooFewGems;
        else
            error.Value = "";
    }

    void Save()
    {
        if (settings.Save_NewName(name.Input.Value) is not string fault)
            return;
        error.Value = fault;
        name.IsRight = false;
        name.Shake();
        Write();
    }
}
