using SkiaSharp;
using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>Pictures for people: one with all levels, and one of each from all sides.</summary>
public static class Sheets
{
    const int Gap = 16;

    static readonly (string High, string Low)[] grounds =
        [("#CFDFFF", "#AFC8FF"), ("#DDF3E4", "#BFE8D0"), ("#FFEBD2", "#FFDDB5"), ("#EADFFF", "#D6C6FB")];

    public static int Run(string[] arguments)
    {
        if (arguments.Length == 0)
            throw new ArgumentException("Name the folder for the pictures, then, if you like, the numbers of levels.");
        var (folder, wanted) = (Directory.CreateDirectory(arguments[0]).FullName, arguments[1..]);
        var cards = new List<SKBitmap>();
        for (int number = 1; Sources.Content.Has(Maker.FileOf(number)); number++)
        {
            if (wanted.Length > 0 && !wanted.Contains($"{number}")) continue;
            var model = Json.Read<LevelData>(Sources.Content.Bytes(Maker.FileOf(number))).model;
            using var studio = new Studio(model);
            var (high, low) = grounds[(number + number / 4) % grounds.Length];
            string title = $"{number}  {char.ToUpperInvariant(model.thing[0])}{model.thing[1..]}";
            cards.Add(studio.Take(460, 500, 28, 15, title, [(0, Color.Hex(high)), (1, Color.Hex(low))]));
            var sides = Enumerable.Range(0, 6).Select(side => studio.Take(600, 600, 28 + 60 * side, side % 2 == 0 ? 14 : 30)).ToList();
            Save(sides, 3, Path.Combine(folder, $"level_{number}.png"));
        }
        Save(cards, 4, Path.Combine(folder, "levels.png"));
        return 0;
    }

    static void Save(List<SKBitmap> pictures, int columns, string file)
    {
        var (width, height) = (pictures[0].Width + Gap, pictures[0].Height + Gap);
        int across = Math.Min(columns, pictures.Count), down = (pictures.Count + columns - 1) / columns;
        using var sheet = SKSurface.Create(new SKImageInfo(across * width + Gap, down * height + Gap));
        sheet.Canvas.Clear(new(0xFFF4F7FF));
        for (int i = 0; i < pictures.Count; i++)
        {
            sheet.Canvas.Save();
            sheet.Canvas.Translate(Gap + i % columns * width, Gap + i / columns * height);
            sheet.Canvas.ClipRoundRect(new(new(0, 0, pictures[i].Width, pictures[i].Height), 28), antialias: true);
            using var image = SKImage.FromBitmap(pictures[i]);
            sheet.Canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default);
            sheet.Canvas.Restore();
            pictures[i].Dispose();
        }
        using var stream = File.Create(file);
        using var picture = sheet.Snapshot();
        picture.Encode(SKEncodedImageFormat.Png, 100).SaveTo(stream);
    }
}
