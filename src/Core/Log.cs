namespace Velkora.Core;

public enum LogLevel { Info, Warning, Error, Exception }

public readonly record struct LogLine(LogLevel Level, string Text, Exception? Error = null);

/// <summary>Where the runtime and the game report what a developer should know.</summary>
public sealed class Log
{
    public event Action<LogLine>? Written;

    public void Info(string text) => Write(new(LogLevel.Info, text));
    public void Warning(string text, Exception? cause = null) => Write(new(LogLevel.Warning, text, cause));
    public void Error(string text, Exception? cause = null) => Write(new(LogLevel.Error, text, cause));
    public void Exception(Exception error) => Write(new(LogLevel.Exception, error.ToString(), error));

    /// <summary>Calls it. A failure is reported, and whoever asked for the call goes on.</summary>
    public void Guard(Action call)
    {
        try { call(); }
        catch (Exception error) { Exception(error); }
    }

    /// <summary>The same without a closure, for what runs also while nothing happens.</summary>
    public void Guard<T>(T subject, Action<T> work)
    {
        try { work(subject); }
        catch (Exception error) { Exception(error); }
    }

    /// <summary>Goes on without who can't write a line: the terminal may be closed by now, or the disk full.</summary>
    void Write(LogLine line)
    {
        foreach (var write in Delegate.EnumerateInvocationList(Written))
            try { write(line); }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException) { }
    }
}
