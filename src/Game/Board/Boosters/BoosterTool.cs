namespace Velkora.Game.Board;

/// <summary>
/// The tool that a booster brings along. It stands on a canvas, at the point where it does its work, and is seen only
/// while it plays. Its clips run in the game's time, as the rules that wait for them do.
/// </summary>
public sealed class BoosterTool : Component
{
    const float LeaveTime = 0.22f;

    public required Animator Animator { get; init; }

    public bool IsPlaying => Object.Active && Animator.IsPlaying;

    /// <param name="build">Puts the tool together below the given place, and returns how it moves.</param>
    public static BoosterTool Build(RectTransform stage, string name, Func<RectTransform, Clip> build)
    {
        var place = stage.Add(Place.Middle(), name);
        place.Object.Active = false;
        return place.Object.Add(new BoosterTool { Animator = place.Object.Add(new Animator(build(place)) { InRealTime = false }) });
    }

    public void Play(string clip)
    {
        Runtime.Tweens.Kill(Object);
        Transform.LocalScale = Vector3.One;
        Object.Active = true;
        Animator.Play(clip);
    }

    public void Hide() => Object.Active = false;

    /// <summary>Stays for most of that time, then shrinks back to where it came from.</summary>
    public Tween HideWithin(float seconds) => Transform.ScaleTo(0.01f, LeaveTime).Delay(seconds - LeaveTime).Ease(Ease.InBack).Then(Hide);
}
