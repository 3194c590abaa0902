using Velkora.Services.Remote;

namespace Velkora.Harness;

public static class RemoteChanges
{
    /// <summary>For the arranging of a start: the server sends this value, and all others as they ship.</summary>
    public static void SetRemote(this HeadlessHost host, string key, object value)
    {
        var remote = (LocalRemoteValues)host.Runtime.Get<ExternalServices>().RemoteValues;
        var sent = new Dictionary<string, string>(remote.Server()) { [key] = $"{value}" };
        remote.Server = () => sent;
    }
}
