namespace Velkora.Tests;

/// <summary>The program that this assembly is, for the tests that need a window which tells what happens in it.</summary>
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
}
