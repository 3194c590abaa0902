using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Unicorn
{
    /// <summary>The centre of the rainbow.</summary>
    static readonly Vector2 bow = new(-1.55f, 0.82f);

    /// <summary>A unicorn whose tail is a rainbow that ends in a cloud.</summary>
    [Level(197, "unicorn", Scale = 1.15f)]
    public static Thing Variant() => new(
    [
        .. Four((x, z) => x * z < 0
            ? RockingHorse.Leg(z, White, new(x * 0.22f, 0.66f), new(x * 0.62f, 0.66f), new(x * 0.7f, 0), new(x * 0.36f, 0))
            : RockingHorse.Leg(z, White, new(x * 0.22f, 0.66f), new(x * 0.62f, 0.66f), new(x * 0.62f + 0.3f, 0.06f),
                new(x * 0.32f + 0.3f, 0))),
        .. RockingHorse.Neck.Prepend(Barrel).ToArray().Varied(Pictures.Heart(Tomato, 0.2f), Coat),
        .. RockingHorse.Head.Varied([], Coat).Append(Horn).Lean(-18).Swivel(-16).Move(0.48f, 2.38f, -0.11f),
        .. RockingHorse.Curls.Zip([Rose, Butter, Mint, Lilac])
            .Select((curl, i) => RockingHorse.Curl(curl.First - new Vector2(0.08f, 0), i, curl.Second, White)),
        .. Pair(side => Trimmings.Blade(White, 0.36f, 0.2f, 0.7f).At(0.5f, 2.74f, side * 0.2f).Turn(side * 14, 0)),
        Rod(0.18f, [new(-0.6f, 1, 0), .. Enumerable.Range(0, 5).Select(i => Polygon.Direction(0.6f + 0.64f * i))
            .Select(way => new Vector3(bow + 0.62f * way, 0))]).Paint(Coral),
        .. Enumerable.Range(0, 4).Select(i => Ray(37.5f * i - 41)),
        .. Cloud.Move(-2.22f, 0, 0),
    ]);

    static Block Barrel => RockingHorse.Barrel.Cover(new(2, 3, White) { IsPillared = true }).Lined(Sky)
        .Plate(Side, Lilac, 0, 1.04f, Outlines.Box(1.4f, 0.44f), 180).Showing(Mirrored(Bar(Butter, 0.62f, 0, 0.05f, 0.84f)))
        .Each([110, 250], (body, side) => body.Flap(Side, Rose, 0, 0.3f, Outlines.Egg(0.44f, 0.4f), side));

    static Block[] Cloud =>
    [
        Smooth(new(0.46f, 0), new(0.62f, 0.2f), new(0.58f, 0.46f), new(0.36f, 0.66f)).Squash(1.25f, 1, 1).Paint(White)
            .Cover(new(1, 4, White)).Lined(Sky, Rose).Shallow()
            .Face(Side, 0, 0.3f, Faces.Asleep(0.2f, 0.08f)),
        .. Pair(side => Ball(0.23f).At(side * 0.52f, 0.7f, 0).Paint(White)),
    ];

    /// <summary>A piece of the rainbow.</summary>
    static Block Ray(float angle) =>
        Slab(0.5f, new(-0.088f, 0.3f), new(0.088f, 0.3f), new(0.342f, 1.05f), new(-0.342f, 1.05f)).At(bow.X, bow.Y, 0).Turn(0, angle)
            .Paint(Coral).Cover(new(1, 1, Coral), Flanks).Thin()
            .Each(Flanks, (ray, side) => ray.Print(side, 0, 0.67f,
                [.. new[] { Honey, Butter, Leaf, Azure, Lilac }.Select((tint, i) => Bar(tint, 0, 0.19f - 0.125f * i, 0.9f, 0.125f))]));

    static Block Horn =>
        Revolved([.. Enumerable.Range(0, 5).Select(i => new Vector2(0.17f - 0.028f * i, 0.18f * i))
            .SelectMany(ring => new[] { ring, ring + new Vector2(-0.05f, 0.17f) })]).At(0.12f, 0.4f, 0).Paint(Honey);

    static (Tint, Tint)[] Coat => [(Cream, White), (Vanilla, Rose), (Toffee, Coral)];
}
