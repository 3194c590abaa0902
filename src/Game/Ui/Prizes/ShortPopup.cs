namespace Velkora.Game.Ui;

/// <summary>Plays its clip once, and then destroys itself.</summary>
public class ShortPopup : Component
{
    bool hasEnded;

    public required Animator animator;
    public required Clip showAnimation;
    public Action? OnShowFinished;

    public virtual void Show()
    {
        Object.Active = true;
        AnimatorUtils.Play(animator, showAnimation.Name, Hide);
    }

    public void Hide() => DestroyPopup();

    protected override void OnDisable() => DestroyPopup();

    void DestroyPopup()
    {
        if (hasEnded) return;
        hasEnded = true;
        OnShowFinished.SafeInvoke();
        Object.Destroy();
    }
}
