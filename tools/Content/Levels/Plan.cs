using Velkora.Content.Levels.Things;

namespace Velkora.Content.Levels;

/// <summary>What a level is to become.</summary>
/// <param name="Luck">How many of twenty runs a careless player should win.</param>
public sealed record Plan(string Name, Func<Thing> Make, int Colors, int Luck)
{
    /// <summary>With 0, as many as its plates take well.</summary>
    public int Screws { get; init; }

    public LevelMark Mark { get; init; }

    /// <summary>So many shells of plates lie below those that the thing has by itself.</summary>
    public int MoreShells { get; init; }

    /// <summary>A larger thing takes more screws, and they look smaller on it.</summary>
    public float Scale { get; init; } = 1;

    static readonly Plan[] first =
    [
        new("cottage", Buildings.Cottage, 3, 20) { Screws = 24 },
        new("fish", Animals.Fish, 3, 20) { Screws = 30 },
        new("van", Vehicles.Van, 4, 19) { Screws = 39 },
        new("rocket", Vehicles.Rocket, 4, 18) { Screws = 42 },
        new("cake", Toys.Cake, 4, 17) { Screws = 48 },
        new("cat", Animals.Cat, 5, 15) { MoreShells = 1, Screws = 51 },
        new("lighthouse", Buildings.Lighthouse, 5, 8) { Screws = 54, Mark = LevelMark.Hard },
        new("ship", Vehicles.Ship, 5, 14) { Screws = 60 },
        new("robot", Toys.Robot, 5, 12) { Screws = 66 },
        new("windmill", Buildings.Windmill, 5, 11) { Screws = 72 },
        new("locomotive", Vehicles.Locomotive, 6, 10) { Screws = 81 },
        new("castle", Buildings.Castle, 6, 4) { Screws = 90, Mark = LevelMark.Hard },
        new("burger", Kitchen.Burger, 4, 16) { MoreShells = 1 },
        new("owl", Birds.Owl, 5, 14) { MoreShells = 1, Scale = 1.1f },
        new("camera", Gadgets.Camera, 5, 12) { MoreShells = 1 },
        new("cactus", Garden.Cactus, 5, 12) { MoreShells = 1, Scale = 1.1f },
        new("biplane", Gadgets.Biplane, 6, 5) { MoreShells = 1, Scale = 1.1f, Mark = LevelMark.Hard },
        new("teapot", Kitchen.Teapot, 5, 16) { MoreShells = 1, Scale = 1.2f },
        new("toadstool", Garden.Toadstool, 6, 11) { MoreShells = 1 },
        new("wise owl", Birds.WiseOwl, 7, 3) { MoreShells = 2, Scale = 1.2f, Mark = LevelMark.SuperHard },
    ];

    /// <summary>How many levels there are for now.</summary>
    public static int Count => first.Length;

    public static Plan Of(int number) =>
        number <= Count ? first[number - 1] : throw new ArgumentException($"Level {number} has no plan yet");
}
