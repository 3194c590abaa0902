namespace Velkora;

static class Terminal
{
    /// <summary>A new log, whose lines the terminal shows.</summary>
    public static Log Log()
    {
        var log = new Log();
        log.Written += line => Console.Error.WriteLine($"{DateTime.Now:HH:mm:ss} {line.Level}: {line.Text}");
        return log;
    }

    /// <summary>On Windows the published game has no terminal, so what its player must read comes in a box.</summary>
    public static void Tell(TextWriter terminal, string text)
    {
        if (Console.OpenStandardError() == Stream.Null) SystemNotices.ShowBox(AppSettings.ProductName, text);
        else terminal.WriteLine(text);
    }
}
