using System.Text.Json;
using Velkora.Services.Notifications;

namespace Velkora.Game.App;

/// <summary>Saves pending notifications until the player returns, in this run or a later one.</summary>
public sealed class NotificationFile(string name)
{
    /// <summary>
    /// The last data written. Used instead of the file, which is missing if there is no data folder or it can't be written.
    /// </summary>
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

    /// <summary>
    /// Returns the saved notifications. Losing them does no harm, because they are all scheduled again the next time the game
    /// loses focus.
    /// </summary>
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
