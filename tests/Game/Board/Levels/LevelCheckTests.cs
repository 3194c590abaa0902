using Velkora.Content.Levels;
using Velkora.Game.Board;
using Velkora.Game.Director;

namespace Velkora.Game.Tests.Board.Levels;

public sealed class LevelCheckTests
{
    const int CreamScrew = 0, CocoaScrew = 8;

    public static TheoryData<string, Action<LevelData>> Slips => new()
    {
        { "has no screw", level => Wall(level).screws = [] },
        { "2 screws and 1 colours", level => Wall(level).colors = [MyColor.RED] },
        { "lies on face 7", level => Wall(level).face = 7 },
        { "screws don't fill whole boxes", level => Wall(level).colors[0] = MyColor.JADE },
        { "too many", level => level.boxColorQueue.Add(level.boxColorQueue[0]) },
        { "YELLOW screws are hard to see", level => Turn(level, new(CocoaScrew, MyColor.YELLOW), new(CreamScrew, MyColor.GREEN)) },
        { "1 YELLOW screws don't fill whole boxes", level => Turn(level, new IntColorPair(CocoaScrew, MyColor.YELLOW)) },
        { "a preset colours screws that aren't there", level => Turn(level, new IntColorPair(99, MyColor.RED)) },
        { "a preset changes the colours", level => level.levelPresets = [new()] },
        { "needs a type for each segment", level => level.hardLevelType = LevelType.None },
        { "too small to be hard", level => level.hardLevelType = LevelType.Hard },
        { "isn't as free or blocked as it looks", level => PutAtWindow(level, aside: 0.03f) },
        { "isn't as free or blocked as it looks", level => PutAtWindow(level, aside: -0.03f) },
        { "isn't as free or blocked as it looks", level => { PutAtWindow(level, aside: 0.055f); level.model.hasWideHeads = true; } },
        { "reaches into", level => Window(level).shell = 0 },
        { "has no room to swing", level => Wall(level).doesRotate = true },
        { "can't be seen from anywhere", PutBehindBoard },
        { "floats", level => level.model.parts[^1].at.Y += 1 },
        { "no single plate", level => Walls(level).prints = [new() { face = Solid.Cap, isFace = true, marks = [Blot(radius: 0.5f)] }] },
        { "triangles are more", level => Walls(level).prints = [new() { shell = -1, marks = [.. Enumerable.Repeat(Blot(0.1f), 3000)] }] },
        { "would fall with its first screw", level => level.model.decorations = [new() { parts = level.model.parts[..1], screws = [0] }] },
        { "the first lesson needs a free screw", level => level.model.lessonScrew = -1 },
    };

    [Theory, MemberData(nameof(Slips))]
    public void A_mistake_in_a_level_is_reported(string expected, Action<LevelData> slip)
    {
        var level = Json.Read<LevelData>(Sources.Content.Bytes(LevelFiles.FileOf(1)));
        slip(level);
        Assert.Contains(LevelCheck.Faults(Json.Write(level), isFirst: true), fault => fault.Contains(expected));
    }

    [Fact]
    public void Screws_that_wait_for_each_other_are_detected()
    {
        var ring = new ScrewGraph { HeldPlates = [0, 1, 2, 3], Blockers = [[1], [2], [0], [0]] };
        Assert.Equal([true, true, true, false], ring.Screws.Select(screw => ring.PlatesBefore(screw).Contains(ring.HeldPlates[screw])));
    }

    [Fact]
    public void Anything_that_is_hard_to_see_or_handle_is_reported()
    {
        var level = Json.Read<LevelData>(Sources.Content.Bytes(LevelFiles.FileOf(1)));
        Assert.Empty(Complaints());
        PutBehindBoard(level);
        foreach (var plate in level.model.parts.SelectMany(part => part.plates)) plate.screws = plate.screws[..1];
        Assert.Equal(["hidden", "bare", "oneScrewPlates"], Complaints());

        IEnumerable<string> Complaints() =>
            Handling.Of(level.model, ScrewGraph.Of(level.model)).Complaints.Select(complaint => complaint.Split(':')[0]);
    }

    static void Turn(LevelData level, params List<IntColorPair> colors) =>
        (level.forcePreset, level.levelPresets) = (false, [new() { screwColors = colors }]);

    /// <summary>Puts a screw of the wall beside the border of its window, or under it.</summary>
    static void PutAtWindow(LevelData level, float aside) =>
        Wall(level).screws[0] = Window(level).corners[2] + new Vector2(aside, -0.15f);

    static void PutBehindBoard(LevelData level) => level.model.parts =
        [.. level.model.parts, new() { outline = Polygon.Rectangle(3, 3), depth = 0.01f, axis = Axis.Front, at = new(0, 0, 0.9f) }];

    /// <summary>The front of the house.</summary>
    static PlateRecipe Wall(LevelData level) => House(level).First(plate => plate.shell == 0);

    static PlateRecipe Window(LevelData level) => House(level).First(plate => plate.tint == Tint.Sky);

    static PlateRecipe[] House(LevelData level) => Walls(level).plates;

    static PartRecipe Walls(LevelData level) => level.model.parts.First(part => part.plates.Length > 0);

    static MarkRecipe Blot(float radius) => new() { points = [default], size = new(radius) };
}
