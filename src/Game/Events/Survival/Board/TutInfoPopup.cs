namespace Velkora.Game.Events;

/// <summary>A spot that explains itself in a bubble when pressed. The next press anywhere closes the bubble.</summary>
public class TutInfoPopup : Button, ISelect
{
    const float Seconds = 0.2f;

    /// <summary>The text to show instead of the label's own. Ignored if empty.</summary>
    public string tutText = "";

    public required Transform objBg;
    public required Label txtTut;

    public bool showing { get; private set; }

    public LocalizedText? txtTutChangeL => txtTut.Get<LocalizedText>();

    /// <summary>Raised when the bubble has fully opened (true) or closed (false).</summary>
    public Event<bool> OnShowEvent { get; } = new();

    /// <summary>Whether any of the bubble is visible, even while it closes.</summary>
    public bool IsVisible => objBg.LocalScale.X > 0;

    public void Show(bool value, bool withAnim)
    {
        showing = value;
        if (value) Runtime.Pointers.Select(Object);
        Runtime.Tweens.Finish(objBg.Object);
        if (withAnim) objBg.ScaleTo(value ? 1 : 0, Seconds).Ease(value ? Ease.OutBack : Ease.InBack).Then(Notify);
        else
        {
            objBg.LocalScale = new(value ? 1 : 0);
            Notify();
        }

        void Notify() => OnShowEvent.SafeInvoke(value);
    }

    public override void OnPointerClick(Pointer pointer)
    {
        base.OnPointerClick(pointer);
        if (IsInteractable && !Runtime.Pointers.IsSecondClick) OnPressed(); // so that a double click doesn't close it again
    }

    public void OnDeselect()
    {
        if (showing) Show(false, withAnim: true);
    }

    protected virtual void OnPressed() => Show(!showing, withAnim: true);

    protected override void OnEnable()
    {
        Show(false, withAnim: false);
        if (tutText != "") txtTut.Text = tutText;
    }
}

/// <summary>A bubble on something that also reacts to the press with an animation. While that is off, the bubble doesn't open.</summary>
public sealed class SurvivalTutInfoPopup : TutInfoPopup
{
    public const string Idle = "idle", Collect = "collect", Off = "off";

    Tween? delayTween;

    public Animator? character;

    public void SetAwake(bool isAwake)
    {
        delayTween?.Kill();
        character?.Rebind();
        character?.Play(isAwake ? Idle : Off);
    }

    public void Cheer()
    {
        if (character == null) return;
        delayTween?.Kill();
        character.Play(Collect);
        delayTween = Runtime.Tweens.After(character.Current!.Length, () => SetAwake(true), this);
    }

    protected override void OnPressed()
    {
        if (character?.Current?.Name == Off) OnDeselect();
        else
        {
            base.OnPressed();
            Cheer();
        }
    }
}
