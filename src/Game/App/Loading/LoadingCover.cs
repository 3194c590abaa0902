using SkiaSharp;
using Velkora.Engine.Text;

namespace Velkora.Game.App.Loading;

/// <summary>Hides the scenes while they change. The first load of a run also shows the game's name and how far it got.</summary>
public sealed class LoadingCover : Component, IUpdate, ILayer
{
    static readonly SKColor[] ground = [new(0xFF7FA6FB), new(0xFFB9D0FF), new(0xFFE6DCFB)];
    static readonly Color outline = Color.Hex("#35237F");

    readonly TextBlock title = new() { Text = "Velkora 3D", Style = new(136) { Outline = 11, Drop = 9, OutlineColor = outline } };
    readonly TextBlock text = new() { Style = new(50) { Outline = 6, Drop = 5, OutlineColor = outline } };
    float target, shown;

    public bool ShowsProgress { get; set; }

    public int Order => int.MaxValue;
    public int Version { get; private set; }
    public SKRect Bounds => new(0, 0, Runtime.Screen.Width, Runtime.Screen.Height);
    public Matrix3x2 Placement => Matrix3x2.Identity;
    public float Opacity => 1;
    public SKRect? Clip => null;
    public SKRect ChangedSince(int version) => Bounds;

    /// <summary>Nobody knows how long it will take, so the number just goes on, and never gets to the end.</summary>
    public void Update()
    {
        if (!ShowsProgress) return;
        target = Math.Min(target + 0.02f, 0.99f);
        shown = Math.Min(target, shown + 2 * Runtime.Clock.RealDelta);
        Say($"Loading {shown * 100:0}%");
    }

    public void Paint(SKCanvas canvas)
    {
        using var sky = SKShader.CreateLinearGradient(default, new(0, Bounds.Height), ground, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = sky };
        canvas.DrawRect(Bounds, paint);
        canvas.Translate(Bounds.MidX, Bounds.MidY);
        canvas.Scale(Runtime.Screen.PointsPerUnit);
        if (ShowsProgress) Center(title, -500);
        Center(text, 800);

        void Center(TextBlock block, float y) => block.Paint(canvas, new(-block.Size.X / 2, y));
    }

    protected override void OnEnable()
    {
        target = shown = 0;
        Say("Loading");
        Runtime.Stage.Layers.Add(this);
    }

    protected override void OnDisable() => Runtime.Stage.Layers.Remove(this);

    void Say(string words)
    {
        if (text.Text == words) return;
        text.Text = words;
        Version++;
    }
}
