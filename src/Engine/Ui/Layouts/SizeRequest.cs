namespace Velkora.Engine.Ui.Layouts;

/// <summary>
/// The length that something needs along one axis. Unless the layout stretches its children, they get less than the preferred
/// length only if space is short, and more only if they can grow. Spare space is shared out in proportion to <see cref="Grow"/>.
/// </summary>
public readonly record struct SizeRequest(float Min, float Preferred, float Grow = 0)
{
    /// <summary>Returns what an object needs, based on its own size, its components and its <see cref="Sizing"/>.</summary>
    internal static SizeRequest Of(RectTransform rect, int axis)
    {
        Sizing? sizing = null;
        SizeRequest? measured = null;
        var components = rect.Object.Components;
        for (int i = 0; i < components.Count; i++)
        {
            if (!components[i].IsOn) continue;
            if (components[i] is Sizing found) sizing = found;
            else if (components[i] is IMeasured each)
            {
                var (min, preferred, grow) = each.Measure(axis);
                measured = measured is { } other
                    ? new(Math.Max(min, other.Min), Math.Max(preferred, other.Preferred), Math.Max(grow, other.Grow))
                    : new(min, preferred, grow);
            }
        }
        float own = rect.OwnSize[axis];
        var want = measured ?? new(own, own);
        return sizing == null ? want : sizing.Adjust(want, axis);
    }
}

/// <summary>A component that knows how large its object should be. The width is set first, so the height may depend on it.</summary>
public interface IMeasured
{
    /// <param name="axis">0: the width, 1: the height.</param>
    SizeRequest Measure(int axis);
}
