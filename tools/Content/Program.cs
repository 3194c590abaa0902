using System.Globalization;
using Velkora.Content;

Command[] commands =
[
    new("bots", "says how often bots win the levels, all or those that are named", Velkora.Content.Levels.WinRates.Run),
    new("check", "names every fault in the files that people edit", Check.Run),
    new("gallery", "writes pictures of all screens, popups and controls into a folder", Velkora.Content.Gallery.Gallery.Run),
    new("levels", "makes the levels anew, all or those that are named", Velkora.Content.Levels.LevelMaker.Run),
    new("sheets", "shows levels in pictures that it writes into a folder", Velkora.Content.Levels.Sheets.Run),
    new("sounds", "plays all sounds and music anew, from their descriptions", Velkora.Content.Sounds.Recorder.Run),
    new("texts", "checks the texts alone, and their room in all languages or those that are named (de, zh-TW)", Check.RunOnTexts),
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

/// <summary>Does its work with the arguments after its name, and returns the program's exit code.</summary>
sealed record Command(string Name, string Purpose, Func<string[], int> Run);
