namespace Velkora.Tests;

/// <summary>Runs this assembly as a program, for the tests that need a window which reports what happens in it.</summary>
static class Trials
{
    static void Main(string[] arguments)
    {
        if (arguments is [HomeTrial.Command]) HomeTrial.Run();
        else if (arguments is [TeamTrial.Command]) TeamTrial.Run();
        else if (arguments is [LoseTrial.Command]) LessonTrial.Run(LoseTrial.Level, data: null, LoseTrial.Play);
        else if (arguments is [WinTrial.Command]) LessonTrial.Run(level: 1, data: null, WinTrial.Collect);
        else if (arguments is [var level, ..]) LessonTrial.Run(int.Parse(level), data: arguments.ElementAtOrDefault(1));
        else PopupTrial.Run();
    }

    /// <summary>Opens the game in a window of its own. It writes exceptions to the terminal, but not that there is no server.</summary>
    /// <param name="play">What the player does there, if nobody else moves the mouse.</param>
    public static void Open(RuntimeOptions world, Action build, Func<IEnumerator>? play = null)
    {
        world.Log.Written += line => Report(line.Level == LogLevel.Exception ? line.Text : null);
        using var window = new WindowHost("Trial", (540, 960), world, _ => build());
        if (play != null) window.Runtime.Routines.Start(play());
        window.Run();
    }

    /// <summary>Writes a line to the terminal, where the test reads it.</summary>
    public static void Report(string? what)
    {
        if (what != null) Console.Error.WriteLine(what);
    }
}
