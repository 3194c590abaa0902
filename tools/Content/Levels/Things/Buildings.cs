using static Velkora.Game.Board.Shapes.Tint;

namespace Velkora.Content.Levels.Things;

static class Buildings
{
    /// <summary>The first of all: one plate a wall.</summary>
    public static Block[] Cottage() =>
    [
        new()
        {
            outline = Polygon.Rectangle(1.3f, 0.84f), depth = 1.06f, at = new(0, 0.42f, 0), axis = Axis.Front,
            Skin = new() { Tints = [Cream, Vanilla], Size = 1.4f }, Faces = { [0] = null, [2] = null, [Solid.Base] = null },
            Details = [new() { Face = Solid.Cap, Corners = Polygon.Arch(0.34f, 0.56f, new(0, -0.42f)), Tint = Cocoa, Rounding = 0.05f, Screws = [new(0.09f, -0.16f)] }],
        },
        new()
        {
            outline = [new(-0.85f, 0), new(0.85f, 0), new(0, 0.74f)], depth = 1.3f, at = new(0, 0.86f, 0), axis = Axis.Front,
            Skin = new() { Tints = [Salmon, Coral], Size = 1.6f }, Faces = { [0] = null, [Solid.Base] = null, [Solid.Cap] = new() { Tints = [Peach], Size = 1.6f } },
        },
    ];

    public static Block[] House() =>
    [
        new()
        {
            outline = Polygon.Rectangle(1.3f, 0.84f), depth = 1.06f, at = new(0, 0.42f, 0), axis = Axis.Front,
            Skin = new() { Tints = [Cream, Vanilla] }, Faces = { [0] = null, [2] = null },
            Details =
            [
                new() { Face = Solid.Cap, Corners = Polygon.Arch(0.34f, 0.56f, new(-0.36f, -0.42f)), Tint = Cocoa, Rounding = 0.05f, Screws = [new(-0.27f, -0.16f)] },
                new() { Face = Solid.Cap, Corners = Polygon.Rectangle(0.38f, 0.36f, new(0.28f, 0.1f)), Tint = Sky, Rounding = 0.09f },
                new() { Face = 1, Corners = Polygon.Rectangle(0.36f, 0.42f), Tint = Sky, Rounding = 0.1f },
            ],
        },
        new()
        {
            outline = [new(-0.85f, 0), new(0.85f, 0), new(0, 0.74f)], depth = 1.3f, at = new(0, 0.86f, 0), axis = Axis.Front,
            Skin = new() { Tints = [Salmon, Coral] }, Faces = { [0] = null, [Solid.Base] = new() { Tints = [Peach, Vanilla] }, [Solid.Cap] = new() { Tints = [Peach, Vanilla] } },
            Details = [new() { Face = Solid.Cap, Corners = [new(0, 0.26f)], Rounding = 0.14f, Tint = Sky }],
        },
        new()
        {
            outline = Polygon.Rectangle(0.27f, 0.27f), depth = 0.58f, at = new(0.4f, 1.42f, -0.24f),
            Skin = new() { Tints = [Lilac] }, Faces = { [Solid.Base] = null },
        },
    ];

