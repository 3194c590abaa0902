using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class RockingHorse
{
    /// <summary>A rocking horse facing right, with a bell on its chest.</summary>
    [Level(97, "rocking horse", Scale = 1.15f, Colors = 7, Shells = 3)]
    public static Thing Plain() => new(
    [
        .. Rockers,
        .. Four((x, z) => Leg(z, Cream, new(x * 0.22f, 0.66f), new(x * 0.62f, 0.66f), new(x * 0.9f, 0), new(x * 0.54f, 0))),
        Barrel.Plate(Side, Azure, 0, 0.81f, Outlines.Box(1.6f, 0.84f), 180).Showing(Mirrored(Bar(Butter, 0.72f, 0, 0.05f, 0.84f)))
            .Plate(Side, Tomato, 0, 0.78f, Outlines.Rounded(0.9f, 0.54f, 0.14f), 180).OnTop()
            .Each([90, 270], (body, side) => body.Flap(Side, Butter, 0, 0.24f, Outlines.Egg(0.36f, 0.32f), side))
            .Hang(Cap, Tomato, 0, 0.02f, Hangings.Bell),
        .. Neck,
        .. Head.Lean(-24).Swivel(-16).Move(0.48f, 2.42f, -0.11f),
        .. Curls.Select((at, i) => Curl(at, i, Azure, Sky)),
        .. Pair(side => Trimmings.Blade(Cream, 0.36f, 0.2f, 0.7f).At(0.56f, 2.74f, side * 0.2f).Turn(side * 14, 0)),
        Bent(0.09f, 0.17f, new(-0.74f, 1.1f, 0), new(-0.96f, 1.26f, 0), new(-1.16f, 1.14f, 0), new(-1.22f, 0.84f, 0),
            new(-1.36f, 0.64f, 0)).Paint(Azure),
    ]);

    static Block[] Rockers =>
    [
        .. Pair(side => Slab(0.2f, [.. Runner(0), new(1.36f, 0), new(-1.36f, 0)]).At(0, 0, side * 0.42f).Paint(Azure)
            .Cover(new(1, 2, Azure), side > 0 ? Front : Back).Thin()
            .Print(side > 0 ? Front : Back, 0, 0, [Stroke(White, 0.014f, Runner(0.09f))])),
        .. Pair(end => Rod(0.07f, new(end * 1.08f, -0.1f, -0.4f), new(end * 1.08f, -0.1f, 0.4f)).Paint(Tomato)),
    ];

    static IEnumerable<Vector2> Runner(float inset) => Enumerable.Range(-5, 11).Select(i => i / 5f)
        .Select(way => new Vector2((1.4f - inset) * way, 0.3f * way * way - 0.4f + inset));

    /// <summary>A leg: a board with a plate on its outer side.</summary>
    public static Block Leg(int side, Tint fur, params Vector2[] outline) =>
        Slab(0.32f, outline).At(0, 0, side * 0.36f).Paint(fur).Cover(new(1, 1, fur), side > 0 ? Front : Back).Thin();

    /// <summary>The barrel of the horse, at a height that puts its hooves on the ground.</summary>
    public static Block Barrel =>
        Smooth(new(0, 0), new(0.34f, 0.1f), new(0.51f, 0.42f), new(0.48f, 0.8f), new(0.51f, 1.18f), new(0.34f, 1.5f), new(0, 1.6f))
            .Along(Axis.Right).At(-0.8f, 0.9f, 0).Paint(Cream)
            .Cover(new(3, 3, Cream) { IsPillared = true }).Tip(Cream, 0.4f).Cover(new(1, 1, Cream), Foot).Lined(Sky)
            .Each([110, 250], (body, side) => body.Hides(Side, 0, 0.8f, Pictures.Star(Honey, 0.2f), side));

    /// <summary>The neck, with the belly that closes the barrel between the legs.</summary>
    public static Block[] Neck =>
    [
        Smooth(new(0, 0), new(0.3f, 0.12f), new(0.38f, 0.5f), new(0.38f, 0.7f), new(0.3f, 1.08f), new(0, 1.2f)).Along(Axis.Right)
            .At(-0.6f, 0.69f, 0).Paint(Vanilla),
        Tube(0.28f, 1.1f, 0.24f).At(0.44f, 1.1f, 0).Turn(0, -18).Paint(Cream),
        Tube(0.31f, 0.5f, 0.3f).At(0.57f, 1.5f, 0).Turn(0, -18).Paint(Cream).Cover(new(1, 2, Cream)).Thin(),
    ];

    /// <summary>The head, looking to the right and drawn from the nape of the neck.</summary>
    public static Block[] Head =>
    [
        Smooth(new(0, 0), new(0.24f, 0.03f), new(0.4f, 0.12f), new(0.46f, 0.25f)).Along(Axis.Right).Paint(Cream),
        Smooth(new(0.46f, 0), new(0.47f, 0.2f), new(0.36f, 0.58f)).Along(Axis.Right).At(0.24f, 0, 0).Paint(Cream)
            .Cover(new(1, 3, Cream)).Lined(Sky).Shallow()
            .Each([120, 240], (head, side) => head.Face(Side, 0, 0.26f, Faces.Eye(0, 0, 0.105f), side)),
        Smooth(new(0.3f, 0), new(0.35f, 0.14f), new(0.34f, 0.3f), new(0.22f, 0.46f), new(0, 0.5f)).Along(Axis.Right).At(0.8f, 0, 0)
            .Paint(Vanilla)
            .Print(Cap, 0, 0, [.. Mirrored(Oval(Toffee, 0.12f, 0.14f, 0.035f, 0.045f)), Bow(Ink, 0, 0.06f, 0.12f)]),
    ];

    /// <summary>The points along which the mane runs, from between the ears down to the withers.</summary>
    public static Vector2[] Curls => [new(0.5f, 2.76f), new(0.22f, 2.46f), new(0.18f, 2.06f), new(0.12f, 1.7f)];

    public static Block Curl(Vector2 at, int number, Tint hair, Tint shine) =>
        Puck(0.25f, 0.3f - number % 2 * 0.06f).Along(Axis.Front).At(at.X, at.Y, -0.15f + number % 2 * 0.03f).Paint(hair)
            .Each([Cap, Foot], (curl, side) => curl.Print(side, 0, 0, Finds.Spiral(shine, 0.16f, 0.016f)));
}
