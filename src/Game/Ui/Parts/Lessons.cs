namespace Velkora.Game.Ui;

/// <summary>Parts that show the player how something is done.</summary>
public static class Lessons
{
    /// <summary>Adds a panel with advice from the guide.</summary>
    public static Label AddAdvice(this RectTransform parent, string key, Place place)
    {
        const float Frame = 10;
        var plate = new Plate(Palette.Violet, 74)
        {
            Lip = new(14, Palette.VioletEdge),
            Edge = new(6, Palette.VioletEdge),
            Shadow = new(44, 60, Palette.Night.WithAlpha(0.45f), 10),
        };
        var panel = parent.AddShape(plate, place).Rect;
        var sheet = panel.AddShape(PanelLook.Violet.Sheet with { Edge = default, Radius = 64 }, Place.Fill(Frame)).Rect;
        sheet.Object.Add(new Row { Spacing = 34, Padding = new(34, 0, 40, 6) });
        sheet.AddPicture("guide", 180).Object.Add(new Sizing { MinWidth = 180 });
        var text = sheet.AddText(key, Lettering.Plain(50));
        (text.Fit, text.Alignment) = (TextFit.WrapEvenly, Spot.Left);
        text.Object.Add(new Sizing { GrowX = 1, Height = 200 });
        return text;
    }

    /// <summary>Adds a short remark from the guide, on a strip that is no wider than its words.</summary>
    public static Label AddRemark(this RectTransform parent, string key, Place place)
    {
        const float MaxWidth = 1040, Face = 58;
        float height = place.Size.Y;
        var shadow = new Shadow(12, 16, Palette.Night.WithAlpha(0.3f), 4);
        var plate = PanelLook.Violet.Sheet with { Radius = height / 2, Lower = default, Shadow = shadow };
        var strip = parent.AddShape(plate, place).Rect;
        strip.Object.Add(new Row { Spacing = 14, Padding = new(10, 0, 30, 0) });
        strip.Object.Add(new Sizing { MaxWidth = MaxWidth, Height = height });
        strip.Object.Add(new SizeFitter { Height = false });
        strip.AddPicture("guide", Face).Object.Add(new Sizing { MinWidth = Face });
        var text = strip.AddText(key, Lettering.Plain(40));
        text.Object.Add(new Sizing { Height = height });
        return text;
    }

    /// <summary>Adds a pulsing ring of light around the centre of a place.</summary>
    public static Shape AddRing(this RectTransform parent, float radius, Place target)
    {
        const float HaloMargin = 20;
        parent.AddShape(Ring(radius, 10, Palette.Ring), target with { Size = new(2 * radius) });
        var halo = Ring(radius + HaloMargin, 18, Color.White.WithAlpha(0.28f));
        var outer = parent.AddShape(halo, target with { Size = new(2 * (radius + HaloMargin)) });
        outer.Object.Add(new LoopingAnimation(0.6f, share => outer.Transform.LocalScale = new(1 + 0.15f * share))
        {
            Ease = Motions.Sine,
            IsYoYo = true,
        });
        return outer;

        static Plate Ring(float radius, float width, Color color) => new(Color.Clear, radius) { Edge = new(width, color) };
    }

    /// <summary>Adds a hand that keeps tapping the centre of a place.</summary>
    public static Image AddHand(this RectTransform parent, Place target, float size = 280)
    {
        // From the centre of the picture to the fingertip, as a fraction of its size.
        var tip = new Vector2(-0.31f, 0.48f);
        var middle = target.Position - tip * size - new Vector2(0, 24);
        var hand = parent.AddPicture("hand", size, target with { Size = new(size), Position = middle });
        hand.Object.Add(new LoopingAnimation(0.5f, share => hand.Rect.Shift = new(-8 * share, 24 * share))
        {
            Ease = Motions.Sine,
            IsYoYo = true,
        });
        return hand;
    }
}
