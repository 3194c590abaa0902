namespace Velkora.Services.Analytics;

/// <summary>Where the game's own events wait.</summary>
public static class FileHelper
{
    /// <summary>Null for a game that keeps no data. It is made when the first chunk is written.</summary>
    public static string? s_ApplicationDataPath => Runtime.Current.DataFolder is { } data ? Path.Combine(data, "myapp_files") : null;
}