    public static Block[] Windmill() =>
    [
        new()
        {
            outline = Polygon.Round(0.56f, 8, turn: MathF.PI / 8), depth = 1.25f, taper = new(0.66f), at = new(0, 0.62f, 0),
            Skin = new() { Tints = [Cream, Vanilla], Size = 0.5f }, Faces = { [Solid.Base] = null, [Solid.Cap] = null },
            Details = [new() { Face = 5, Corners = Polygon.Arch(0.27f, 0.46f, new(0, -0.6f)), Tint = Cocoa, Rounding = 0.05f }],
        },
        new() { outline = Outline.Cone(0.52f, 0.5f), at = new(0, 1.24f, 0), Skin = new() { Tints = [Coral, Peach], Size = 0.6f }, Faces = { [Solid.Base] = null } },
        .. new[] { 38, 128, 218, 308 }.Select(angle => new Block
        {
            outline = Polygon.Rectangle(0.28f, 0.74f), depth = 0.05f, axis = Axis.Front, turn = new(0, 0, -angle),
            at = new(0.56f * MathF.Sin(angle * MathF.PI / 180), 1.32f + 0.56f * MathF.Cos(angle * MathF.PI / 180), 0.62f),
            Skin = null, Faces = { [Solid.Cap] = new() { Tints = [Azure, Sky], Size = 0.42f }, [Solid.Base] = new() { Tints = [Azure, Sky], Size = 0.42f } },
        }),
        new() { outline = Outline.Tube(0.13f, 0.3f), at = new(0, 1.32f, 0.42f), axis = Axis.Front, Skin = null, Faces = { [Solid.Cap] = new() { Tints = [Butter] } } },
    ];

    public static Block[] Lighthouse() =>
    [
        new() { outline = Outline.Tube(0.74f, 0.2f, 0.62f), Skin = new() { Tints = [Leaf, Mint] }, Faces = { [Solid.Base] = null } },
        new()
        {
            outline = Outline.Tube(0.43f, 1.2f, 0.28f), at = new(0, 0.22f, 0),
            Skin = new() { Tints = [White, Coral], Size = 0.4f, Columns = 5, IsStriped = true }, Faces = { [Solid.Base] = null, [Solid.Cap] = null },
        },
        new() { outline = Outline.Tube(0.4f, 0.12f), at = new(0, 1.44f, 0), Skin = null, Faces = { [Solid.Cap] = new() { Tints = [Slate] } } },
        new() { outline = Outline.Tube(0.22f, 0.3f), at = new(0, 1.58f, 0), Skin = new() { Tints = [Butter], Columns = 4 }, Faces = { [Solid.Base] = null, [Solid.Cap] = null } },
        new() { outline = Outline.Cone(0.36f, 0.34f), at = new(0, 1.9f, 0), Pole = 0.2f, Skin = new() { Tints = [Coral], Size = 0.6f, Columns = 4 }, Faces = { [Solid.Base] = null } },
    ];

    public static Block[] Castle() =>
    [
        new()
        {
            outline = Polygon.Rectangle(1.3f, 0.62f), depth = 0.9f, at = new(0, 0.31f, 0), axis = Axis.Front,
            Skin = new() { Tints = [Stone, White] }, Faces = { [0] = null },
            Details = [new() { Face = Solid.Cap, Corners = Polygon.Arch(0.42f, 0.5f, new(0, -0.31f)), Tint = Cocoa }],
        },
        new() { outline = Polygon.Rectangle(0.56f, 0.5f), depth = 0.62f, at = new(0, 0.95f, -0.1f), Skin = new() { Tints = [Lilac, Stone] }, Faces = { [Solid.Base] = null, [Solid.Cap] = null } },
        new() { outline = Polygon.Rectangle(0.72f, 0.66f), depth = 0.44f, taper = new(0.03f), at = new(0, 1.48f, -0.1f), Skin = new() { Tints = [Azure], Size = 0.7f }, Faces = { [Solid.Base] = null, [Solid.Cap] = null } },
        .. from x in new[] { -0.66f, 0.66f }
           from z in new[] { -0.42f, 0.42f }
           from block in new Block[]
           {
               new() { outline = Outline.Tube(0.23f, 0.86f), at = new(x, 0, z), Skin = new() { Tints = [White, Stone], Columns = 4 }, Faces = { [Solid.Base] = null, [Solid.Cap] = null } },
               new() { outline = Outline.Cone(0.32f, 0.46f), at = new(x, 0.88f, z), Pole = 0.2f, Skin = new() { Tints = [Coral], Size = 0.6f, Columns = 4 }, Faces = { [Solid.Base] = null } },
           }
           select block,
    ];
}
