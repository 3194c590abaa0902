using System.Globalization;
using Velkora.Content;

Command[] commands =
[
    new("bots", "show how often bots win each level (all, or those you name: 7 20-30)", Velkora.Content.Levels.WinRates.Run),
    new("check", "find everything that is missing or wrong in levels, texts and config", Check.Run),
    new("gallery", "save pictures of all screens and popups to a folder", Velkora.Content.Gallery.Gallery.Run),
    new("levels", "rebuild levels (all, or those you name: 7 20-30)", Velkora.Content.Levels.LevelMaker.Run),
    new("sheets", "save pictures of levels to a folder", Velkora.Content.Levels.Sheets.Run),
    new("sounds", "rebuild sounds and music (all, or those you name)", Velkora.Content.Sounds.Recorder.Run),
    new("texts", "check only the texts, and whether they fit (in all languages, or those you name: de zh-TW)", Check.RunOnTexts),
];

CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
string wanted = args.FirstOrDefault("--help");
if (commands.FirstOrDefault(command => command.Name == wanted) is { } chosen)
{
    try { return chosen.Run(args[1..]); }
    catch (Exception error) when (error is ArgumentException or IOException or UnauthorizedAccessException)
    {
        Console.Error.WriteLine(error.Message);
        return 1;
    }
}

Console.WriteLine("Usage: dotnet run --project tools/Content -- COMMAND\n");
foreach (var command in commands) Console.WriteLine($"  {command.Name,-10} {command.Purpose}");
return wanted == "--help" ? 0 : 1;

/// <summary>A command of this program. It runs with the arguments after its name, and returns the exit code.</summary>
sealed record Command(string Name, string Purpose, Func<string[], int> Run);
