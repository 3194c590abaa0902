using Velkora.Protocol;

namespace Velkora.Game.App;

/// <summary>A record that owns a part of the cloud save.</summary>
public interface I_ServerData
{
    /// <summary>Uploads the record's part. Called after each write of the record while there is a network connection.</summary>
    void PushServer(OnHttpResponseCallback? onResponseCallback = null);

    void ReadServer(Action? OnReadDone = null);
}
