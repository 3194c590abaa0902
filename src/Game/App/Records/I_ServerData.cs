using Velkora.Protocol;

namespace Velkora.Game.App;

/// <summary>A record that owns a section of the cloud save.</summary>
public interface I_ServerData
{
    /// <summary>
    /// Updates the record's section and sends the cloud save. Called after each write of the record while there is a network connection.
    /// </summary>
    void PushServer(OnHttpResponseCallback? onResponseCallback = null);

    void ReadServer(Action? OnReadDone = null);
}
