using static Velkora.Content.Levels.Outline;
using static Velkora.Game.Board.Shapes.Tint;

namespace Velkora.Content.Levels.Things;

static class Buildings
{
    /// <summary>The first of all: hardly more than one plate a wall.</summary>
    public static Block[] Cottage()
    {
        Skin wall = new() { Tints = [Cream], Rows = 1, Columns = 1 }, gable = new() { Tints = [Peach], Rows = 1, Columns = 1 };
        return
        [
            Lawn(1.04f),
            new Cuboid(1.16f, 0.72f, 0.94f)
            {
                at = new(0, 0.36f, 0), Skin = wall, Faces = { [0] = null, [2] = null },
                Details =
                [
                    new() { Face = Solid.Cap, Corners = Polygon.Arch(0.32f, 0.52f, new(-0.2f, -0.35f)), Tint = Cocoa, Rounding = 0.05f, Screws = [new(-0.11f, -0.12f)] },
                    new() { Face = Solid.Cap, Corners = [new(0.08f, -0.14f), new(0.42f, 0.17f)], Tint = Sky, Rounding = 0.08f },
                    new() { Face = 1, Corners = [new(-0.17f, -0.15f), new(0.17f, 0.15f)], Tint = Sky, Rounding = 0.08f },
                ],
            },
            new Pulled(1.16f, new(-0.78f, 0), new(0.78f, 0), new(0, 0.66f))
            {
                at = new(0, 0.74f, 0), Skin = new() { Tints = [Coral, Salmon], Rows = 2, Columns = 1 }, Faces = { [0] = null, [Solid.Cap] = gable, [Solid.Base] = gable },
                Details = [new() { Face = Solid.Cap, Corners = [new(0, 0.24f)], Rounding = 0.13f, Tint = Butter }],
            },
            new Cuboid(0.24f, 0.5f, 0.24f) { at = new(0.36f, 1.24f, -0.34f), tint = Lilac, Skin = null, Faces = { [2] = new() { Tints = [Lilac] } } },
            Bush(-0.84f, 0.3f, 0.13f), Bush(0.76f, 0.54f, 0.15f), Bush(0.9f, 0.3f, 0.1f),
        ];
    }

    static Turned Lawn(float radius) => new(new(radius - 0.06f, 0), new(radius, 0.05f), new(radius - 0.03f, 0.09f)) { at = new(0, -0.1f, 0), tint = Leaf, Skin = null };

    static Turned Bush(float x, float z, float radius) => new(Ball(radius)) { at = new(x, -0.05f, z), tint = Leaf, Skin = null };

    public static Block[] Windmill()
    {
        Skin sail = new() { Tints = [Azure, Sky], Rows = 2, Columns = 1 };
        return
        [
            Lawn(0.96f),
            new Block
            {
                outline = Polygon.Round(0.56f, 8, turn: MathF.PI / 8), depth = 1.25f, taper = new(0.66f), at = new(0, 0.62f, 0),
                Skin = new() { Tints = [Cream, Vanilla], Size = 0.5f }, Faces = { [Solid.Base] = null, [Solid.Cap] = null },
                Details = [new() { Face = 5, Corners = Polygon.Arch(0.27f, 0.46f, new(0, -0.6f)), Tint = Cocoa, Rounding = 0.05f }],
            },
            new Turned(new(0.52f, 0), new(0.5f, 0.08f), new(0.3f, 0.42f), new(0, 0.56f)) { at = new(0, 1.24f, 0), Pole = 0.2f, Skin = new() { Tints = [Coral, Peach], Rows = 1, Columns = 6 }, Faces = { [Solid.Base] = null } },
            .. new[] { 38, 128, 218, 308 }.Select(angle => new Cuboid(0.28f, 0.74f, 0.05f)
            {
                turn = new(0, 0, -angle), at = new(0.56f * MathF.Sin(angle * MathF.PI / 180), 1.4f + 0.56f * MathF.Cos(angle * MathF.PI / 180), 0.7f),
                Skin = null, Faces = { [Solid.Cap] = sail, [Solid.Base] = sail },
            }),
            new Turned(Tube(0.13f, 0.42f)) { at = new(0, 1.4f, 0.4f), axis = Axis.Front, Skin = null, Faces = { [Solid.Cap] = new() { Tints = [Butter] } } },
        ];
    }

