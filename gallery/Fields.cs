/*
 * Puts text boxes and code boxes on one page, each brought into a different state by its content
 * or settings.
 */
namespace Fortress.Gallery;

/// <summary>All that can be written in, in every state. The code is 482913.</summary>
public sealed class Fields : Sample
{
    protected override void Build()
    {
        Add(new Picture("grounds/cards"));
        InputBox mail = Field("ali.7@mail.com", "icons/email", 60);
        mail.Input.Accepts = Accepts.Address;
        InputBox password = Field("secret 12", "icons/password", 200);
        password.Input.Password = true;
        Field("شیر البرز", null, 340);
        Field("somebody.with.a.very.long.name@mail.example.com", "icons/email", 480).IsRight = false;
        InputBox last = Field("", "icons/email", 620);
        // Collected after the last Field call, since a box added later would be left out of the
        // ring. The remainder leads from the fifth box back to the first.
        InputBox[] ring = [.. Children.OfType<InputBox>()];
        for (int i = 0; i < ring.Length; i++)
            ring[i].Input.Next = ring[(i + 1) % ring.Length].Input;
        last.Input.Submitted = () => last.Shake();

        Code("482913", 800);
        Code("111111", 1000);
        Code("48", 1200);
    }

    InputBox Field(string text, string? icon, float y)
    {
        InputBox box = Add(new InputBox(888, 116, 46, "ایمیل", icon) { At = (96, y) });
        box.Input.Value = text;
        return box;
    }

    void Code(string digits, float y)
    {
        CodeBox code = Add(new CodeBox { At = (103, y) });
        // The three codes reach three outcomes: 482913 is accepted, 111111 is complete but
        // refused, and 48 is incomplete, so neither call is made. The handler is set before Writer
        // is added, so it hears the typing.
        code.Changed = () =>
        {
            if (code.Value == "482913")
                code.Accept();
            else if (code.IsComplete)
                code.Refuse();
        };
        code.Add(new Writer(digits));
    }

    sealed class Writer(string digits) : Component
    {
        protected override void Started()
        {
            ((CodeBox)Object).Focus();
            // Goes through the stage's keyboard, so the box has to take the focus first.
            Stage.Keyboard.Type(digits);
        }
    }
}
