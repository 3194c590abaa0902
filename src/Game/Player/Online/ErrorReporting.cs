namespace Velkora.Game.Player;

/// <summary>For the dealings with the server, whose failures must never stop the game.</summary>
static class ErrorReporting
{
    /// <summary>A failure ends the work, and the analytics hear of it: by this name, or else by its own message.</summary>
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
