using Velkora.Content.Levels.Things;

namespace Velkora.Content.Levels;

/// <summary>What a level is to become.</summary>
/// <param name="Mixing">How far colours stray from the order in which the screws come out; more is harder.</param>
public sealed record Plan(string Thing, Func<Block[]> Make, int Screws, int Colors, int Mixing = 0, LevelMark Mark = default)
{
    public static readonly Plan[] Levels =
    [
        new("cottage", Buildings.Cottage, 24, 3),
        new("fish", Animals.Fish, 30, 3),
        new("van", Vehicles.Van, 36, 4),
        new("rocket", Vehicles.Rocket, 42, 4),
        new("cake", Toys.Cake, 48, 4),
        new("cat", Animals.Cat, 51, 5),
        new("lighthouse", Buildings.Lighthouse, 54, 5, Mark: LevelMark.Hard),
        new("ship", Vehicles.Ship, 60, 5),
        new("robot", Toys.Robot, 66, 5),
        new("windmill", Buildings.Windmill, 72, 5),
        new("locomotive", Vehicles.Locomotive, 81, 6),
        new("castle", Buildings.Castle, 90, 6, Mark: LevelMark.Hard),
    ];
}
