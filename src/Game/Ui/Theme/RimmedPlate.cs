using SkiaSharp;

namespace Velkora.Game.Ui;

/// <summary>A plate with a rim of another colour, which may have a lip of its own. The rim is outside the rectangle.</summary>
public sealed record RimmedPlate(Plate Inner, Band Rim) : ILook
{
    /// <summary>How far the lip shows below the rim.</summary>
    public float Lip { get; init; }
    public Color LipColor { get; init; }
    public Shadow Shadow { get; init; }

    Plate Around => new(Rim.Color, Inner.Radius + Rim.Width) { Lip = new(Lip, LipColor), Shadow = Shadow };

    public Edges Overflow
    {
        get
        {
            var around = Around.Overflow;
            return new(around.Left + Rim.Width, around.Top + Rim.Width, around.Right + Rim.Width, around.Bottom + Rim.Width);
        }
    }

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        canvas.Save();
        canvas.Translate(-Rim.Width, -Rim.Width);
        Around.Paint(canvas, size + new Vector2(2 * Rim.Width));
        canvas.Restore();
        Inner.Paint(canvas, size);
    }

    /// <summary>Returns the same look with another corner radius.</summary>
    public RimmedPlate Round(float radius) => this with { Inner = Inner with { Radius = radius } };
}
