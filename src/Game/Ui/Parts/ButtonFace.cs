namespace Velkora.Game.Ui;

/// <summary>
/// The plate of a button, with everything on it. It sinks while the button is pressed, and turns grey while it is disabled.
/// </summary>
public sealed class ButtonFace : Component
{
    /// <summary>How much of the <see cref="Plate.Lip"/> still shows while the button is pressed, in layout units.</summary>
    const float MinLip = 3;

    readonly Shape plate = new() { Look = Plates.Card };
    Tween? motion;
    float sunk;

    public required Button Button { get; init; }
    public required ButtonSize Size { get; init; }
    public required ButtonLook Look { get; set { field = value; if (Object != null) Show(); } }

    /// <summary>The style that the button's text has at the moment.</summary>
    public TextStyle TextStyle => EffectiveLook.HasDarkText
        ? Size.Text with { Fill = Palette.Ink, Outline = 0, Drop = 0, Soften = 0.6f } : Size.Text.On(EffectiveLook.Edge);

    RectTransform Rect => (RectTransform)Transform;
    ButtonLook EffectiveLook => Button.IsInteractable ? Look : ButtonLook.Disabled;

    /// <summary>Resets a button that was hidden while it was still pressed, for example along with its list row.</summary>
    protected override void OnEnable()
    {
        if (sunk != 0) Sink(0);
    }

    /// <summary>Adds the plate, and starts to follow the button's state.</summary>
    internal void Build()
    {
        Object.Add(plate);
        Listen(Button.StateChanged, OnStateChanged);
        Show();
    }

    void OnStateChanged()
    {
        Show();
        float goal = Button.IsPressed ? 1 : 0;
        motion?.Kill();
        if (sunk == goal) return;
        motion = Runtime.Tweens.Start(this, Button.IsPressed ? 0.06f : 0.18f, () =>
        {
            float from = sunk;
            return share => Sink(from + (goal - from) * share);
        }).InRealTime().Ease(Button.IsPressed ? Motions.Out : Motions.Overshoot);
    }

    /// <summary>Applies the button's current look. All labels get the same style, and keep only their size.</summary>
    void Show()
    {
        foreach (var label in Object.AllBelow<Label>(includeInactive: true)) label.Style = TextStyle with { Size = label.Style.Size };
        foreach (var image in Object.AllBelow<Image>(includeInactive: true))
            image.Tint = Color.White.WithAlpha(Button.IsInteractable ? 1 : 0.6f);
        Sink(sunk);
    }

    void Sink(float share)
    {
        sunk = share;
        float down = (Size.Lip - MinLip) * share, light = 1 - 0.05f * share;
        var (look, shade) = (EffectiveLook, new Color(light, light, light));
        Rect.Shift = new(0, -down);
        var rest = look.Plate(Size);
        plate.Look = rest with
        {
            Face = new(look.Top.Times(shade), look.Bottom.Times(shade)),
            Lip = rest.Lip with { Width = Size.Lip - down },
            Shadow = rest.Shadow with { Down = rest.Shadow.Down - down },
        };
    }
}
