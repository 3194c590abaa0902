using System.Globalization;
using System.Xml.Linq;
using SkiaSharp;

namespace Velkora.Engine.Drawing;

/// <summary>
/// Reads the subset of SVG that the game's art uses: paths in plain colours and gradients, and groups of them. Throws for
/// anything else, so that no part of a picture goes missing unnoticed.
/// </summary>
sealed class SvgReader
{
    /// <summary>The attributes that each element may have, besides its id.</summary>
    static readonly Dictionary<string, string[]> Known = new()
    {
        ["svg"] = ["version", "width", "height", "viewBox"],
        ["g"] = ["transform"],
        ["path"] = ["d", "transform", "opacity", "fill", "fill-rule", "stroke", "stroke-width", "stroke-linejoin", "stroke-linecap"],
        ["linearGradient"] = ["gradientUnits", "x1", "y1", "x2", "y2"],
        ["radialGradient"] = ["gradientUnits", "cx", "cy", "r"],
        ["stop"] = ["offset", "stop-color", "stop-opacity"],
    };

    readonly Dictionary<string, SKShader> gradients = [];
    readonly SKCanvas canvas;

    SvgReader(SKCanvas canvas) => this.canvas = canvas;

    public static SKPicture Read(Stream file)
    {
        var root = XDocument.Load(file).Root!;
        foreach (var element in root.DescendantsAndSelf()) Check(element);
        float[] view = Numbers(root.Attribute("viewBox")?.Value ?? throw new InvalidDataException("It has no viewBox."));
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(SKRect.Create(view[0], view[1], view[2], view[3]));
        new SvgReader(canvas).Draw(root);
        return recorder.EndRecording();
    }

    static void Check(XElement element)
    {
        string name = element.Name.LocalName;
        string[] known = ["id", .. Known.GetValueOrDefault(name, [])];
        var unknown = element.Attributes()
            .FirstOrDefault(attribute => !attribute.IsNamespaceDeclaration && !known.Contains(attribute.Name.LocalName));
        if (unknown != null)
            throw new InvalidDataException(
                $"\"{unknown.Name.LocalName}\" of a {name} can't be drawn. Use paths, groups and gradients.");
    }

    void Draw(XElement parent)
    {
        foreach (var element in parent.Elements())
        {
            canvas.Save();
            canvas.Concat(Transform(element));
            switch (element.Name.LocalName)
            {
                case "defs" or "g": Draw(element); break;
                case "linearGradient" or "radialGradient": gradients[$"url(#{element.Attribute("id")?.Value})"] = Gradient(element); break;
                case "path": DrawPath(element); break;
                default:
                    throw new InvalidDataException($"A {element.Name.LocalName} can't be drawn. Use paths, groups and gradients.");
            }
            canvas.Restore();
        }
    }

    void DrawPath(XElement element)
    {
        using var path = SKPath.ParseSvgPathData(element.Attribute("d")?.Value) ?? throw new InvalidDataException("A path has no shape.");
        if (Text(element, "fill-rule") == "evenodd") path.FillType = SKPathFillType.EvenOdd;
        string fill = Text(element, "fill", "#000000"), stroke = Text(element, "stroke", "none");
        float opacity = Number(element, "opacity", 1);
        using var paint = new SKPaint
        {
            IsAntialias = true,
            StrokeWidth = Number(element, "stroke-width", 1),
            StrokeJoin = Enum.Parse<SKStrokeJoin>(Text(element, "stroke-linejoin", "miter"), ignoreCase: true),
            StrokeCap = Enum.Parse<SKStrokeCap>(Text(element, "stroke-linecap", "butt"), ignoreCase: true),
        };

        bool layered = opacity < 1 && fill != "none" && stroke != "none";
        if (layered) canvas.SaveLayer(new SKPaint { ColorF = new(0, 0, 0, opacity) });
        Pass(SKPaintStyle.Fill, fill);
        Pass(SKPaintStyle.Stroke, stroke);
        if (layered) canvas.Restore();

        void Pass(SKPaintStyle style, string color)
        {
            if (color == "none") return;
            paint.Style = style;
            paint.Shader = color[0] == '#' ? null : gradients[color];
            var plain = color[0] == '#' ? Color.Hex(color) : Color.Black;
            paint.ColorF = new(plain.R, plain.G, plain.B, layered ? 1 : opacity);
            canvas.DrawPath(path, paint);
        }
    }

    static SKShader Gradient(XElement element)
    {
        if (Text(element, "gradientUnits") != "userSpaceOnUse")
            throw new InvalidDataException("A gradient's gradientUnits must be \"userSpaceOnUse\".");
        var stops = element.Elements().ToList();
        var colors = stops
            .Select(stop => SKColor.Parse(Text(stop, "stop-color")).WithAlpha((byte)(Number(stop, "stop-opacity", 1) * 255)))
            .ToArray();
        float[] offsets = [.. stops.Select(stop => Number(stop, "offset"))];
        return element.Name.LocalName == "radialGradient"
            ? SKShader.CreateRadialGradient(Point("cx", "cy"), Number(element, "r"), colors, offsets, SKShaderTileMode.Clamp)
            : SKShader.CreateLinearGradient(Point("x1", "y1"), Point("x2", "y2"), colors, offsets, SKShaderTileMode.Clamp);

        SKPoint Point(string x, string y) => new(Number(element, x), Number(element, y));
    }

    static SKMatrix Transform(XElement element)
    {
        var whole = SKMatrix.Identity;
        string[] parts = Text(element, "transform").Split(')', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        foreach (string part in parts)
        {
            int open = part.IndexOf('(');
            whole = whole.PreConcat((part[..open], Numbers(part[(open + 1)..])) switch
            {
                ("translate", [var x, var y]) => SKMatrix.CreateTranslation(x, y),
                ("scale", [var both]) => SKMatrix.CreateScale(both, both),
                ("scale", [var x, var y]) => SKMatrix.CreateScale(x, y),
                ("rotate", [var angle]) => SKMatrix.CreateRotationDegrees(angle),
                ("rotate", [var angle, var x, var y]) => SKMatrix.CreateRotationDegrees(angle, x, y),
                ("matrix", [var a, var b, var c, var d, var e, var f]) => new(a, c, e, b, d, f, 0, 0, 1),
                _ => throw new InvalidDataException($"The transform \"{part})\" isn't supported."),
            });
        }
        return whole;
    }

    static string Text(XElement element, string name, string without = "") => element.Attribute(name)?.Value ?? without;
    static float Number(XElement element, string name, float without = 0) =>
        element.Attribute(name) is { } found ? float.Parse(found.Value, CultureInfo.InvariantCulture) : without;
    static float[] Numbers(string text)
    {
        string[] numbers = text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        return [.. numbers.Select(number => float.Parse(number, CultureInfo.InvariantCulture))];
    }
}
