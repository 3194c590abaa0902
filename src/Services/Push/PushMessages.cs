using Velkora.Engine.Objects;

namespace Velkora.Services.Push;

/// <summary>Push messages from a server. There is no such service on a desktop, so none ever arrive there.</summary>
public sealed class PushMessages
{
    /// <summary>Raised with the token by which servers can reach this device.</summary>
    public Event<string> TokenReceived { get; } = new();

    public Event<string> MessageReceived { get; } = new();
}
