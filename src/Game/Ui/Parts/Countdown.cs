namespace Velkora.Game.Ui;

/// <summary>
/// A pill that shows the time left, by the trusted clock, such as "2d 4h" or "01:08:48", and finally that the time is up.
/// </summary>
public sealed class Countdown : Component
{
    TimeTickData? time;

    public required Label Text { get; init; }

    /// <summary>The key of the text that is shown when the time is up.</summary>
    public string EndKey { get; set; } = "countdown_text_finished";

    /// <summary>Raised once for each end time: when it comes or, if the pill is hidden then, when it is next shown.</summary>
    public Event Ended { get; } = new();

    public void CountTo(DateTime end)
    {
        time = new() { endTime = end, onTick = new(), onTimeout = new() };
        time.onTick.Add(Text.WriteTime);
        time.onTimeout.Add(() => Text.Write(EndKey));
        time.onTimeout.Add(Ended.Invoke);
        if (IsOn) Tick(AsynDateTime.GoogleNow);
    }

    protected override void OnEnable()
    {
        AsynDateTime.Instance.OnTick.Add(Tick);
        Tick(AsynDateTime.GoogleNow);
    }

    protected override void OnDisable() => AsynDateTime.Existing?.OnTick.Remove(Tick);

    void Tick(DateTime now) => time?.OnTick(now);
}

public static class Countdowns
{
    /// <summary>Adds an empty pill with a clock icon to the lower edge of a picture.</summary>
    public static Label AddTimeBelow(this RectTransform picture) =>
        picture.AddPill("", "clock", 64, Place.On(Spot.Bottom, 130, 64, y: -32));

    public static Countdown AddCountdown(this RectTransform parent, float height = 64, Place? place = null)
    {
        var text = parent.AddPill("", "clock", height, place);
        return text.Transform.Parent!.Object.Add(new Countdown { Text = text });
    }
}
