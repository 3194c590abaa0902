namespace Velkora.Game.Ui;

/// <summary>Small marks that are attached to larger things.</summary>
public static class Marks
{
    /// <summary>
    /// Adds a number in a badge: red for things that wait for the player, or <see cref="Plates.Count"/> for things the player has.
    /// </summary>
    public static Label AddBadge(this RectTransform parent, string text, RimmedPlate? look = null, Place? place = null)
    {
        const float Height = 54;
        var badge = parent.AddShape(look ?? Plates.Badge, place ?? Place.On(Spot.TopRight, Height, Height, -8, -10)).Rect;
        badge.Object.Add(new Row { Padding = new(13, 0) });
        badge.Object.Add(new Sizing { MinWidth = Height, Height = Height });
        badge.Object.Add(new SizeFitter { Height = false });
        return badge.AddWord(text, Lettering.White(34));
    }

    /// <summary>Adds a red dot, which marks something as new.</summary>
    public static Shape AddDot(this RectTransform parent, Place? place = null) =>
        parent.AddShape(Plates.Badge, place ?? Place.On(Spot.TopRight, 38, 38, -4, -4));

    /// <summary>Adds a pill with a time or another short text, and an optional icon before it.</summary>
    public static Label AddPill(this RectTransform parent, string text = "", string icon = "", float height = 48, Place? place = null)
    {
        var pill = parent.AddShape(Plates.Pill.Round(height / 2), place ?? Place.Middle(130, height)).Rect;
        float left = icon == "" ? height * 0.4f : height * 0.2f;
        pill.Object.Add(new Row { Spacing = height * 0.18f, Padding = new(left, 0, height * 0.4f, 0) });
        pill.Object.Add(new Sizing { MinWidth = 130, Height = height });
        pill.Object.Add(new SizeFitter { Height = false });
        if (icon != "") pill.AddPicture(icon, MathF.Round(height * 0.8f));
        return pill.AddWord(text, Lettering.White(MathF.Round(height * (height < 60 ? 0.62f : 0.54f))));
    }

    /// <summary>Limits the width of a label's pill. Longer text gets smaller.</summary>
    public static Label LimitPillWidth(this Label words, float width)
    {
        words.Transform.Parent!.Object.Get<Sizing>()!.MaxWidth = width;
        words.Fit = TextFit.Shrink;
        return words;
    }

    /// <summary>Adds a tick, which marks something as done or chosen.</summary>
    public static Shape AddTick(this RectTransform parent, float size = 72, Place? place = null)
    {
        var disc = ButtonLook.Green.Plate(ButtonSize.Round(size)) with { Shadow = default };
        var tick = parent.AddShape(disc, place ?? Place.On(Spot.TopRight, size, size, -8, -16));
        tick.Rect.AddPicture("check", size * 0.7f);
        return tick;
    }

    /// <summary>Adds a seal that shows a discount, such as "50%" above "OFF".</summary>
    public static Label AddSeal(this RectTransform parent, string text, string key, Place? place = null)
    {
        var seal = parent.AddShape(new Seal(), place ?? Place.On(Spot.TopLeft, Seal.Size, Seal.Size, -18, 110)).Rect;
        seal.Object.Add(new Canvas { TakesTouches = false }); // to be above everything that twinkles
        seal.AddText(key, Lettering.Outlined(40, 5, 3, 1.5f).On(PanelLook.Red.Edge), Place.Middle(150, 50, y: 34));
        return seal.AddLabel(text, Lettering.Outlined(62, 6, 5, 1.5f).On(PanelLook.Red.Edge), Place.Middle(170, 70, y: -22));
    }

    /// <summary>Adds the price without the offer, struck through.</summary>
    public static Label AddStruckPrice(this RectTransform parent, string text, TextStyle? style = null, Place? place = null)
    {
        var price = parent.AddRow(place: place).AddWord(text, style ?? Lettering.Faint(46));
        var across = Place.Middle(20, price.Style.Size * 0.14f) with { AnchorMin = new(0, 0.5f), AnchorMax = new(1, 0.5f) };
        price.Rect.AddShape(Plates.Strike, across).Rect.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, 0.14f);
        return price;
    }

    /// <summary>Adds a pin that points down at a place: where the player is, or what counts.</summary>
    public static RectTransform AddPin(this RectTransform parent, string picture, float size, Place? place = null)
    {
        var pin = parent.AddShape(new Pin(), place ?? Place.Middle(size, size)).Rect;
        pin.AddPicture(picture, size * (picture.Contains('/') ? 0.92f : 0.76f));
        return pin;
    }

    /// <summary>Adds a padlock, which marks something as not available yet.</summary>
    public static Image AddLock(this RectTransform parent, float size = 64, Place? place = null) =>
        parent.AddPicture("lock", size, place ?? Place.On(Spot.TopRight, size, size, -12, -16));
}
