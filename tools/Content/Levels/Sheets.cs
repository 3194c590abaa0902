using SkiaSharp;
using Velkora.Content.Levels.Things;

namespace Velkora.Content.Levels;

public static class Sheets
{
    public static int Run(string[] arguments)
    {
        Directory.CreateDirectory(arguments[0]);
        (string, Func<Block[]>)[] things = [("cottage", Buildings.Cottage), ("house", Buildings.House), ("cat", Animals.Cat), ("fish", Animals.Fish), ("robot", Animals.Robot), ("cake", Animals.Cake), ("car", Vehicles.Car), ("locomotive", Vehicles.Locomotive), ("ship", Vehicles.Ship), ("rocket", Vehicles.Rocket), ("windmill", Buildings.Windmill), ("lighthouse", Buildings.Lighthouse), ("castle", Buildings.Castle)];
        int n = 0;
        SKSurface? sheet = null;
        if (arguments.Length > 1) things = [.. things.Where(t => arguments.Contains(t.Item1))];
        foreach (var (name, make) in things)
        {
            var watch = System.Diagnostics.Stopwatch.StartNew();
            var blocks = make();
            using (var space = new Space())
            {
                var tiles = Cladding.Cover(blocks, space, new(5));
                new Fastening(tiles, space, new(5)).Fasten(0);
                foreach (var tile in tiles) tile.Plate.colors = [.. tile.Plate.screws.Select((_, i) => (MyColor)(i + tile.Plate.screws.Length))];
                Console.WriteLine($"{name}: {tiles.Count} plates, {tiles.Sum(tile => tile.Plate.screws.Length)} screws, {watch.ElapsedMilliseconds} ms");
            }
            var recipe = new LevelRecipe { thing = name, parts = blocks };
            using var studio = new Studio();
            const int Size = 450;
            sheet ??= SKSurface.Create(new SKImageInfo(4 * Size, 4 * Size));
            for (int i = 0; i < 4; i++)
            {
                using var picture = studio.Picture(recipe, Size, -28 + 90 * i, 14 + i % 2 * 12, (0, Color.Hex("#C8DAFF")), (1, Color.Hex("#B4CBFF")));
                sheet.Canvas.DrawImage(SKImage.FromBitmap(picture), i % 4 * Size, n % 4 * Size, SKSamplingOptions.Default);
            }
            if (++n % 4 > 0 && n < things.Length) continue;
            using var file = File.Create(Path.Combine(arguments[0], $"page{(n - 1) / 4}.png"));
            sheet.Snapshot().Encode(SKEncodedImageFormat.Png, 100).SaveTo(file);
        }
        return 0;
    }
}
