namespace Velkora.Game.Ui;

public static class AnimatorUtils
{
    public static Clip? GetAnimationClip(Animator animator, string clipName) => animator.Find(clipName);

    public static bool HasState(Animator animator, string stateName) => animator.Find(stateName) != null;

    /// <summary>Plays a clip and calls back at its end, or at once if there is no such clip.</summary>
    public static void Play(Animator animator, string clipName, Action? onComplete)
    {
        if (animator.Find(clipName) is { } clip)
        {
            animator.Play(clipName);
            animator.Runtime.Tweens.After(clip.Length, onComplete.SafeInvoke, animator).InRealTime();
            return;
        }
        animator.Runtime.Log.Error("Không tìm thấy animation clip để chạy animation");
        onComplete.SafeInvoke();
    }

    /// <summary>Freezes a clip at a fraction of its length.</summary>
    public static void SampleTime(Animator animator, string animName, float time)
    {
        (animator.Enabled, animator.Speed) = (true, 0);
        animator.Play(animName, time);
    }

    /// <summary>Undoes whatever clips have moved.</summary>
    public static void ResetState(Animator animator)
    {
        (animator.Enabled, animator.Speed) = (true, 1);
        animator.Rebind();
    }
}
