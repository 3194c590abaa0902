using Velkora.Services.Analytics;

namespace Velkora.Game.Analytics;

/// <summary>A named detail of an event. It is sent as the kind of value that it was made with.</summary>
public abstract class SentParameter
{
    private protected SentParameter(AnalyticsParameter sent) => Sent = sent;

    public string name => Sent.Name;
    internal AnalyticsParameter Sent { get; }
}