    public static Block[] Lighthouse() =>
    [
        new Turned(new(0.98f, 0), new(1.04f, 0.05f), new(0.98f, 0.09f)) { at = new(0, -0.1f, 0), tint = Azure, Skin = null },
        new Turned(new(0.8f, 0), new(0.72f, 0.2f), new(0.4f, 0.26f)) { Skin = new() { Tints = [Leaf, Mint], Rows = 1, Columns = 7 }, Faces = { [1] = new() { Tints = [Leaf], Rows = 1, Columns = 7 }, [Solid.Base] = null, [Solid.Cap] = null } },
        new Turned(Tube(0.42f, 1.2f, 0.27f))
        {
            at = new(0, 0.24f, 0), Skin = new() { Tints = [White, Coral], Rows = 4, Columns = 4, IsStriped = true }, Faces = { [Solid.Base] = null, [Solid.Cap] = null },
            Details = [new() { Corners = Polygon.Arch(0.26f, 0.42f, new(0, 0.1f)), Tint = Cocoa, Rounding = 0.05f }, new() { Corners = [new(0, 0.78f)], Rounding = 0.1f, Tint = Sky }],
        },
        new Turned(new(0.3f, 0), new(0.42f, 0.06f), new(0.42f, 0.12f), new(0.22f, 0.12f)) { at = new(0, 1.44f, 0), tint = Slate, Skin = null, Faces = { [1] = new() { Tints = [Slate], Columns = 5 } } },
        new Turned(Tube(0.21f, 0.3f)) { at = new(0, 1.56f, 0), tint = Butter, Skin = new() { Tints = [Glass], Columns = 4 }, Faces = { [Solid.Base] = null, [Solid.Cap] = null } },
        new Turned(new(0.36f, 0), new(0.34f, 0.06f), new(0.12f, 0.28f), new(0, 0.34f)) { at = new(0, 1.86f, 0), Pole = 0.2f, Skin = new() { Tints = [Coral], Rows = 1, Columns = 4 }, Faces = { [Solid.Base] = null } },
    ];

    public static Block[] Castle()
    {
        Skin stones = new() { Tints = [Stone, White], Size = 0.45f }, roof = new() { Tints = [Coral], Rows = 1, Columns = 4 };
        return
        [
            Lawn(1.12f),
            new Cuboid(1.3f, 0.56f, 0.94f)
            {
                at = new(0, 0.28f, 0), Skin = stones, Faces = { [0] = null, [2] = null },
                Details = [new() { Face = Solid.Cap, Corners = Polygon.Arch(0.4f, 0.46f, new(0, -0.27f)), Tint = Cocoa }],
            },
            new Cuboid(0.56f, 0.9f, 0.5f) { at = new(0, 0.92f, -0.06f), Skin = new() { Tints = [Lilac], Rows = 2, Columns = 1 }, Faces = { [0] = null, [2] = null } },
            new Block
            {
                outline = Polygon.Rectangle(0.74f, 0.68f), depth = 0.5f, taper = new(0.05f), at = new(0, 1.62f, -0.06f),
                Skin = new() { Tints = [Azure], Rows = 1, Columns = 1 }, Faces = { [Solid.Base] = null, [Solid.Cap] = null },
            },
            .. from x in new[] { -0.66f, 0.66f }
               from z in new[] { -0.46f, 0.46f }
               from block in new Block[]
               {
                   new Turned(Tube(0.22f, 0.78f)) { at = new(x, 0, z), Skin = new() { Tints = [White, Stone], Rows = 2, Columns = 4 }, Faces = { [Solid.Base] = null, [Solid.Cap] = null } },
                   new Turned(new(0.29f, 0), new(0.28f, 0.05f), new(0, 0.48f)) { at = new(x, 0.78f, z), Pole = 0.2f, Skin = roof, Faces = { [Solid.Base] = null } },
               }
               select block,
            .. from x in new[] { -0.3f, 0, 0.3f }
               from z in new[] { -0.43f, 0.43f }
               select new Cuboid(0.14f, 0.12f, 0.1f) { at = new(x, 0.62f, z), tint = Stone, Skin = null },
        ];
    }
}
