using Velkora.Services.Remote;

namespace Velkora.Harness;

public static class RemoteChanges
{
    /// <summary>
    /// Makes the server send this remote value, and leaves the others as they are. Call this before the game starts, from its "arrange"
    /// callback.
    /// </summary>
    public static void SetRemote(this HeadlessHost host, string key, object value)
    {
        var remote = (LocalRemoteValues)host.Runtime.Get<ExternalServices>().RemoteValues;
        var sent = new Dictionary<string, string>(remote.Server()) { [key] = $"{value}" };
        remote.Server = () => sent;
    }
}
