using System.Text;
using static Velkora.Services.Analytics.EventParameter;

namespace Velkora.Services.Analytics;

/// <summary>An event for the game's own analytics.</summary>
public sealed class EventData(string name, List<EventParameter> parameters, string dataset)
{
    public const string s_datasetId = "dataset_id", s_eventName = "event_name", s_eventString = "event_string";

    public string event_name { get; } = name;
    public string dataset_id { get; } = dataset;
    public List<EventParameter> event_string { get; } = parameters;

    /// <summary>Returns the event as JSON, with its parameters in order. Duplicate keys are kept.</summary>
    public override string ToString() => ToString(new()).ToString();

    public StringBuilder ToString(StringBuilder builder) => builder
        .Append($"{{\"{s_datasetId}\":{Text(dataset_id)},\"{s_eventName}\":{Text(event_name)},\"{s_eventString}\":{{")
        .AppendJoin(',', event_string.Select(parameter => $"{parameter}").Where(member => member != ""))
        .Append("}}");
}
