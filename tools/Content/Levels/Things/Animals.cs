using static Velkora.Content.Levels.Outline;
using static Velkora.Game.Board.Shapes.Tint;

namespace Velkora.Content.Levels.Things;

static class Animals
{
    public static Block[] Cat() =>
    [
        new()
        {
            outline = [new(0.36f, 0), new(0.47f, 0.22f), new(0.42f, 0.55f), new(0.28f, 0.8f)], squash = new(1, 1, 0.95f),
            Skin = new() { Tints = [Peach, Butter], Size = 0.46f, IsStriped = true }, Faces = { [Solid.Base] = null, [Solid.Cap] = null },
        },
        new()
        {
            outline = Ball(0.5f, 0.86f), at = new(0, 0.7f, 0.08f), squash = new(1.1f, 1, 0.92f),
            Skin = new() { Tints = [Peach], Size = 0.56f }, Faces = { [Solid.Base] = null },
            Details =
            [
                new() { Angle = 21, Corners = [new(0, 0.74f)], Rounding = 0.115f, Tint = White },
                new() { Angle = -21, Corners = [new(0, 0.74f)], Rounding = 0.115f, Tint = White },
            ],
        },
        Ear(-1), Ear(1),
    ];

    static Block Ear(int side) => new()
    {
        outline = [new(-0.21f, 0), new(0.21f, 0), new(side * 0.07f, 0.46f)], depth = 0.17f, at = new(side * 0.31f, 1.33f, 0.08f), axis = Axis.Front, turn = new(0, 0, -side * 12),
        Skin = null, Faces = { [Solid.Cap] = new() { Tints = [Rose], Size = 0.8f }, [Solid.Base] = new() { Tints = [Peach], Size = 0.8f } }, tint = Peach,
    };

    public static Block[] Fish()
    {
        Skin fin = new() { Tints = [Coral], Size = 0.8f };
        return
        [
            new()
            {
                outline = [new(0, 0), new(0.26f, 0.1f), new(0.5f, 0.42f), new(0.55f, 0.75f), new(0.42f, 1.15f), new(0.17f, 1.5f), new(0.13f, 1.6f)],
                at = new(0.86f, 0.72f, 0), axis = Axis.Right, turn = new(0, 0, 180), squash = new(1, 1, 0.6f), Pole = 0.3f,
                Skin = new() { Tints = [Peach, Butter], Size = 0.5f, IsStriped = true }, Faces = { [Solid.Cap] = null },
                Details = [new() { Angle = 90, Corners = [new(0, 0.5f)], Rounding = 0.13f, Tint = White }, new() { Angle = -90, Corners = [new(0, 0.5f)], Rounding = 0.13f, Tint = White }],
            },
            Fin(new(-0.66f, 0.74f, 0), [new(0, 0), new(-0.46f, 0.46f), new(-0.6f, 0.3f), new(-0.5f, 0)]),
            Fin(new(-0.66f, 0.7f, 0), [new(0, 0), new(-0.5f, 0), new(-0.6f, -0.3f), new(-0.46f, -0.46f)]),
            Fin(new(0, 1.2f, 0), [new(-0.34f, 0), new(0.3f, 0), new(0, 0.3f), new(-0.36f, 0.34f)]),
        ];

        Block Fin(Vector3 at, Vector2[] outline) => new()
        {
            outline = outline, depth = 0.12f, at = at, axis = Axis.Front, Skin = null, Faces = { [Solid.Cap] = fin, [Solid.Base] = fin },
        };
    }

    public static Block[] Robot() =>
    [
        new()
        {
            outline = Polygon.Rectangle(0.78f, 0.72f), depth = 0.52f, at = new(0, 0.82f, 0), axis = Axis.Front,
            Skin = new() { Tints = [Azure, Sky] }, Faces = { [0] = null, [Solid.Cap] = new() { Tints = [Azure, Sky], Shells = 2 } },
            Details = [new() { Face = Solid.Cap, Shell = 2, Corners = Polygon.Rectangle(0.46f, 0.34f, new(0, 0.04f)), Tint = Butter }],
        },
        new()
        {
            outline = Polygon.Rectangle(0.72f, 0.52f), depth = 0.52f, at = new(0, 1.48f, 0), axis = Axis.Front,
            Skin = new() { Tints = [Stone, White], Size = 0.8f }, Faces = { [0] = null },
            Details = [new() { Face = Solid.Cap, Corners = [new(-0.17f, 0.05f)], Rounding = 0.125f, Tint = Glass }, new() { Face = Solid.Cap, Corners = [new(0.17f, 0.05f)], Rounding = 0.125f, Tint = Glass }],
        },
        new() { outline = Tube(0.05f, 0.18f), at = new(0, 1.76f, 0), tint = Slate, Skin = null },
        new() { outline = Ball(0.12f), at = new(0, 1.9f, 0), tint = Coral, Pole = 0.18f, Skin = null, Faces = { [Solid.Cap] = new() { Tints = [Coral] } } },
        Arm(-1), Arm(1), Leg(-1), Leg(1),
    ];

    static Block Arm(int side) => new()
    {
        outline = Polygon.Rectangle(0.22f, 0.62f), depth = 0.26f, at = new(side * 0.56f, 0.84f, 0), axis = Axis.Front, turn = new(0, 0, side * 9),
        Skin = new() { Tints = [Stone] }, Faces = { [0] = null },
    };

    static Block Leg(int side) => new()
    {
        outline = Polygon.Rectangle(0.28f, 0.42f), depth = 0.36f, at = new(side * 0.21f, 0.23f, 0), axis = Axis.Front,
        Skin = new() { Tints = [Slate] }, Faces = { [0] = null, [2] = null },
    };

    public static Block[] Cake() =>
    [
        new() { outline = Tube(0.98f, 0.08f), Skin = null, Faces = { [Solid.Cap] = new() { Tints = [White], Size = 0.6f } } },
        Tier(0.8f, 0.42f, 0.1f, Rose), Tier(0.56f, 0.38f, 0.54f, Mint), Tier(0.33f, 0.32f, 0.94f, Lilac),
        new() { outline = Tube(0.055f, 0.3f), at = new(0, 1.3f, 0), tint = Azure, Skin = null },
        new() { outline = [new(0, 0), new(0.09f, 0.1f), new(0.07f, 0.2f), new(0, 0.32f)], at = new(0, 1.6f, 0), tint = Peach, Pole = 0.2f, Skin = null, Faces = { [Solid.Cap] = new() { Tints = [Butter] } } },
    ];

    static Block Tier(float radius, float height, float at, Tint tint) => new()
    {
        outline = Tube(radius, height), at = new(0, at, 0), Skin = new() { Tints = [tint, Cream], Size = 0.5f }, Faces = { [Solid.Base] = null, [Solid.Cap] = new() { Tints = [Cream] } },
    };
}
