using SkiaSharp;

namespace Velkora.Game.Events;

/// <summary>The volcano against the evening sky, with the lava in front of it. It fills any width.</summary>
/// <param name="Top">The distance from the upper edge to the start of the picture, which measures 1080 × 1920 before scaling.</param>
sealed record LavaBackground(float Top = 0, float Scale = 1) : ILook
{
    const float Horizon = 646, Crater = Horizon - 298, Far = 4000;

    static readonly (float, Color)[] sky = Evenly("#2B1C6B", "#6A3AA8", "#E2597E", "#FFB25E");
    static readonly (float, Color)[] lava = Evenly("#FFC04A", "#FF7F27", "#EA4630", "#B32750");

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        canvas.ClipRect(new(0, 0, size.X, size.Y));
        canvas.Translate(size.X / 2, Top);
        canvas.Scale(Scale);
        using var brush = new Brush(canvas);
        brush.Shaded($"M{-Far} {-Far}H{Far}V{Horizon + 2}H{-Far}Z", 0, Horizon + 20, sky);
        Spotlight.Paint(canvas, new(0, Crater), new(420), Color.Hex("#FFC878D9"));
        foreach (var (x, height) in new[] { (-420, 150), (445, 180), (-960, 210), (1010, 140), (-1500, 160), (1560, 200) })
            brush.Shaded(Hill(x, 320, height), Horizon - 200, Horizon, Evenly("#5A3AA6", "#8C3E8E"));
        PaintVolcano(brush);
        brush.Shaded($"M{-Far} {Horizon}H{Far}V{Far}H{-Far}Z", Horizon, Screen.ReferenceHeight, lava);
        brush.Line($"M{-Far} {Horizon + 4}H{Far}", 10, Color.Hex("#FFF0A8"));
        PaintRipples(brush, size.X / 2 / Scale);
    }

    static void PaintVolcano(Brush brush)
    {
        brush.Shaded(Hill(0, 400, 300), Crater, Horizon, Evenly("#7A4BC4", "#4B2A8C"));
        string flow = $"M-64 {Crater}H64c16 30 4 120 -28 102c-16 -12 -16 90 -40 84c-20 -6 -12 -102 -32 -96c-24 12 -40 -54 -28 -90Z";
        brush.Shaded(flow, Crater, Horizon, Evenly("#FFF0A0", "#FF8A2A"));
        brush.Oval(0, Crater, 66, 12, Color.Hex("#FFF3B0"));
    }

    /// <summary>Paints ripples that get larger towards the viewer. They are in the same places in every window.</summary>
    static void PaintRipples(Brush brush, float reach)
    {
        const int Rows = 46, Wide = 1080;
        var random = new RandomSource(5);
        for (int row = 0; row < Rows; row++)
        {
            float near = MathF.Pow((float)row / Rows, 1.25f), y = Horizon + 34 + near * 1200, size = 0.35f + near * 0.95f;
            float first = random.Range(0f, Wide), width = random.Range(60f, 150f) * size;
            for (float x = first - Wide * MathF.Ceiling(reach / Wide + 1); x - width < reach; x += Wide)
                if (row % 3 > 0) brush.Line($"M{x - width} {y}q{width / 2} {-14 * size} {width} 0t{width} 0", 9 * size, Ripple);
                else
                {
                    brush.Oval(x, y, width * 0.7f, width * 0.2f, Color.Hex("#8E1F4E52"));
                    brush.Oval(x, y - 5 * size, width * 0.7f, width * 0.2f, Color.Hex("#FFB13D80"));
                }
        }
    }

    static Color Ripple => Color.Hex("#FFE07A66");

    static string Hill(float x, float wide, float high) =>
        $"M{x - wide} {Horizon + 30}C{x - wide * 0.5f} {Horizon - high * 0.2f} {x - wide * 0.3f} {Horizon - high} " +
        $"{x - wide * 0.16f} {Horizon - high}H{x + wide * 0.16f}C{x + wide * 0.3f} {Horizon - high} " +
        $"{x + wide * 0.5f} {Horizon - high * 0.2f} {x + wide} {Horizon + 30}Z";

    static (float, Color)[] Evenly(params string[] colors) =>
        [.. colors.Select((color, i) => (i / (colors.Length - 1f), Color.Hex(color)))];
}
