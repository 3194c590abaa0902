namespace Velkora.Game.Events;

// The event's reports to analytics, under the name of the variant that is running.
partial class EventStatus
{
    public bool WasEverEntered => PlayerStatus.Instance.EventFirstJoin.Contains($"{activeID}");

    public void ReportEntry()
    {
        WQAnalytic.LiveOpsEnter($"{activeID}", is_first_join: WasEverEntered ? 0 : 1);
        if (WasEverEntered) return;
        PlayerStatus.Instance.AddNewEventFirstJoin($"{activeID}");
        PlayerStatus.Instance.AddNewEventStatus($"{activeID}");
    }

    /// <param name="placement">Where the event's popup was opened; <paramref name="type"/> says how.</param>
    public void ReportImpression(string placement, string type) => WQAnalytic.LiveOpsImpression($"{activeID}", placement, type);

    /// <param name="standing">Numbers that describe the player's progress.</param>
    public void ReportAction(string action, params int[] standing) =>
        WQAnalytic.LiveOpsAction($"{activeID}", action, string.Join('_', standing));
}
