namespace Velkora.Game.Ui;

/// <summary>The target of a tutorial step. It reports when the player has done what the step asks for.</summary>
public class TutItem : FieldCleaner, IPointerClick, IPointerDown
{
    LiftedObject? lifted;
    bool isHiding;

    public required TutUI tutUI;

    /// <summary>Whether the target is moved above the dim layer during its step, so that it can be seen and tapped.</summary>
    public bool needReparent;

    /// <summary>What is moved above the dim layer. Defaults to the target's own object.</summary>
    public Transform? reparentTarget;

    public bool clickToDone = true, pressDownToDone;

    /// <summary>Whether the target is hidden during its step.</summary>
    public bool hidden;

    /// <summary>Whether the hand follows the target, because it moves.</summary>
    public bool updateHand;

    /// <summary>Raised when the target has been moved above the dim layer. <see cref="OnReparent"/> is raised when it is back.</summary>
    public Event OnChangeParent { get; } = new();
    public Event OnReparent { get; } = new();

    /// <summary>Whether a step is being shown, whichever target it has.</summary>
    public bool Showing { get; private set; }

    static WQTutorialManager Manager => WQTutorialManager.Instance!;

    public virtual void OnPointerClick(Pointer pointer)
    {
        if (clickToDone) OnTutItemDone();
    }

    public virtual void OnPointerDown(Pointer pointer)
    {
        if (pressDownToDone) OnTutItemDone();
    }

    /// <summary>Called when the target's step is shown.</summary>
    public virtual void ShowCustom() { }

    public virtual void OnShowTutUI(TutUI tutID, bool showHand)
    {
        Showing = true;
        if (tutID != tutUI) return;
        if (hidden)
        {
            (isHiding, Object.Active) = (true, false);
            return;
        }
        if (needReparent) Lift();
        StartRoutine(PointAt(showHand));
    }

    public virtual void OnTutItemDone() => Project.OnClickTutUI.SafeInvoke(tutUI);

    /// <summary>Puts the target back at the end of a step. Any target can end the step, so it doesn't matter which one did.</summary>
    public void OnClickTutUI(TutUI tutID)
    {
        Showing = false;
        if (isHiding) (isHiding, Object.Active) = (false, true);
        if (lifted == null) return;
        Get<Animator>()?.Enabled = true;
        lifted.PutBack();
        lifted = null;
        OnReparent.SafeInvoke();
    }

    protected override void OnCreate() => Listen(Project.OnClickTutUI, OnClickTutUI);

    protected override void OnEnable()
    {
        Manager.AddReadyTutUI(tutUI, this);
        Project.OnShowTutUI.AddOnce(OnShowTutUI);
    }

    protected override void OnDisable() => Project.OnShowTutUI.Remove(OnShowTutUI);

    protected override void OnDestroy()
    {
        WQTutorialManager.Existing?.RemoveTutUI(tutUI, this);
        base.OnDestroy();
    }

    void Lift()
    {
        Get<Animator>()?.Enabled = false;
        lifted ??= LiftedObject.Lift(reparentTarget ?? Transform, Manager.liftedLayer);
        OnChangeParent.SafeInvoke();
    }

    IEnumerator PointAt(bool showHand)
    {
        do
        {
            Manager.ShowHand(showHand, Transform.Position);
            yield return null;
        }
        while (updateHand && Showing);
    }
}
