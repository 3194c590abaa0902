namespace Velkora.Game.Events;

/// <summary>The state of the golden chest at a moment in the player's local time, and the texts that describe it.</summary>
/// <param name="Clock">What the clock shows, or null to show the current time.</param>
/// <param name="Headline">The key of the headline. It is followed by the timer, and by "seconds" if the timer counts seconds.</param>
/// <param name="BubbleText">The key of the text that the chest's bubble shows instead of the headline.</param>
public sealed record GoldenChestState(
    bool IsClaimable, string? Clock, string Headline, string BubbleText, string Timer = "", bool CountsSeconds = false)
{
    const string Next = "daily_popup_text_nexgold", NextBubbleText = "daily_bubble_text_next";

    public static GoldenChestState At(DateTime now, List<TimeRange> ranges, DateTime? claimedAt = null) =>
        claimedAt is { } time ? new(false, HourOf(time), "daily_popup_text_claimedtoday", "daily_bubble_text_claimed")
        : ranges.Count > 0 ? InHours(now, ranges)
        : InMinutes(now);

    static GoldenChestState InHours(DateTime now, List<TimeRange> ranges)
    {
        if (ranges.Exists(range => range.Contains(now))) return new(true, null, "dailypopup_text_tabtoclaim", "daily_bubble_text_claim");
        return new(false, null, Next, NextBubbleText, $"{ranges.Find(range => range.startTime > now.Hour) ?? ranges[0]}");
    }

    static GoldenChestState InMinutes(DateTime now)
    {
        if (now.Minute == now.Hour)
            return new(true, "00:00", "daily_popup_text_rewardgone", "daily_bubble_text_gone", $"{60 - now.Second}", CountsSeconds: true);

        int hour = now.Minute < now.Hour ? now.Hour : now.Hour + 1;
        var next = now.Date.AddHours(hour).AddMinutes(hour % 24);
        var left = next - now;
        string clock = ClockUtil.FormatTime(left.Hours, left.Minutes, left.Seconds);
        return left.TotalSeconds <= 60
            ? new(false, clock, "daily_popup_text_rewardopen", "daily_bubble_text_open", $"{(int)left.TotalSeconds}", CountsSeconds: true)
            : new(false, clock, Next, NextBubbleText, HourOf(next));
    }

    static string HourOf(DateTime time) => ClockUtil.FormatHourTime(time.Hour, time.Minute);
}
