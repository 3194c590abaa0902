using SkiaSharp;

namespace Velkora.Game.Ui;

/// <summary>An on/off switch: a screw's head on a track that turns green.</summary>
/// <param name="Share">How far the switch is on, from 0 to 1.</param>
public sealed record SwitchLook(float Share) : ILook
{
    const float Knob = 80;

    static readonly Color offRim = Color.Hex("#8B7FB4"), onRim = Color.Hex("#2A7F2E");

    public Edges Overflow => new(5, 5, 5, 12);

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        var rim = offRim.Mix(onRim, Share);
        var off = Color.Hex("#C6BEDD");
        var ground = new Shade(off.Mix(Color.Hex("#4FC531"), Share), off.Mix(Color.Hex("#86DD4E"), Share));
        new Plate(ground, size.Y / 2) { Edge = new(5, rim), Upper = new(8, Palette.Night.WithAlpha(0.16f)) }.Paint(canvas, size);

        canvas.Translate(4 + Share * (size.X - Knob - 8), -2);
        new Plate(new Shade(Color.White, Color.Hex("#EAE3FA")), Knob / 2)
        {
            Lip = new(7, Color.Hex("#A99DCF").Mix(Color.Hex("#BFD3B0"), Share)),
            Edge = new(5, rim),
        }.Paint(canvas, new(Knob));

        canvas.RotateDegrees(45 * Share, Knob / 2, Knob / 2);
        using var paint = new SKPaint
        {
            IsAntialias = true,
            StrokeWidth = 10,
            StrokeCap = SKStrokeCap.Round,
            ColorF = Color.Hex("#B3A8D4").Mix(Color.Hex("#6CCB4E"), Share).ToSkia(),
        };
        canvas.DrawLine(31, 31, 49, 49, paint);
        canvas.DrawLine(49, 31, 31, 49, paint);
    }
}
