using static Velkora.Content.Levels.Outline;
using static Velkora.Game.Board.Shapes.Tint;

namespace Velkora.Content.Levels.Things;

static class Vehicles
{
    /// <summary>A van on its way to the sea. It drives to the right.</summary>
    public static Block[] Van()
    {
        Skin side = new() { Tints = [Glass], Rows = 1, Columns = 3 }, pane = new() { Tints = [Glass], Rows = 1, Columns = 1 }, tin = new() { Tints = [Teal], Rows = 1, Columns = 2 };
        return
        [
            new Pulled(0.84f, new(-0.94f, 0), new(0.92f, 0), new(0.99f, 0.14f), new(0.97f, 0.48f), new(-0.96f, 0.48f))
            {
                at = new(0, 0.16f, 0), Skin = tin, Faces = { [0] = null, [1] = null, [2] = new() { Tints = [Teal], Rows = 1, Columns = 1 }, [3] = null, [4] = new() { Tints = [Teal], Rows = 1, Columns = 1 } },
                Details = [new() { Face = 2, Corners = [new(0, -0.25f)], Rounding = 0.1f, Tint = Butter }, new() { Face = 2, Corners = [new(0, 0.25f)], Rounding = 0.1f, Tint = Butter }],
            },
            new Pulled(0.78f, new(-0.94f, 0), new(0.96f, 0), new(0.78f, 0.46f), new(0.66f, 0.52f), new(-0.8f, 0.52f), new(-0.9f, 0.46f))
            {
                at = new(0, 0.64f, 0), tint = White, Skin = null,
                Faces = { [Solid.Cap] = side, [Solid.Base] = side, [1] = pane, [3] = new() { Tints = [White], Rows = 1, Columns = 2 }, [5] = pane },
                Details = [new() { Face = 3, Corners = Board(), Tint = Butter }],
            },
            .. Wheels([-0.56f, 0.56f], 0.42f, 0.22f, White),
        ];

        static Vector2[] Board() => [.. Polygon.Round(1, 14).Select(point => new Vector2(0.62f * point.X, 0.17f * point.Y))];
    }

    /// <summary>Black ones on both sides, each with a hub.</summary>
    static IEnumerable<Block> Wheels(float[] places, float side, float radius, Tint hub) =>
        from x in places
        from way in new[] { -1, 1 }
        select new Turned(new(radius - 0.03f, 0), new(radius, 0.03f), new(radius, 0.14f), new(radius - 0.03f, 0.17f))
        {
            at = new(x, radius, way * side - 0.085f), axis = Axis.Front, tint = Coal,
            Skin = null, Faces = { [way > 0 ? Solid.Cap : Solid.Base] = new() { Tints = [hub] } },
        };

    public static Block[] Locomotive()
    {
        Skin navy = new() { Tints = [Navy], Size = 0.6f }, red = new() { Tints = [Coral], Size = 0.6f };
        return
        [
            new Cuboid(1.8f, 0.24f, 0.62f) { at = new(0, 0.38f, 0), Skin = navy, Faces = { [0] = null, [2] = null } },
            new Turned(Tube(0.34f, 1.1f))
            {
                at = new(-0.3f, 0.84f, 0), axis = Axis.Right, Skin = new() { Tints = [Leaf, Mint], Inside = [Slate, Stone], Rows = 2, Columns = 5, IsStriped = true, Shells = 2, Gaps = 0.3f },
                Faces = { [Solid.Base] = null, [Solid.Cap] = new() { Tints = [Butter] } },
            },
            new Cuboid(0.6f, 0.84f, 0.74f)
            {
                at = new(-0.56f, 0.92f, 0), Skin = red, Faces = { [0] = null, [2] = null },
                Details = [new() { Face = Solid.Cap, Corners = [new(-0.17f, 0.02f), new(0.17f, 0.32f)], Tint = Glass }, new() { Face = Solid.Base, Corners = [new(-0.17f, 0.02f), new(0.17f, 0.32f)], Tint = Glass }],
            },
            new Cuboid(0.8f, 0.1f, 0.94f) { at = new(-0.56f, 1.4f, 0), tint = Navy, Skin = null, Faces = { [2] = navy } },
            new Turned(new(0.12f, 0), new(0.12f, 0.26f), new(0.21f, 0.42f)) { at = new(0.52f, 1.14f, 0), tint = Coal, Skin = null, Faces = { [Solid.Cap] = new() { Tints = [Slate] } } },
            new Turned(Ball(0.16f)) { at = new(0.1f, 1.06f, 0), tint = Butter, Pole = 0.2f, Skin = null, Faces = { [Solid.Cap] = new() { Tints = [Butter] } } },
            .. Wheels([-0.62f, -0.06f, 0.5f], 0.36f, 0.25f, Coral),
        ];
    }

