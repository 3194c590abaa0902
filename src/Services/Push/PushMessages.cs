using Velkora.Engine.Objects;

namespace Velkora.Services.Push;

/// <summary>What a server sends to a device unasked. A desktop has no such service, so there nothing ever comes.</summary>
public sealed class PushMessages
{
    /// <summary>Raised with the name under which the device can be reached.</summary>
    public Event<string> TokenReceived { get; } = new();

    public Event<string> MessageReceived { get; } = new();
}
