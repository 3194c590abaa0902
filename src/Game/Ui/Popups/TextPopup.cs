using System.Globalization;

namespace Velkora.Game.Ui;

/// <summary>A toast: a short text that goes away by itself.</summary>
public sealed class TextPopup : Component
{
    const float Lifetime = 1.9f, Width = 900, MinHeight = 168;

    static readonly TextStyle words = Lettering.Plain(60) with { Fill = Color.White };

    /// <summary>The style of amounts that the player wins.</summary>
    static readonly TextStyle numbers = Lettering.Display.On(Palette.GoldEdge) with { FillLow = Palette.GoldLow };

    Transform? curParent;
    Tween? timer;

    public required Shape plate;
    public required Label textInfo;
    public required LocalizedText txtContentChangeL;
    public required Animator animator;

    /// <summary>Shows a toast for the whole screen, above the open popups.</summary>
    /// <param name="text">A number, which is shown as it is, or a text key.</param>
    /// <param name="referen">For a number, "+" puts a plus sign before it. For a text, this is a value to fill in.</param>
    /// <param name="down">How far below the centre the toast is shown.</param>
    public static void Show(string text, int size = 60, string? referen = null, float down = 0) =>
        Show(text, PopupManager.Instance!.canvas.Transform, size, referen, down);

    /// <summary>Shows a toast over one part of the screen. Each part has one toast at a time.</summary>
    public static void Show(string text, Transform parent, int size = 60, string? referen = null, float down = 0) =>
        TextPopupManager.Instance!.CreateInstance(parent).Setup(text, parent, size, referen, down);

    public static TextPopup Build()
    {
        var root = new RectTransform(Place.Middle(Width));
        new SceneObject("Toast", transform: root).Add(new Canvas { Order = ScreenOrder.Toasts, TakesTouches = false });
        var group = root.Object.Add(new CanvasGroup());
        var plate = root.Object.Add(new Shape { Look = Plates.Toast });
        root.Object.Add(new Column { Stretches = true, Padding = new(50, 40) });
        root.Object.Add(new SizeFitter { Width = false });
        root.Object.Add(new Sizing { MinHeight = MinHeight });
        var text = root.AddText("", words);
        text.Fit = TextFit.WrapEvenly;
        return root.Object.Add(new TextPopup
        {
            plate = plate,
            textInfo = text,
            txtContentChangeL = text.Get<LocalizedText>()!,
            animator = root.Object.Add(new Animator(Motions.Toast(group, Lifetime), Motions.Gain(group))),
        });
    }

    public void Setup(string textkey, Transform parent, int size, string? referen, float down)
    {
        bool isNumber = int.TryParse(textkey, NumberStyles.Number, CultureInfo.CurrentCulture, out _);
        animator.Rebind();
        animator.Play(isNumber ? "Gain" : "TextInfoPopup");
        if (isNumber) (txtContentChangeL.key, textInfo.Text) = ("", referen == "+" ? $"+{textkey}" : textkey);
        else Localize(textkey, referen);
        textInfo.Style = (isNumber ? numbers : words) with { Size = size };
        plate.Enabled = !isNumber;
        Get<Canvas>()!.Order = isNumber ? ScreenOrder.Rewards + 1 : ScreenOrder.Toasts;
        Transform.SetParent(parent, keepWorld: false);
        ((RectTransform)Transform).Place = Place.Middle(Width, y: down);
        Transform.SiblingIndex = int.MaxValue;
        curParent = parent;
        timer?.Kill();
        timer = Runtime.Tweens.After(Lifetime, DestroyPopup, this).InRealTime();
    }

    public void DestroyPopup() => TextPopupManager.Instance!.RemoveTextPopup(curParent);

    /// <summary>Removes the toast along with whatever it was shown over.</summary>
    protected override void OnDisable() => TextPopupManager.Existing?.Forget(this);

    void Localize(string textkey, string? referen)
    {
        txtContentChangeL.key = textkey;
        if (referen == "+") txtContentChangeL.replaceValueFirst = referen;
        else if (referen != null) txtContentChangeL.replaceValueSecond = referen;
        txtContentChangeL.OnLanguageChange();
    }
}
