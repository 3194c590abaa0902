namespace Velkora.Game.Ui;

/// <summary>Raises an event when the player taps outside its object, which is selected as soon as it is shown.</summary>
public sealed class ClickOutsideDetector : Component, ISelect
{
    public Event OnClickOutside { get; } = new();

    public void OnDeselect()
    {
        if (IsTapped()) Runtime.Tweens.After(0, SelectSelf, this).InRealTime();
        else OnClickOutside.SafeInvoke();
    }

    protected override void OnEnable() => SelectSelf();

    void SelectSelf() => Runtime.Pointers.Select(Object);

    bool IsTapped()
    {
        var hits = Runtime.Pointers.At(Runtime.Pointers.LastPress);
        return hits.Count > 0 && (hits[0].Transform == Transform || hits[0].Transform.IsBelow(Transform));
    }
}
