using static Velkora.Content.Levels.Outline;
using static Velkora.Game.Board.Shapes.Tint;

namespace Velkora.Content.Levels.Things;

static class Vehicles
{
    public static Block[] Car()
    {
        Skin glass = new() { Tints = [Glass], Size = 0.6f }, body = new() { Tints = [Coral, Salmon], Size = 0.55f };
        return
        [
            new()
            {
                outline = [new(-0.98f, 0), new(0.98f, 0), new(1.02f, 0.24f), new(0.62f, 0.42f), new(-0.92f, 0.42f)], depth = 0.86f, at = new(0, 0.22f, 0), axis = Axis.Front,
                Skin = body, Faces = { [0] = null },
                Details = [new() { Face = 1, Corners = [new(-0.27f, 0)], Rounding = 0.1f, Tint = Butter }, new() { Face = 1, Corners = [new(0.27f, 0)], Rounding = 0.1f, Tint = Butter }],
            },
            new()
            {
                outline = [new(-0.68f, 0), new(0.5f, 0), new(0.18f, 0.42f), new(-0.52f, 0.42f)], depth = 0.76f, at = new(0, 0.64f, 0), axis = Axis.Front,
                Skin = glass, Faces = { [0] = null, [2] = new() { Tints = [White], Size = 0.8f } },
            },
            .. Wheels([-0.56f, 0.56f], 0.44f, 0.27f, Stone),
        ];
    }

    /// <summary>Black ones on both sides, each with a hub.</summary>
    static IEnumerable<Block> Wheels(float[] places, float side, float radius, Tint hub) =>
        from x in places
        from way in new[] { -1, 1 }
        select new Block
        {
            outline = [new(radius - 0.03f, 0), new(radius, 0.03f), new(radius, 0.14f), new(radius - 0.03f, 0.17f)],
            at = new(x, radius, way * side - 0.085f), axis = Axis.Front, tint = Coal,
            Skin = null, Faces = { [way > 0 ? Solid.Cap : Solid.Base] = new() { Tints = [hub] } },
        };

    public static Block[] Locomotive()
    {
        Skin navy = new() { Tints = [Navy], Size = 0.6f };
        return
        [
            new() { outline = Polygon.Rectangle(1.8f, 0.24f), depth = 0.62f, at = new(0, 0.38f, 0), axis = Axis.Front, Skin = navy, Faces = { [0] = null } },
            new()
            {
                outline = Tube(0.33f, 1.1f), at = new(-0.3f, 0.84f, 0), axis = Axis.Right,
                Skin = new() { Tints = [Leaf, Mint], Size = 0.5f, Columns = 5, IsStriped = true, Shells = 2, Gaps = 0.4f, Inside = [Slate] },
                Faces = { [Solid.Base] = null, [Solid.Cap] = new() { Tints = [Butter] } },
            },
            new()
            {
                outline = Polygon.Rectangle(0.6f, 0.84f), depth = 0.74f, at = new(-0.56f, 0.92f, 0), axis = Axis.Front,
                Skin = new() { Tints = [Coral, Salmon] }, Faces = { [0] = null, [2] = null },
                Details = [new() { Face = Solid.Cap, Corners = Polygon.Rectangle(0.34f, 0.3f, new(0, 0.16f)), Tint = Glass }, new() { Face = Solid.Base, Corners = Polygon.Rectangle(0.34f, 0.3f, new(0, 0.16f)), Tint = Glass }],
            },
            new()
            {
                outline = Polygon.Rectangle(0.78f, 0.1f), depth = 0.92f, at = new(-0.56f, 1.4f, 0), axis = Axis.Front,
                Skin = null, Faces = { [2] = navy },
            },
            new() { outline = [new(0.11f, 0), new(0.11f, 0.26f), new(0.2f, 0.44f)], at = new(0.52f, 1.14f, 0), Skin = new() { Tints = [Coal], Columns = 3 }, Faces = { [Solid.Base] = null } },
            new() { outline = Ball(0.15f), at = new(0.12f, 1.06f, 0), tint = Butter, Pole = 0.2f, Skin = null, Faces = { [Solid.Cap] = new() { Tints = [Butter] } } },
            .. Wheels([-0.62f, -0.06f, 0.5f], 0.36f, 0.25f, Coral),
        ];
    }

    public static Block[] Ship()
    {
        Skin white = new() { Tints = [White, Cream] };
        return
        [
            new()
            {
                outline = [new(-0.95f, -0.36f), new(0.4f, -0.36f), new(1, 0), new(0.4f, 0.36f), new(-0.95f, 0.36f)], depth = 0.48f, taper = new(1.16f), at = new(0, 0.24f, 0),
                Skin = new() { Tints = [Azure, Sky], Size = 0.55f }, Faces = { [Solid.Base] = null, [Solid.Cap] = new() { Tints = [Sand], Size = 0.55f } },
            },
            new() { outline = Polygon.Rectangle(1.1f, 0.34f), depth = 0.5f, at = new(-0.26f, 0.66f, 0), axis = Axis.Front, Skin = white, Faces = { [0] = null } },
            new()
            {
                outline = Polygon.Rectangle(0.42f, 0.3f), depth = 0.42f, at = new(0.06f, 0.99f, 0), axis = Axis.Front,
                Skin = new() { Tints = [Glass], Size = 0.6f }, Faces = { [0] = null, [2] = new() { Tints = [White] } },
            },
            Funnel(-0.62f), Funnel(-0.3f),
        ];

        static Block Funnel(float x) => new()
        {
            outline = Tube(0.13f, 0.52f, 0.12f), at = new(x, 0.84f, 0), tint = Slate,
            Skin = new() { Tints = [Coral], Size = 0.6f, Columns = 3 }, Faces = { [Solid.Base] = null, [Solid.Cap] = new() { Tints = [Slate] } },
        };
    }

    public static Block[] Rocket() =>
    [
        new()
        {
            outline = [new(0.24f, 0), new(0.36f, 0.3f), new(0.4f, 0.65f), new(0.37f, 1), new(0.27f, 1.35f), new(0.13f, 1.62f), new(0, 1.74f)], at = new(0, 0.3f, 0),
            Pole = 0.42f, Skin = new() { Tints = [White, Cream], Size = 0.48f, Columns = 5 }, Faces = { [Solid.Base] = null, [Solid.Cap] = new() { Tints = [Coral] } },
            Details = [new() { Corners = [new(0, 0.86f)], Rounding = 0.17f, Tint = Glass }],
        },
        .. new[] { 60, 180, 300 }.Select(angle => new Block
        {
            outline = [new(0.2f, 0.12f), new(0.62f, -0.16f), new(0.66f, 0.12f), new(0.2f, 0.42f)], depth = 0.1f, at = new(0, 0.3f, 0), axis = Axis.Front, turn = new(0, angle - 90, 0),
            Skin = null, Faces = { [Solid.Cap] = new() { Tints = [Coral], Size = 0.8f }, [Solid.Base] = new() { Tints = [Coral], Size = 0.8f } },
        }),
        new() { outline = [new(0.27f, 0), new(0.2f, 0.2f)], at = new(0, 0.08f, 0), Skin = new() { Tints = [Slate], Columns = 4 }, Faces = { [Solid.Cap] = null } },
    ];
}
