using System.Net;

namespace Velkora.Content.Gallery;

/// <summary>The page that shows all pictures in a folder: a row for each name, a column for each language and size.</summary>
static class GalleryPage
{
    const string Head = """
        <!doctype html>
        <meta charset="utf-8">
        <title>Velkora 3D: gallery</title>
        <style>
        body { margin: 0; background: #2a2346; color: #fff; font: 16px sans-serif; }
        table { border-spacing: 12px; }
        th { position: sticky; top: 0; padding: 8px; background: #2a2346; }
        th:first-child, td:first-child { position: sticky; left: 0; background: #2a2346; vertical-align: top; text-align: left; }
        img { display: block; height: 78vh; border-radius: 8px; }
        </style>
        """;

    public static string Write(string folder)
    {
        var sets = Directory.GetDirectories(folder).Select(set => Path.GetFileName(set)!).Order(StringComparer.Ordinal).ToList();
        var names = sets.SelectMany(set => Directory.GetFiles(Path.Combine(folder, set), "*.png"))
            .Select(file => Path.GetFileNameWithoutExtension(file)!).Distinct().Order(StringComparer.Ordinal);
        string heads = string.Concat(sets.Select(set => $"<th>{WebUtility.HtmlEncode(set)}</th>"));
        return $"{Head}\n<table>\n<tr><th></th>{heads}</tr>\n{string.Join('\n', names.Select(Row))}\n</table>\n";

        string Row(string name) =>
            $"<tr><td>{WebUtility.HtmlEncode(name)}</td>{string.Concat(sets.Select(set => Cell(folder, set, name)))}</tr>";
    }

    static string Cell(string folder, string set, string name)
    {
        if (!File.Exists(Path.Combine(folder, set, $"{name}.png"))) return "<td></td>";
        string address = $"{Uri.EscapeDataString(set)}/{Uri.EscapeDataString(name)}.png";
        return $"<td><img loading=\"lazy\" src=\"{address}\" alt=\"{WebUtility.HtmlEncode(name)}\"></td>";
    }
}
