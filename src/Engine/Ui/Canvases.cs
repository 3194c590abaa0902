using System.Runtime.InteropServices;

namespace Velkora.Engine.Ui;

/// <summary>All canvases that show, and what is left to lay out before the frame is drawn.</summary>
public sealed class Canvases(Runtime runtime)
{
    /// <summary>Two layouts that never agree wait for the next frame instead of stopping the game.</summary>
    const int MostLayouts = 2000;

    /// <summary>From the rearmost to the one that covers all others.</summary>
    readonly List<Canvas> canvases = [];

    readonly List<RectTransform> waiting = [];
    RectTransform? arranged;

    /// <summary>From the eye to the canvases, in units of the layout.</summary>
    float distance;

    /// <summary>The short name of the language that the game shows ("ja", "zh-TW").</summary>
    public string Language { get; set; } = "en";

    /// <summary>Grows when anything that can be pointed at may lie elsewhere.</summary>
    internal int Version { get; private set; }

    /// <summary>All elements that take touches at a point of the window, the uppermost first.</summary>
    public void Find(Vector2 point, List<Element> found)
    {
        found.Clear();
        for (int i = canvases.Count - 1; i >= 0; i--) canvases[i].Find(point, found);
    }

    /// <summary>The uppermost element that this key presses.</summary>
    internal Element? FindShortcut(Key key)
    {
        for (int i = canvases.Count - 1; i >= 0; i--)
            if (canvases[i].FindShortcut(key) is { } found) return found;
        return null;
    }

    /// <summary>How large something shows that stands so many units before its canvas, as the camera sees it.</summary>
    internal float ScaleAt(float depth) => float.IsFinite(distance) ? distance / Math.Max(1, distance - depth) : 1;

    internal void Add(Canvas canvas)
    {
        canvases.Add(canvas);
        runtime.Stage.Layers.Add(canvas);
        PlaceRootCanvases();
        Version++;
    }

    internal void Remove(Canvas canvas)
    {
        canvases.Remove(canvas);
        runtime.Stage.Layers.Remove(canvas);
        Version++;
    }

    internal void ArrangeLater(RectTransform top)
    {
        if (top != arranged && !waiting.Contains(top)) waiting.Add(top);
    }

    /// <summary>Lays out this rectangle and all below it: first every width, then every height, which may depend on it.</summary>
    internal void Arrange(RectTransform top)
    {
        var before = arranged;
        arranged = top;
        waiting.Remove(top);
        for (int axis = 0; axis < 2; axis++) Arrange(top, axis);
        arranged = before;
    }

    static void Arrange(RectTransform place, int axis)
    {
        if (!LayoutGroup.ControlsSizeOf(place)) place.Fitter?.Fit(place, axis);
        if (place.Layout == null) return;
        place.Layout.LayOutChildren(axis);
        foreach (var child in place.Children)
            if (child is RectTransform { Object.IsLive: true } each) Arrange(each, axis);
    }

    /// <summary>Does the work of all layouts now that they would do at the end of the frame.</summary>
    public void LayOut()
    {
        for (int i = 0; waiting.Count > 0 && i < MostLayouts; i++)
        {
            if (waiting[0].Object.IsLive) Arrange(waiting[0]);
            else waiting.RemoveAt(0);
        }
    }

    /// <summary>Brings everything to where it shows in this frame.</summary>
    internal void Run()
    {
        PlaceRootCanvases();
        LayOut();
        Sort();
        foreach (var canvas in CollectionsMarshal.AsSpan(canvases))
            if (canvas.Refresh()) Version++;
    }

    /// <summary>
    /// A canvas stands where the camera sees just 10 units of the world from top to bottom, and fills the view. So what
    /// flies between the interface and the models simply moves through the world.
    /// </summary>
    internal void PlaceRootCanvases()
    {
        var camera = runtime.Stage.Camera;
        float slope = MathF.Tan((camera?.FieldOfView ?? 30) * MathF.PI / 360);
        bool isFlat = camera is { OrthographicSize: > 0 };
        float away = 5 / slope, unit = (isFlat ? camera!.OrthographicSize * 2 : 10) / Screen.ReferenceHeight;
        distance = isFlat ? float.PositiveInfinity : away / unit;
        var turn = camera?.Transform.Rotation ?? Quaternion.Identity;
        var middle = (camera?.Transform.Position ?? Vector3.Zero) - Vector3.Transform(Vector3.UnitZ, turn) * away;
        var view = new Vector2(Screen.UnitsWide, runtime.Screen.UnitsHigh);
        foreach (var canvas in CollectionsMarshal.AsSpan(canvases))
            if (canvas.ParentCanvas == null) canvas.StandAt(middle, turn, unit, view);
    }

    /// <summary>Few canvases change their order seldom, so they are almost always sorted already.</summary>
    void Sort()
    {
        bool moved = false;
        for (int i = 1; i < canvases.Count; i++)
            for (int j = i; j > 0 && canvases[j].CompareTo(canvases[j - 1]) < 0; j--)
            {
                (canvases[j], canvases[j - 1]) = (canvases[j - 1], canvases[j]);
                moved = true;
            }
        if (!moved) return;
        Version++;
        foreach (var canvas in canvases) runtime.Stage.Layers.Remove(canvas);
        runtime.Stage.Layers.AddRange(canvases);
    }
}
