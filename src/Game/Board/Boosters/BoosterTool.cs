namespace Velkora.Game.Board;

/// <summary>
/// The animated tool of a booster, such as the drill. It sits on a canvas where it does its work, and is visible only while it
/// plays. Its clips run in game time, like the rules that wait for them.
/// </summary>
public sealed class BoosterTool : Component
{
    const float LeaveTime = 0.22f;

    public required Animator Animator { get; init; }

    public bool IsPlaying => Object.Active && Animator.IsPlaying;

    /// <param name="build">Builds the tool under the given transform, and returns its animation.</param>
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

    /// <summary>Hides the tool after the given number of seconds, shrinking it towards its origin at the end.</summary>
    public Tween HideAfter(float seconds) => Transform.ScaleTo(0.01f, LeaveTime).Delay(seconds - LeaveTime).Ease(Ease.InBack).Then(Hide);
}
