using System.Text.RegularExpressions;

namespace Velkora.Game.Tests;

/// <summary>A file of the game's code without its comments, for tests of how the code is organised.</summary>
/// <param name="Name">Such as "Ui/Popups/InfoPopup.cs".</param>
sealed record GameSource(string Name, string Code)
{
    public static string Root { get; } = Path.Combine(Sources.Root, "src", "Game");

    /// <summary>The top-level folder that the file is in, if any.</summary>
    public string Folder => Name.Split('/') is [var top, _, ..] ? top : "";

    public static IEnumerable<GameSource> All() =>
        from file in Directory.EnumerateFiles(Root, "*.cs", SearchOption.AllDirectories)
        let name = Path.GetRelativePath(Root, file).Replace('\\', '/')
        where !name.StartsWith("obj/") && !name.StartsWith("bin/")
        select new GameSource(name, Regex.Replace(File.ReadAllText(file), @"(?<=^|\s)//.*", "", RegexOptions.Multiline));
}
