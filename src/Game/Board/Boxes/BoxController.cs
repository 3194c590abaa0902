namespace Velkora.Game.Board;

/// <summary>Slides the boxes into view from both sides.</summary>
public sealed class BoxController : Component
{
    const float Away = 1000, SlideTime = 0.8f, Stagger = 0.1f;

    Box[] boxes = [];

    public void SortBoxes()
    {
        int middle = (boxes.Length - 1) / 2;
        for (int i = 0; i < boxes.Length; i++)
        {
            var box = (RectTransform)boxes[i].Transform;
            float from = i < 2 ? -Away : Away;
            Runtime.Tweens.Kill(box.Object);
            box.Shift = new(from, 0);
            Runtime.Tweens.Value(from, 0, SlideTime, x => box.Shift = new(x, 0), box.Object)
                .Ease(Ease.InOutCubic)
                .Delay(Math.Abs(i - middle) * Stagger);
        }
    }

    protected override void OnStart() => boxes = [.. Object.AllBelow<Box>(includeInactive: true)];
}
