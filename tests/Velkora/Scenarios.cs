namespace Velkora.Tests;

/// <summary>Runs this assembly as a program, for the tests that need a window which reports what happens in it.</summary>
static class Scenarios
{
    static void Main(string[] arguments)
    {
        if (arguments is [HomeScenario.Command]) HomeScenario.Run();
        else if (arguments is [TeamScenario.Command]) TeamScenario.Run();
        else if (arguments is [LoseScenario.Command]) LessonScenario.Run(LoseScenario.Level, data: null, LoseScenario.Play);
        else if (arguments is [WinScenario.Command]) LessonScenario.Run(level: 1, data: null, WinScenario.Collect);
        else if (arguments is [var level, ..]) LessonScenario.Run(int.Parse(level), data: arguments.ElementAtOrDefault(1));
        else PopupScenario.Run();
    }

    /// <summary>Opens the game in a window of its own. Of its log, only exceptions are written to the terminal.</summary>
    /// <param name="play">A routine to run in the game, such as the steps of the scenario.</param>
    public static void Open(RuntimeOptions world, Action build, Func<IEnumerator>? play = null)
    {
        world.Log.Written += line => Report(line.Level == LogLevel.Exception ? line.Text : null);
        using var window = new WindowHost("Scenario", (540, 960), world, _ => build());
        if (play != null) window.Runtime.Routines.Start(play());
        window.Run();
    }

    /// <summary>Writes a line to the terminal, where the test reads it.</summary>
    public static void Report(string? what)
    {
        if (what != null) Console.Error.WriteLine(what);
    }
}
