namespace Velkora.Game.Events;

/// <summary>Parts a bar into even steps. Its lines hang on shares of the width, so they need no layout.</summary>
public sealed class ProgressDividerSpawner : Component
{
    /// <summary>Holds the lines, and nothing else.</summary>
    public RectTransform? lineDecorParent;

    public Func<RectTransform, RectTransform> lineTemplate =
        parent => parent.AddShape(new Plate(Palette.VioletEdge.WithAlpha(0.55f), 0), Place.Left(5)).Rect;

    public static ProgressDividerSpawner On(ProgressControl bar) =>
        bar.Object.Add(new ProgressDividerSpawner { lineDecorParent = bar.progressSlider!.Rect.Add(Place.Fill(), "Lines") });

    public void SetLineDecorParent(RectTransform parent) => lineDecorParent = parent;

    /// <summary>Lines that are too many are kept out of sight.</summary>
    public void Build(int segmentCount)
    {
        if (segmentCount < 1 || lineDecorParent == null) return;
        lineDecorParent.Object.Get<LayoutGroup>()?.Enabled = false;
        EnsureDividerPool(segmentCount - 1);
        foreach (var (index, line) in lineDecorParent.Children.Cast<RectTransform>().Index())
        {
            float share = (index + 1f) / segmentCount;
            line.Object.Active = share < 1;
            line.Place = line.Place with { AnchorMin = new(share, 0), AnchorMax = new(share, 1), Position = default };
        }
    }

    public void EnsureDividerPool(int requiredCount)
    {
        while (lineDecorParent?.Children.Count < requiredCount) lineTemplate(lineDecorParent).Object.Name = "LineDecor (Clone)";
    }
}
