namespace Velkora.Game.Events;

/// <summary>What the analytics hear of an event, under the name of the variant that runs.</summary>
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

    /// <param name="placement">Where its popup was opened, and how.</param>
    public void ReportImpression(string placement, string type) => WQAnalytic.LiveOpsImpression($"{activeID}", placement, type);

    /// <param name="standing">The numbers that say how far the player is.</param>
    public void ReportAction(string action, params int[] standing) =>
        WQAnalytic.LiveOpsAction($"{activeID}", action, string.Join('_', standing));
}
