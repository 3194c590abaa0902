namespace Velkora.Game.Events;

/// <summary>An icon on the home screen that doesn't depend on an event's rounds. It sways, with a bigger move every few seconds.</summary>
public abstract class AnimatedHomeIcon : Component
{
    const float MinPause = 3, MaxPause = 6, SecondsWithoutClip = 2;

    public required Animator Animator { get; init; }

    protected abstract string IdleClip { get; }

    protected static Clip Sway(string name, Transform picture) =>
        new Clip(name, 3) { Loops = true }.Turn(picture, Motions.Sine, (0, 0), (0.75f, 4), (2.25f, -4), (3, 0));

    protected static Clip Hop(string name, Transform picture) =>
        new Clip(name, 0.7f).Scale(picture, Motions.Sine, (0, 1), (0.12f, 0.9f), (0.32f, 1.2f), (0.52f, 0.96f), (0.7f, 1));

    protected static Clip Shake(string name, Transform picture) =>
        new Clip(name, 0.7f).Turn(picture, Motions.Sine, (0, 0), (0.12f, 14), (0.28f, -12), (0.44f, 8), (0.58f, -4), (0.7f, 0));

    protected static Animator Animate(HomeIcon icon, params Clip[] clips)
    {
        icon.Motion.DestroyNow(); // replaced by clips of its own
        return icon.Picture.Object.Add(new Animator(clips));
    }

    protected abstract string ChooseCollectClip(RandomSource random);

    protected override void OnEnable() => StartRoutine(AnimationLoop());
    protected override void OnDisable() => StopRoutines();

    IEnumerator AnimationLoop()
    {
        while (true)
        {
            Animator.Play(IdleClip);
            yield return Wait.Seconds(Runtime.CosmeticRandom.Range(MinPause, MaxPause));
            string collect = ChooseCollectClip(Runtime.CosmeticRandom);
            Animator.Play(collect);
            yield return Wait.Seconds(Animator.Find(collect)?.Length ?? SecondsWithoutClip);
        }
    }
}
