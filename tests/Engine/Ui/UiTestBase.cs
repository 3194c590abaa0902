namespace Velkora.Engine.Tests.Ui;

/// <summary>
/// A canvas in a window of 540 x 960 points, for a player with a mouse and fingers. Positions are in units from the upper left corner.
/// </summary>
public abstract class UiTestBase : IDisposable
{
    protected UiTestBase()
    {
        Canvas = Host.Runtime.Scenes.Active.Add(new SceneObject("Canvas", transform: new RectTransform())).Add(new Canvas());
        Host.Step();
    }

    protected HeadlessHost Host { get; } = new();
    protected Canvas Canvas { get; }
    protected RectTransform Root => Canvas.Rect;

    public void Dispose()
    {
        Host.Dispose();
        GC.SuppressFinalize(this);
    }

    protected void Down(float x, float y, int pointer = InputState.Mouse) => Point(PointerPhase.Down, x, y, pointer);
    protected void Move(float x, float y, int pointer = InputState.Mouse) => Point(PointerPhase.Move, x, y, pointer);
    protected void Up(float x, float y, int pointer = InputState.Mouse) => Point(PointerPhase.Up, x, y, pointer);

    protected void Tap(float x, float y, int pointer = InputState.Mouse) => Host.Tap(new Vector2(x, y) / 2, pointer);

    protected void Press(Key key, bool control = false, bool shift = false)
    {
        Host.Runtime.Input.Feed(new KeyEvent(key, control, shift));
        Host.Step();
    }

    void Point(PointerPhase phase, float x, float y, int pointer)
    {
        Host.Runtime.Input.Feed(new PointerEvent(pointer, phase, new Vector2(x, y) / 2));
        Host.Step();
    }

    /// <summary>Returns left, top, width and height on the canvas, as in "44 54 270 84".</summary>
    protected string Where(RectTransform place)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        place.GetWorldCorners(corners);
        Vector3 lower = Root.ToLocal(corners[0]), upper = Root.ToLocal(corners[2]);
        return FormattableString.Invariant($"{lower.X + 540:0.#} {960 - upper.Y:0.#} {upper.X - lower.X:0.#} {upper.Y - lower.Y:0.#}")
            .Replace("-0 ", "0 ");
    }
}
