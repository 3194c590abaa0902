using Velkora.Services.Remote;

namespace Velkora.Harness;

public static class RemoteChanges
{
    /// <summary>
    /// Makes the server send this value, and all others as they ship. To be called while a game's start is being arranged.
    /// </summary>
    public static void SetRemote(this HeadlessHost host, string key, object value)
    {
        var remote = (LocalRemoteValues)host.Runtime.Get<ExternalServices>().RemoteValues;
        var sent = new Dictionary<string, string>(remote.Server()) { [key] = $"{value}" };
        remote.Server = () => sent;
    }
}
