using Velkora.Content.Levels.Things;

namespace Velkora.Content.Levels;

/// <summary>What a level is to become.</summary>
/// <param name="Luck">How many of twenty runs a careless player should win.</param>
public sealed record Plan(string Name, Func<Thing> Make, int Colors, int Luck)
{
    /// <summary>With 0, as many as its plates take well.</summary>
    public int Screws { get; init; }

    public LevelMark Mark { get; init; }

    /// <summary>So many shells of plates lie over those that the thing has by itself.</summary>
    public int MoreShells { get; init; }

    /// <summary>Above 0, the thing comes in other tints.</summary>
    public int Dress { get; init; }

    static readonly Plan[] first =
    [
        new("cottage", Buildings.Cottage, 3, 20) { Screws = 24 },
        new("fish", Animals.Fish, 3, 20) { Screws = 30 },
        new("van", Vehicles.Van, 4, 19) { Screws = 39 },
        new("rocket", Vehicles.Rocket, 4, 18) { Screws = 42 },
        new("cake", Toys.Cake, 4, 17) { Screws = 48 },
        new("cat", Animals.Cat, 5, 15) { Screws = 51 },
        new("lighthouse", Buildings.Lighthouse, 5, 8) { Screws = 54, Mark = LevelMark.Hard },
        new("ship", Vehicles.Ship, 5, 14) { Screws = 60 },
        new("robot", Toys.Robot, 5, 12) { Screws = 66 },
        new("windmill", Buildings.Windmill, 5, 11) { Screws = 72 },
        new("locomotive", Vehicles.Locomotive, 6, 10) { Screws = 81 },
        new("castle", Buildings.Castle, 6, 4) { Screws = 90, Mark = LevelMark.Hard },
    ];

    /// <summary>How many levels there are for now.</summary>
    public static int Count => first.Length;

    /// <summary>Later levels show the same things again, in another order and dress, and thicker.</summary>
    public static Plan Of(int number)
    {
        const int Step = 5; // leads through all things
        if (number <= Count) return first[number - 1];
        var mark = number % 20 == 0 ? LevelMark.SuperHard : number % 5 == 2 ? LevelMark.Hard : LevelMark.Normal;
        return first[number * Step % Count] with
        {
            Screws = 0, Mark = mark, Dress = number / Count, MoreShells = Math.Min(2, number / 50 + (mark > LevelMark.Normal ? 1 : 0)),
            Colors = Math.Min(10, 5 + number / 40 + (int)mark), Luck = mark == LevelMark.Normal ? 8 + number % 5 : 3,
        };
    }
}
