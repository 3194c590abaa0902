namespace Velkora.Services.Analytics;

/// <summary>Knows the folder for events of the game's own analytics.</summary>
public static class FileHelper
{
    /// <summary>
    /// The path of the folder, or null if the game stores no data. The folder is created when the first chunk is written.
    /// </summary>
    public static string? s_ApplicationDataPath => Runtime.Current.DataFolder is { } data ? Path.Combine(data, "myapp_files") : null;
}
