namespace Velkora.Game.Events;

/// <summary>The strip of crown multipliers. Its marker moves from the value of the last win to that of the next one.</summary>
public sealed class LeagueMultiplier : Component
{
    const float SlideTime = 0.1f, MarkerHeight = 104;

    static readonly ButtonLook[] looks = [ButtonLook.Blue, ButtonLook.Teal, ButtonLook.Gold, ButtonLook.Orange, ButtonLook.Red];

    public required Multiplier moverKey;

    /// <summary>The centres of the fields, as fractions of the strip's width.</summary>
    public List<float> keyXPositions = [0.1f, 0.3f, 0.5f, 0.7f, 0.9f];

    public static LeagueMultiplier Build(RectTransform parent)
    {
        var wrapper = parent.Add(new Column { Stretches = true, Padding = new(0, MarkerHeight, 0, 0) });
        var fields = looks.Select((look, wins) => ($"x{LeagueMultiplierValue.GetMultiplierValue(wins + 1)}", look));
        var strip = ((RectTransform)wrapper.Transform).AddMultiplier("crown", [.. fields]);
        return wrapper.Object.Add(new LeagueMultiplier { moverKey = strip });
    }

    public void ShowAnimKey()
    {
        int streak = RoyalLeagueStatus.Instance.winStreak;
        float from = moverKey.PointerPosition = PositionOf(streak - 1), to = PositionOf(streak);
        Runtime.Tweens.Kill(this);
        Runtime.Tweens.Start(this, SlideTime, () => share => moverKey.PointerPosition = float.Lerp(from, to, share))
            .Ease(Ease.Linear)
            .InRealTime();
    }

    protected override void OnEnable() => ShowAnimKey();

    float PositionOf(int streak) => keyXPositions[Math.Clamp(streak, 0, keyXPositions.Count - 1)];
}
