namespace Velkora.Game.Ui;

/// <summary>A strip of multipliers, each in its own colour, with a pointer to the one that counts.</summary>
public sealed class Multiplier : Component
{
    public required RectTransform Pointer { get; init; }

    /// <summary>The position of the pointer, from the left end (0) to the right end (1).</summary>
    public float PointerPosition
    {
        get => Pointer.AnchorMin.X;
        set => Pointer.Place = Pointer.Place with { AnchorMin = new(value, 1), AnchorMax = new(value, 1) };
    }
}

public static class Multipliers
{
    /// <param name="pin">The picture in the pointer. Without one, the pointer is an arrow.</param>
    public static Multiplier AddMultiplier(
        this RectTransform parent, string pin = "", params ReadOnlySpan<(string Factor, ButtonLook Look)> fields)
    {
        const float Height = 124, Radius = 40;
        var frame = new RimmedPlate(new(Color.White, Radius), new(7, Color.White))
        {
            Lip = 12,
            LipColor = Palette.FrostLip,
            Shadow = new(34, 40, Palette.Night.WithAlpha(0.4f)),
        };
        var strip = parent.AddShape(frame).Rect;
        strip.Object.Add(new Sizing { Height = Height });
        var row = strip.AddRow(0, spreads: true, Place.Fill());
        row.Object.Get<Row>()!.Stretches = true;
        row.Object.Add(new ClipArea { Radius = Radius });
        foreach (var (factor, look) in fields)
        {
            var field = row.AddShape(new Plate(new Shade(look.Top, look.Bottom), 0)).Rect;
            field.AddLabel(factor, Lettering.Outlined(60, 6, 4, 1.5f), Place.Fill());
        }
        var pointer = pin == ""
            ? strip.AddShape(new Arrow(), Place.On(Spot.Top, 112, 96, y: -56)).Rect
            : strip.AddPin(pin, 112, Place.On(Spot.Top, 112, 112, y: -112));
        pointer.Object.Add(new Canvas { TakesTouches = false });
        return strip.Object.Add(new Multiplier { Pointer = pointer });
    }
}
