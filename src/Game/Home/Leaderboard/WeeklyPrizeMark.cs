using Velkora.Game.Events;

namespace Velkora.Game.Home;

/// <summary>A dot on the leaderboard tab while last week's prize is waiting there. No new week begins until it is claimed.</summary>
public sealed class WeeklyPrizeMark : Component
{
    public required SceneObject Dot { get; init; }

    static WeeklyLeaderboardStatus Week => WeeklyLeaderboardStatus.Instance;

    internal static void Build(RectTransform tab, Place place)
    {
        var dot = tab.AddDot(place).Object;
        dot.Add<Canvas>();
        tab.Object.Add(new WeeklyPrizeMark { Dot = dot });
    }

    protected override void OnCreate() => Listen(Week.OnStateChange, _ => Show());
    protected override void OnStart() => Show();

    void Show() => Dot.Active = Week.state == EventStatus.EventState.Claimable;
}
