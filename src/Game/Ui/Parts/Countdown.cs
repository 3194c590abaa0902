namespace Velkora.Game.Ui;

/// <summary>A pill with the time that is left, by the trusted clock: "2d 4h", "01:08:48", and at last that it is over.</summary>
public sealed class Countdown : Component
{
    TimeTickData? time;

    public required Label Text { get; init; }

    /// <summary>The key of what it says when the time is up.</summary>
    public string EndKey { get; set; } = "countdown_text_finished";

    /// <summary>Raised once for each end: when that comes, or when the pill is next shown.</summary>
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
    /// <summary>An empty pill with a clock, which hangs on the lower border of a picture.</summary>
    public static Label AddTimeBelow(this RectTransform picture) =>
        picture.AddPill("", "clock", 64, Place.On(Spot.Bottom, 130, 64, y: -32));

    public static Countdown AddCountdown(this RectTransform parent, float height = 64, Place? place = null)
    {
        var text = parent.AddPill("", "clock", height, place);
        return text.Transform.Parent!.Object.Add(new Countdown { Text = text });
    }
}
