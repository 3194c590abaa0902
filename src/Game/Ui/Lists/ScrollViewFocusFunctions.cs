namespace Velkora.Game.Ui;

/// <summary>Scrolls until a point or an item of a scroll view's content is in the centre of the viewport.</summary>
public static class ScrollViewFocusFunctions
{
    /// <param name="focusPoint">Measured from the lower left corner of the content.</param>
    public static Vector2 CalculateFocusedScrollPosition(this ScrollView scrollView, Vector2 focusPoint)
    {
        var content = scrollView.Content;
        var position = scrollView.Position;
        for (int axis = 0; axis < 2; axis++)
        {
            float scale = content.LocalScale[axis], window = scrollView.Rect.Size[axis], scrollRange = scale * content.Size[axis] - window;
            if (scrollRange > 0 && scrollView.Scrolls(axis))
                position[axis] = Math.Clamp((scale * focusPoint[axis] - window / 2) / scrollRange, 0, 1);
        }
        return position;
    }

    /// <param name="center">Whether the item is centred. Otherwise it ends up near the left or lower edge of the viewport.</param>
    public static Vector2 CalculateFocusedScrollPosition(this ScrollView scrollView, RectTransform item, bool center = true)
    {
        var middle = scrollView.Content.ToLocal(item.WorldCenter);
        var point = new Vector2(middle.X, middle.Y) - scrollView.Content.Min;
        if (!center) point += scrollView.Rect.SizeDelta / 2 - item.SizeDelta;
        return scrollView.CalculateFocusedScrollPosition(point);
    }

    public static void FocusAtPoint(this ScrollView scrollView, Vector2 focusPoint) =>
        scrollView.Position = scrollView.CalculateFocusedScrollPosition(focusPoint);

    public static void FocusOnItem(this ScrollView scrollView, RectTransform item) =>
        scrollView.Position = scrollView.CalculateFocusedScrollPosition(item);

    /// <summary>Returns a routine that scrolls to a position in real time.</summary>
    /// <param name="speed">The fraction of the way per second: 2 takes half a second.</param>
    public static IEnumerator MoveRoutine(this ScrollView scrollView, Vector2 targetNormalizedPos, float speed)
    {
        var start = scrollView.Position;
        for (float share = 0; share < 1; share += speed * scrollView.Runtime.Clock.RealDelta)
        {
            scrollView.Position = Vector2.Lerp(start, targetNormalizedPos, Ease.OutQuad.At(share));
            yield return null;
        }
        scrollView.Position = targetNormalizedPos;
    }

    public static IEnumerator FocusAtPointRoutine(this ScrollView scrollView, Vector2 focusPoint, float speed)
    {
        yield return scrollView.MoveRoutine(scrollView.CalculateFocusedScrollPosition(focusPoint), speed);
    }

    public static IEnumerator FocusOnItemRoutine(this ScrollView scrollView, RectTransform item, float speed)
    {
        yield return scrollView.MoveRoutine(scrollView.CalculateFocusedScrollPosition(item), speed);
    }

    /// <param name="scrollSpeed">The duration of the animation in seconds.</param>
    /// <param name="onScrollComplete">Called at the end of the animation, and never without one.</param>
    public static void ScrollTo(
        this ScrollView scrollRect, SceneObject? item, bool withAnimation, float scrollSpeed, Action? onScrollComplete = null)
    {
        if (item?.Transform is not RectTransform place) return;
        if (withAnimation)
        {
            Vector2 from = scrollRect.Position, to = scrollRect.CalculateFocusedScrollPosition(place);
            scrollRect.Runtime.Tweens.Value(0, 1, scrollSpeed, share => scrollRect.Position = Vector2.Lerp(from, to, share), scrollRect)
                .Ease(Ease.InOutBack)
                .Then(onScrollComplete.SafeInvoke);
            return;
        }
        scrollRect.Content.Rebuild();
        var moved = scrollRect.Content.LocalPosition;
        for (int axis = 0; axis < 2; axis++)
            if (scrollRect.Scrolls(axis)) moved[axis] = -place.LocalPosition[axis];
        scrollRect.Content.LocalPosition = moved;
    }

    /// <summary>From now on, moves the item back up whenever scrolling has taken it too far down.</summary>
    public static void KeepItemInView(this ScrollView scrollRect, SceneObject item)
    {
        var place = (RectTransform)item.Transform;
        float threshold = (scrollRect.Rect.Size.Y - place.Size.Y) / 2;
        scrollRect.Moved.Add(() =>
        {
            if (scrollRect.Rect.ToLocal(place.Position).Y < threshold)
                place.AnchoredPosition = place.AnchoredPosition with { Y = threshold + place.Size.Y / 2 };
        });
    }

    static bool Scrolls(this ScrollView scrollView, int axis) => axis == 0 ? scrollView.Horizontal : scrollView.Vertical;
}
