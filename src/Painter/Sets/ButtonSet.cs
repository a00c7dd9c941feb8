namespace Fortress.Painter.Sets;

/// <summary>Buttons in every tone, at rest and pressed; slate is the disabled one. Text and icon lie on the face.</summary>
public static class ButtonSet
{
    /// <summary>A kind of button: the box it is painted in, and how much of its ends stays unstretched.</summary>
    sealed record Kind(string Folder, SKRect Box, float Ends, Action<SKCanvas, SKRect, Tone, bool> Draw);

    static readonly Kind[] Kinds =
    [
        new("buttons", Box(0, 0, 240, 80), 34, (canvas, box, tone, pressed) => canvas.Button(box, tone, 10, 22, pressed)),
        new("buttons-large", Box(0, 0, 400, 148), 52, (canvas, box, tone, pressed) => canvas.Button(box, tone, 16, 38, pressed)),
        new("buttons-square", Box(0, 0, 116, 124), 0, (canvas, box, tone, pressed) => canvas.Button(box, tone, 10, 37, pressed)),
        new("buttons-main", Box(0, 0, 540, 168), 64, (canvas, box, tone, pressed) => canvas.MainButton(box, tone, tone == Tone.Gold, pressed)),
    ];

    /// <summary>The strong button of a screen goes on, buys with coins or with gems, or can't be used now.</summary>
    static readonly Tone[] MainTones = [Tone.Gold, Tone.Green, Tone.Teal, Tone.Slate];

    public static IEnumerable<Picture> All =>
    [
        .. from kind in Kinds
           from tone in Tone.All
           where kind.Folder != "buttons-main" || MainTones.Contains(tone)
           from pressed in (bool[])[false, true]
           select new Picture($"{kind.Folder}/{tone.Name}{(pressed ? "-pressed" : "")}", kind.Box,
               canvas => kind.Draw(canvas, kind.Box, tone, pressed))
           {
               Room = 90,
               Slice = kind.Ends > 0 ? Slice.Ends(kind.Ends) : null,
           },
        new("buttons/plus", Box(0, 0, 56, 62), canvas => canvas.PlusButton(Box(0, 0, 56, 62))),
    ];
}
