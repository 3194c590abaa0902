namespace Velkora.Core;

public enum LogLevel { Info, Warning, Error, Exception }

public readonly record struct LogLine(LogLevel Level, string Text, Exception? Error = null);

/// <summary>Where the game, its engine and the backend report what a developer should know.</summary>
public sealed class Log
{
    public event Action<LogLine>? Written;

    public void Info(string text) => Write(new(LogLevel.Info, text));
    public void Warning(string text, Exception? cause = null) => Write(new(LogLevel.Warning, text, cause));
    public void Error(string text, Exception? cause = null) => Write(new(LogLevel.Error, text, cause));
    public void Exception(Exception error) => Write(new(LogLevel.Exception, error.ToString(), error));

    /// <summary>Runs an action. An exception is logged, and the caller carries on.</summary>
    public void Guard(Action call)
    {
        try { call(); }
        catch (Exception error) { Exception(error); }
    }

    /// <summary>Works like the other Guard, but without allocating a closure, for code that runs even while the game is idle.</summary>
    public void Guard<T>(T subject, Action<T> work)
    {
        try { work(subject); }
        catch (Exception error) { Exception(error); }
    }

    /// <summary>Ignores listeners that can't write the line, because the terminal has been closed or the disk is full.</summary>
    void Write(LogLine line)
    {
        foreach (var write in Delegate.EnumerateInvocationList(Written))
            try { write(line); }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException) { }
    }
}
