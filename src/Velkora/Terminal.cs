namespace Velkora;

static class Terminal
{
    /// <summary>On Windows the published game has no terminal, so messages to the player appear in a message box.</summary>
    static readonly bool isMissing = Console.OpenStandardError() == Stream.Null;

    /// <summary>Creates a log that writes to the terminal. Only unexpected errors have a cause, so that is shown in full.</summary>
    public static Log Log()
    {
        var log = new Log();
        log.Written += line =>
        {
            // The text of an exception already includes it.
            string cause = line.Level < LogLevel.Exception && line.Error != null ? $"\n{line.Error}" : "";
            Console.Error.WriteLine($"{DateTime.Now:HH:mm:ss} {line.Level}: {line.Text}{cause}");
        };
        return log;
    }

    public static void ShowMessage(TextWriter terminal, string text)
    {
        if (isMissing) SystemNotifications.ShowMessageBox(AppSettings.ProductName, text);
        else terminal.WriteLine(text);
    }

    /// <summary>Also shows the exception that crashes the game. If there is a terminal, .NET does so by itself.</summary>
    public static void ReportCrashes()
    {
        if (isMissing) AppDomain.CurrentDomain.UnhandledException += (_, crash) => ShowMessage(Console.Error, $"{crash.ExceptionObject}");
    }
}
