using Velkora.Content.Levels.Things;

namespace Velkora.Content.Levels;

/// <summary>What a level is to become.</summary>
/// <param name="Luck">How many of twenty runs a careless player should win.</param>
public sealed record Plan(string Name, Func<Thing> Make, int Screws, int Colors, int Luck, LevelMark Mark = default)
{
    public static readonly Plan[] Levels =
    [
        new("cottage", Buildings.Cottage, 24, 3, 20),
        new("fish", Animals.Fish, 30, 3, 20),
        new("van", Vehicles.Van, 36, 4, 19),
        new("rocket", Vehicles.Rocket, 42, 4, 18),
        new("cake", Toys.Cake, 48, 4, 17),
        new("cat", Animals.Cat, 51, 5, 15),
        new("lighthouse", Buildings.Lighthouse, 54, 5, 8, LevelMark.Hard),
        new("ship", Vehicles.Ship, 60, 5, 14),
        new("robot", Toys.Robot, 66, 5, 12),
        new("windmill", Buildings.Windmill, 72, 5, 11),
        new("locomotive", Vehicles.Locomotive, 81, 6, 10),
        new("castle", Buildings.Castle, 90, 6, 4, LevelMark.Hard),
    ];
}
