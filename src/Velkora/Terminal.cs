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
}
