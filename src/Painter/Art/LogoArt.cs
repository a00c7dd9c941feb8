/*
 * Loads logo.svg once, when the class is first used, and turns it into layers that Logo replays in
 * document order under one transform. Read resolves references to the defs, ToGradient builds
 * vertical gradients, and Text and Number supply defaults for missing attributes. Only the few SVG
 * features read here have any effect.
 */
using System.Globalization;
using System.Xml.Linq;

namespace Fortress.Painter.Art;

/// <summary>Draws logo.svg. It holds only paths in drawing order, each filled or stroked in one colour or a vertical gradient.</summary>
public static class LogoArt
{
    sealed record Layer(SKPath Path, Ink Ink, float Width, float Blur);

    static readonly XNamespace Svg = "http://www.w3.org/2000/svg";
    /// <summary>
    /// This must stay below the Svg field: static fields are set in written order, and Read needs
    /// the namespace.
    /// </summary>
    static readonly Layer[] Layers = Read(XDocument.Load(Folder.Own("logo.svg")).Root!);

    /// <summary>The logo around its middle; at scale 1 it is 1040 wide.</summary>
    public static void Logo(this SKCanvas canvas, float x, float y, float scale)
    {
        using var place = canvas.At(x, y, scale);
        foreach (Layer layer in Layers)
        {
            // Width decides between stroke and fill, so a filled path in the file must not carry a
            // stroke-width above 0.
            if (layer.Width > 0)
                canvas.Line(layer.Path, layer.Width, layer.Ink, layer.Blur);
            else
                canvas.Fill(layer.Path, layer.Ink, layer.Blur);
        }
    }

    static Layer[] Read(XElement root)
    {
        XElement definitions = root.Element(Svg + "defs")!;
        // Ids must be unique, since a duplicate key throws; two definitions without an id would
        // clash as "#".
        Dictionary<string, XElement> named = definitions.Elements().ToDictionary(element => "#" + Text(element, "id"));

        Layer ToLayer(XElement element)
        {
            // A use element borrows only the outline; its paint, fill rule and y offset are read
            // from the element itself.
            XElement outline = element.Name == Svg + "use" ? named[Text(element, "href")] : element;
            SKPath path = Shapes.Svg(Text(outline, "d")).Placed(0, Number(element, "y"));
            if (Text(element, "fill-rule") == "evenodd")
                path.FillType = SKPathFillType.EvenOdd;

            string kind = Text(element, "fill") == "none" ? "stroke" : "fill";
            string paint = Text(element, kind);
            // Cutting 4 characters in front and 1 behind turns "url(#gold)" into "#gold", the form
            // of the keys in named.
            Ink ink = paint.StartsWith("url(")
                ? ToGradient(named[paint[4..^1]])
                : Hex(paint).Fade(Number(element, kind + "-opacity", 1));
            return new Layer(path, ink, Number(element, "stroke-width"), Text(element, "filter") == "" ? 0 : 18);
        }

        return [.. root.Elements().Where(element => element.Name == Svg + "path" || element.Name == Svg + "use").Select(ToLayer)];
    }

    static Ink ToGradient(XElement gradient)
    {
        XElement[] stops = [.. gradient.Elements()];
        // Offsets must be plain numbers such as 0.5; "50%" would fail to parse.
        return Down([.. stops.Select(stop => Hex(Text(stop, "stop-color")).Fade(Number(stop, "stop-opacity", 1)))])
            .At([.. stops.Select(stop => Number(stop, "offset"))])
            .Between(Number(gradient, "y1"), Number(gradient, "y2"));
    }

    static string Text(XElement element, string attribute) => element.Attribute(attribute)?.Value ?? "";

    /// <summary>
    /// The invariant culture keeps "0.5" a half on systems that write decimals with a comma.
    /// </summary>
    static float Number(XElement element, string attribute, float otherwise = 0) =>
        element.Attribute(attribute) is XAttribute found ? float.Parse(found.Value, CultureInfo.InvariantCulture) : otherwise;
}
