using SkiaSharp;

namespace Velkora.Game.Ui.Parts;

/// <summary>Puts something on or off. Its knob is a screw's head that turns as it slides: x is off, + is on.</summary>
public sealed class Switch : Component
{
    public const float Width = 172, Height = 84;

    Tween? motion;

    public required SingleTouchButton Button { get; init; }
    public required Shape Face { get; init; }

    /// <summary>The player has switched it.</summary>
    public Event<bool> Changed { get; } = new();

    public bool IsChecked
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Slide();
        }
    }

    protected override void OnCreate() => Listen(Button.Clicked, () =>
    {
        IsChecked = !IsChecked;
        Changed.Invoke(IsChecked);
    });

    void Slide()
    {
        float from = ((SwitchLook)Face.Look).Share, to = IsChecked ? 1 : 0;
        motion?.Kill();
        if (Object is { IsLive: true }) motion = Runtime.Tweens.Start(this, 0.18f, () => share => Show(from + (to - from) * share)).InRealTime().Ease(Motions.Out);
        else Show(to);
    }

    void Show(float share) => Face.Look = new SwitchLook(share);
}

/// <param name="Share">How far it is on.</param>
sealed record SwitchLook(float Share) : ILook
{
    const float Knob = 80;

    static readonly Color offRim = Color.Hex("#8B7FB4"), onRim = Color.Hex("#2A7F2E");

    public Edges Overflow => new(5, 5, 5, 12);

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        var rim = offRim.Mix(onRim, Share);
        var ground = new Shade(Color.Hex("#C6BEDD").Mix(Color.Hex("#4FC531"), Share), Color.Hex("#C6BEDD").Mix(Color.Hex("#86DD4E"), Share));
        new Plate(ground, size.Y / 2) { Edge = new(5, rim), Upper = new(8, Palette.Night.WithAlpha(0.16f)) }.Paint(canvas, size);

        canvas.Translate(4 + Share * (size.X - Knob - 8), -2);
        new Plate(new Shade(Color.White, Color.Hex("#EAE3FA")), Knob / 2)
        {
            Lip = new(7, Color.Hex("#A99DCF").Mix(Color.Hex("#BFD3B0"), Share)), Edge = new(5, rim),
        }.Paint(canvas, new(Knob));

        canvas.RotateDegrees(45 * Share, Knob / 2, Knob / 2);
        using var paint = new SKPaint
        {
            IsAntialias = true, StrokeWidth = 10, StrokeCap = SKStrokeCap.Round,
            ColorF = Color.Hex("#B3A8D4").Mix(Color.Hex("#6CCB4E"), Share).ToSkia(),
        };
        canvas.DrawLine(31, 31, 49, 49, paint);
        canvas.DrawLine(49, 31, 31, 49, paint);
    }
}

public static class Switches
{
    public static Switch AddSwitch(this RectTransform parent, bool isOn = false, Place? place = null)
    {
        var button = parent.Put(place ?? Place.Middle(Switch.Width, Switch.Height), new SingleTouchButton());
        var face = button.Rect.AddShape(new SwitchLook(0), Place.Fill());
        return button.Object.Add(new Switch { Button = button, Face = face, IsChecked = isOn });
    }
}
