namespace Velkora.Game.Events;

/// <summary>Divides a progress bar into equal steps. The lines are anchored to fractions of its width and need no layout pass.</summary>
public sealed class ProgressDividerSpawner : Component
{
    /// <summary>The parent of the lines. It must have no other children.</summary>
    public RectTransform? lineDecorParent;

    public Func<RectTransform, RectTransform> lineTemplate =
        parent => parent.AddShape(new Plate(Palette.VioletEdge.WithAlpha(0.55f), 0), Place.Left(5)).Rect;

    public static ProgressDividerSpawner On(ProgressControl bar) =>
        bar.Object.Add(new ProgressDividerSpawner { lineDecorParent = bar.progressSlider!.Rect.Add(Place.Fill(), "Lines") });

    public void SetLineDecorParent(RectTransform parent) => lineDecorParent = parent;

    /// <summary>Places the lines between the segments. Surplus lines are hidden.</summary>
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
