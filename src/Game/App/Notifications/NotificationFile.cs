using System.Text.Json;
using Velkora.Services.Notifications;

namespace Velkora.Game.App;

/// <summary>Keeps the notifications that are to come until the player returns, in this run or a later one.</summary>
public sealed class NotificationFile(string name)
{
    /// <summary>Stands for the file where there is no data folder, or it can't be written.</summary>
    byte[]? written;

    public void Write(List<Notification> notifications)
    {
        written = Json.Bytes(notifications);
        try
        {
            if (Runtime.Current.DataFolder != null) DataFiles.Write(name, written);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Report("written", error); }
    }

    /// <summary>A list that is lost does no harm: the next loss of the focus plans all anew.</summary>
    public IEnumerable<Notification> Read()
    {
        try { return (written ?? DataFiles.ReadBytes(name)) is { } text ? Json.Read<List<Notification>>(text).OfType<Notification>() : []; }
        catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
        {
            Report("read", error);
            return [];
        }
    }

    void Report(string what, Exception error) => Runtime.Current.Log.Warning($"{name} can't be {what}. {error.Message}");
}
