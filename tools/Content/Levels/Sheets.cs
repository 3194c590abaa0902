using SkiaSharp;
using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>Writes pictures for people to look at: pages of twenty levels in four views, and each level from all sides.</summary>
public static class Sheets
{
    const int Gap = 16, OnPage = 20;
    const string OnlyPages = "--pages";

    static readonly (string High, string Low)[] backgrounds =
        [("#CFDFFF", "#AFC8FF"), ("#DDF3E4", "#BFE8D0"), ("#FFEBD2", "#FFDDB5"), ("#EADFFF", "#D6C6FB")];

    /// <summary>The four views, in the order in which a toy comes apart. Undone is the share of screws that are gone.</summary>
    static readonly (string Name, float Yaw, float Undone)[] views =
        [("", 28, 0), ("_back", 208, 0), ("_half", 28, 0.5f), ("_bare", 28, 1)];

    public static int Run(string[] arguments)
    {
        if (arguments.Length == 0)
            throw new ArgumentException($"Usage: sheets DIR [LEVELS, such as 7 21-40] [{OnlyPages}]");
        string folder = Directory.CreateDirectory(arguments[0]).FullName;
        foreach (var page in Plan.Named([.. arguments[1..].Except([OnlyPages])]).GroupBy(plan => (plan.Number - 1) / OnPage + 1))
        {
            var cards = page.Select(plan => Shoot(plan, arguments.Contains(OnlyPages) ? null : folder)).ToList();
            foreach (var (i, view) in views.Index())
                Save([.. cards.Select(card => card[i])], 5, Path.Combine(folder, $"page_{page.Key}{view.Name}.png"));
        }
        return 0;
    }

    /// <summary>Returns the level's card for each view. If there is a folder, also writes a sheet of the level to it.</summary>
    static List<SKBitmap> Shoot(Plan plan, string? folder)
    {
        const int Sides = 6, Size = 500;
        using var studio = new Studio(Json.Read<LevelData>(Sources.Content.Bytes(LevelFiles.FileOf(plan.Number))).model);
        var (high, low) = backgrounds[plan.Number % backgrounds.Length];
        string title = $"{plan.Number}  {char.ToUpperInvariant(plan.Name[0])}{plan.Name[1..]}";
        var sides = Enumerable.Range(0, folder == null ? 0 : Sides)
            .Select(side => studio.Take(Size, Size, 28 + 360 / Sides * side, side % 2 == 0 ? 14 : 30))
            .ToList();
        var cards = new List<SKBitmap>();
        foreach (var (_, yaw, undone) in views)
        {
            studio.RemovePlates(undone);
            cards.Add(studio.Take(400, 440, yaw, 15, title, [(0, Color.Hex(high)), (1, Color.Hex(low))]));
            if (folder != null && undone > 0) sides.Add(studio.Take(Size, Size, yaw, 14));
        }
        if (folder != null) Save(sides, 4, Path.Combine(folder, $"level_{plan.Number}.png"));
        return cards;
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
