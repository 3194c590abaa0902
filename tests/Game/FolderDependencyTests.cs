using System.Text.RegularExpressions;

namespace Velkora.Game.Tests;

/// <summary>
/// The folders of the game stand on floors. Code may use everything on its own floor and below. To use a floor above, it needs a
/// partial class in its folder's Links.
/// </summary>
public sealed class FolderDependencyTests
{
    static readonly string[][] floors =
    [
        ["App", "Config", "Player", "Analytics", "Ui"],
        ["Director", "Board"],
        ["LevelFlow", "Events", "Teams", "Home"],
    ];

    static readonly GameSource[] files = [.. GameSource.All().Where(file => file.Folder != "")];

    [Fact]
    public void Only_links_use_a_floor_above_their_own()
    {
        var faults =
            from file in files
            where !(file.Name.StartsWith($"{file.Folder}/Links/") && file.Code.Contains("partial class"))
            from above in floors.Skip(FloorOf(file) + 1).SelectMany(floor => floor)
            where Uses(file.Code, above)
            select $"{file.Name} uses {above}";
        Assert.False(faults.Any(), string.Join('\n', faults));
    }

    [Fact]
    public void Each_folder_belongs_to_a_floor_and_is_one_namespace() => Assert.All(files, file =>
    {
        Assert.True(FloorOf(file) >= 0, $"{file.Folder} stands on no floor");
        Assert.Contains($"namespace Velkora.Game.{file.Folder};", file.Code);
    });

    [Fact]
    public void Only_the_ground_floor_is_known_everywhere()
    {
        var known = Regex.Matches(File.ReadAllText(Path.Combine(GameSource.Root, "Usings.props")), @"Velkora\.Game\.(\w+)");
        Assert.Equal(floors[0].Order(), known.Select(match => match.Groups[1].Value).Order());
        Assert.DoesNotContain(GameSource.All(), file => file.Code.Contains("global using"));
    }

    static int FloorOf(GameSource file) => Array.FindIndex(floors, floor => floor.Contains(file.Folder));

    /// <summary>
    /// The compiler only finds a type above the ground floor through a using, or if the type's folder is written in front of it.
    /// </summary>
    static bool Uses(string code, string folder) =>
        Regex.IsMatch(code, $@"\bGame\.{folder}\b|\busing (\w+ = )?{folder};")
        || Regex.Matches(code, $@"(?<![\w.]){folder}\.(\w+)").Any(match => IsType(folder, match.Groups[1].Value));

    static bool IsType(string folder, string name) =>
        typeof(AppScene).Assembly.GetTypes().Any(type => type.Namespace == $"Velkora.Game.{folder}" && type.Name.Split('`')[0] == name);
}