    public static Block[] Ship()
    {
        Skin white = new() { Tints = [White], Rows = 1, Columns = 2 }, end = new() { Tints = [White], Rows = 1, Columns = 1 };
        return
        [
            new Block
            {
                outline = [new(-0.95f, -0.38f), new(0.4f, -0.38f), new(1, 0), new(0.4f, 0.38f), new(-0.95f, 0.38f)], depth = 0.5f, taper = new(1.14f), at = new(0, 0.25f, 0),
                Skin = new() { Tints = [Azure, Sky], Size = 0.55f }, Faces = { [Solid.Base] = null, [Solid.Cap] = new() { Tints = [Sand], Rows = 1, Columns = 3 } },
                Details = [new() { Face = 0, Corners = [new(-0.3f, 0.04f)], Rounding = 0.1f, Tint = Glass }, new() { Face = 0, Corners = [new(0.14f, 0.04f)], Rounding = 0.1f, Tint = Glass }],
            },
            new Cuboid(1.04f, 0.34f, 0.5f) { at = new(-0.3f, 0.67f, 0), Skin = white, Faces = { [0] = null, [1] = end, [3] = end } },
            new Cuboid(0.42f, 0.32f, 0.44f) { at = new(0, 1, 0), Skin = new() { Tints = [Glass], Rows = 1, Columns = 1 }, Faces = { [0] = null, [2] = end } },
            new Turned(Tube(0.19f, 0.62f, 0.17f))
            {
                at = new(-0.52f, 0.84f, 0), turn = new(0, 0, 6), tint = Slate,
                Skin = new() { Tints = [Coral, White], Rows = 2, Columns = 3, IsStriped = true }, Faces = { [Solid.Base] = null, [Solid.Cap] = new() { Tints = [Slate] } },
            },
            new Turned(Tube(0.025f, 0.5f)) { at = new(0.72f, 0.5f, 0), tint = Cocoa, Skin = null },
        ];
    }

    public static Block[] Rocket()
    {
        Skin fin = new() { Tints = [Coral], Rows = 1, Columns = 1 };
        return
        [
            new Turned(new(0.26f, 0), new(0.38f, 0.3f), new(0.43f, 0.65f), new(0.4f, 1), new(0.29f, 1.35f), new(0.14f, 1.6f), new(0, 1.72f))
            {
                at = new(0, 0.36f, 0), Pole = 0.46f, Skin = new() { Tints = [White, Cream], Rows = 3, Columns = 5 }, Faces = { [Solid.Base] = null, [Solid.Cap] = new() { Tints = [Coral] } },
                Details = [new() { Corners = [new(0, 0.9f)], Rounding = 0.17f, Tint = Glass }],
            },
            .. new[] { 60, 180, 300 }.Select(angle => new Pulled(0.1f, new(0.2f, 0.1f), new(0.62f, -0.2f), new(0.7f, 0.12f), new(0.2f, 0.5f))
            {
                at = new(0, 0.36f, 0), turn = new(0, angle - 90, 0), tint = Coral, Skin = null, Faces = { [Solid.Cap] = fin, [Solid.Base] = fin },
            }),
            new Turned(new(0.3f, 0), new(0.2f, 0.18f)) { at = new(0, 0.18f, 0), tint = Slate, Skin = null },
            new Turned(new(0, 0), new(0.12f, 0.16f), new(0.2f, 0.34f)) { at = new(0, -0.12f, 0), tint = Butter, Skin = null },
        ];
    }
}
