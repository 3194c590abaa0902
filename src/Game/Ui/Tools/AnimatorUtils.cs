namespace Velkora.Game.Ui;

public static class AnimatorUtils
{
    public static Clip? GetAnimationClip(Animator animator, string clipName) => animator.Find(clipName);

    public static bool HasState(Animator animator, string stateName) => animator.Find(stateName) != null;

    /// <summary>Plays a clip and calls at its end; at once when there is no such clip.</summary>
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

    /// <summary>Holds a clip at a share of its length.</summary>
    public static void SampleTime(Animator animator, string animName, float time)
    {
        (animator.Enabled, animator.Speed) = (true, 0);
        animator.Play(animName, time);
    }

    /// <summary>Puts everything back to where no clip has moved it.</summary>
    public static void ResetState(Animator animator)
    {
        (animator.Enabled, animator.Speed) = (true, 1);
        animator.Rebind();
    }
}
