using SkiaSharp;

namespace Velkora.Game.App.Loading;

/// <summary>
/// Hides the scenes while they change, and keeps the player's fingers off them. The first load of a run also shows the
/// game's name and how far it got.
/// </summary>
public sealed class LoadingCover : Element, IUpdate
{
    static readonly SKColor[] ground = [new(0xFF7FA6FB), new(0xFFB9D0FF), new(0xFFE6DCFB)];
    static readonly Color outline = Color.Hex("#35237F");

    readonly TextBlock title = new() { Text = "Velkora 3D", Style = new(136) { Outline = 11, Drop = 9, OutlineColor = outline } };
    readonly TextBlock text = new() { Style = new(50) { Outline = 6, Drop = 5, OutlineColor = outline } };
    float target, shown;

    LoadingCover() => TakesTouches = true;

    public bool ShowsProgress { get; set; }

    public static LoadingCover Build()
    {
        var place = new SceneObject("LoadingCover", transform: new RectTransform()) { Active = false };
        place.Add(new Canvas { Order = int.MaxValue, FillsWindow = true });
        return place.Add(new LoadingCover());
    }

    /// <summary>Nobody knows how long it will take, so the number just goes on, and never gets to the end.</summary>
    public void Update()
    {
        if (!ShowsProgress) return;
        target = Math.Min(target + 0.02f, 0.99f);
        shown = Math.Min(target, shown + 2 * Runtime.Clock.RealDelta);
        Say($"Loading {shown * 100:0}%");
    }

    protected override void Paint(SKCanvas canvas, Vector2 size)
    {
        using var sky = SKShader.CreateLinearGradient(default, new(0, size.Y), ground, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = sky };
        canvas.DrawRect(0, 0, size.X, size.Y, paint);
        if (ShowsProgress) Center(title, -500);
        Center(text, 800);

        void Center(TextBlock block, float y) => block.Paint(canvas, (size - block.Size with { Y = 0 }) / 2 + new Vector2(0, y));
    }

    protected override void OnEnable()
    {
        target = shown = 0;
        Say("Loading");
    }

    void Say(string words)
    {
        if (text.Text == words) return;
        text.Text = words;
        Repaint();
    }
}
