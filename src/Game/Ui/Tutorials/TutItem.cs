namespace Velkora.Game.Ui;

/// <summary>What a step of a tutorial points at. It tells when the player has done what the step asks.</summary>
public class TutItem : FieldCleaner, IPointerClick, IPointerDown
{
    LiftedObject? lifted;
    bool isHiding;

    public required TutUI tutUI;

    /// <summary>It lies over the dim layer during its step, where it can be seen and tapped.</summary>
    public bool needReparent;

    /// <summary>What is lifted then, if not its own object.</summary>
    public Transform? reparentTarget;

    public bool clickToDone = true, pressDownToDone;

    /// <summary>It is gone during its step.</summary>
    public bool hidden;

    /// <summary>It moves, and the hand follows it.</summary>
    public bool updateHand;

    /// <summary>It was lifted; it was put back.</summary>
    public Event OnChangeParent { get; } = new();
    public Event OnReparent { get; } = new();

    /// <summary>A step shows, its own or another's.</summary>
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

    /// <summary>Its step has begun to show.</summary>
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

    /// <summary>Any target that is done ends the step, so this one goes back whichever it was.</summary>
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
