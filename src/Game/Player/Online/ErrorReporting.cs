namespace Velkora.Game.Player;

/// <summary>Runs code that communicates with the server, whose failures must never stop the game.</summary>
static class ErrorReporting
{
    /// <summary>
    /// Runs the work. If it fails, the error is reported to the analytics under this name or, without one, under its own message.
    /// </summary>
    public static void Guard(Action work, string? name = null)
    {
        try { work(); }
        catch (Exception error)
        {
            Runtime.Current.Log.Warning(name == null ? error.Message : $"{name}: {error.Message}", error);
            WQAnalytic.Error(name ?? error.Message);
        }
    }
}
