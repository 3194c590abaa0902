using System.Runtime.InteropServices;

namespace Velkora.Engine.Ui;

/// <summary>All visible canvases, and the layouts still to run before the frame is drawn.</summary>
public sealed class Canvases(Runtime runtime)
{
    /// <summary>The most layouts that run in one pass, so that two that keep triggering each other can't hang the game.</summary>
    const int MaxLayouts = 2000;

    /// <summary>Sorted from back to front.</summary>
    readonly List<Canvas> canvases = [];

    readonly List<RectTransform> pending = [];
    RectTransform? arranging;

    /// <summary>The distance from the camera to the canvases, in layout units. Infinite for an orthographic camera.</summary>
    float distance;

    /// <summary>The code of the game's current language ("ja", "zh-TW").</summary>
    public string Language { get; set; } = "en";

    /// <summary>Increases whenever anything that can be pointed at may have moved.</summary>
    internal int Version { get; private set; }

    /// <summary>Finds all elements that receive touches at a point of the window, topmost first.</summary>
    public void Find(Vector2 point, List<Element> found)
    {
        found.Clear();
        for (int i = canvases.Count - 1; i >= 0; i--) canvases[i].Find(point, found);
    }

    /// <summary>Returns the topmost element that has this key as its shortcut.</summary>
    internal Element? FindShortcut(Key key)
    {
        for (int i = canvases.Count - 1; i >= 0; i--)
            if (canvases[i].FindShortcut(key) is { } found) return found;
        return null;
    }

    /// <summary>Returns the scale at which the camera sees something that is this many layout units in front of its canvas.</summary>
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
        if (top != arranging && !pending.Contains(top)) pending.Add(top);
    }

    /// <summary>
    /// Lays out a rectangle and the layouts nested in it, except inside children without a layout: first all widths, then all
    /// heights, which may depend on the widths.
    /// </summary>
    internal void Arrange(RectTransform top)
    {
        var before = arranging;
        arranging = top;
        pending.Remove(top);
        for (int axis = 0; axis < 2; axis++) Arrange(top, axis);
        arranging = before;
    }

    static void Arrange(RectTransform rect, int axis)
    {
        if (!LayoutGroup.ControlsSizeOf(rect)) rect.Fitter?.Fit(rect, axis);
        if (rect.Layout == null) return;
        rect.Layout.LayOutChildren(axis);
        foreach (var child in rect.Children)
            if (child is RectTransform { Object.IsLive: true } each) Arrange(each, axis);
    }

    /// <summary>Runs all pending layouts now instead of at the end of the frame.</summary>
    public void LayOut()
    {
        for (int i = 0; pending.Count > 0 && i < MaxLayouts; i++)
        {
            if (pending[0].Object.IsLive) Arrange(pending[0]);
            else pending.RemoveAt(0);
        }
    }

    /// <summary>Lays out, sorts and updates all canvases for this frame.</summary>
    internal void Run()
    {
        PlaceRootCanvases();
        LayOut();
        Sort();
        foreach (var canvas in CollectionsMarshal.AsSpan(canvases))
            if (canvas.Refresh()) Version++;
    }

    /// <summary>
    /// Puts the root canvases where a perspective camera sees exactly 10 world units over the height of a 9:16 view, and makes
    /// them fill the view. That way, things that fly between the UI and the models can simply move through the world.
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
            if (canvas.ParentCanvas == null) canvas.PlaceAt(middle, turn, unit, view);
    }

    /// <summary>An insertion sort, because there are few canvases and they are almost always in order already.</summary>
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
