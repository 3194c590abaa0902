using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Polygon;
using static Velkora.Game.Board.Solid;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Buildings
{
    /// <summary>The first of all: hardly more than one plate a wall.</summary>
    public static Thing Cottage() => new(
        Grounds.Lawn(1.04f),
        Cuboid(1.16f, 0.72f, 0.94f).At(0, 0, 0).Cover(new(1, 1, Cream), Front, Back, Left, Right)
            .Add(Front, Cocoa, Arch(0.32f, 0.52f, new(-0.2f, -0.35f)), rounding: 0.05f, screws: new Vector2(-0.11f, -0.12f))
            .Panel(Front, Sky, 0.08f, -0.14f, 0.42f, 0.17f)
            .Shutter(Right, Sky, -0.17f, -0.15f, 0.17f, 0.15f).Shutter(Left, Sky, -0.17f, -0.15f, 0.17f, 0.15f),
        Pulled(1.16f, new(-0.78f, 0), new(0.78f, 0), new(0, 0.66f)).At(0, 0.74f, 0)
            .Cover(new(2, 1, Coral, Salmon), 1, 2).Cover(new(1, 1, Peach), Front, Back).Disc(Front, Butter, 0, 0.24f, 0.13f),
        Cuboid(0.24f, 0.5f, 0.24f).At(0.36f, 0.99f, -0.34f).Paint(Lilac).Cover(new(1, 1, Lilac), Top),
        Grounds.Bush(-0.84f, 0.3f, 0.13f), Grounds.Bush(0.76f, 0.54f, 0.15f), Grounds.Bush(0.9f, 0.3f, 0.1f));

    public static Thing Lighthouse() => new(
        Grounds.Sea(1.04f),
        Turned(new(0.8f, 0), new(0.72f, 0.2f), new(0.4f, 0.26f)).At(0, 0, 0).Cover(new(1, 6, Leaf, Mint), 0).Cover(new(1, 6, Leaf), 1),
        Tube(0.42f, 1.2f, 0.27f).At(0, 0.24f, 0).Cover(new(4, 4, White, Coral) { IsStriped = true }, 0)
            .Add(0, Cocoa, Arch(0.26f, 0.42f, new(0, 0.1f)), rounding: 0.05f)
            .Panel(0, Sky, -0.12f, 0.62f, 0.12f, 0.92f)
            .Panel(0, Sky, -0.12f, 0.62f, 0.12f, 0.92f, angle: 120)
            .Panel(0, Sky, -0.12f, 0.62f, 0.12f, 0.92f, angle: 240),
        Turned(new(0.3f, 0), new(0.42f, 0.06f), new(0.42f, 0.12f), new(0.22f, 0.12f)).At(0, 1.44f, 0).Paint(Slate)
            .Cover(new(1, 5, Slate), 2),
        Tube(0.21f, 0.3f).At(0, 1.56f, 0).Paint(Butter).Cover(new(1, 4, Glass), 0),
        Turned(new(0.36f, 0), new(0.34f, 0.06f), new(0.12f, 0.28f), new(0, 0.34f)).At(0, 1.86f, 0)
            .Cover(new(1, 4, Coral), 0).Hat(Coral, 0.2f));

    public static Thing Windmill() => new(
    [
        Grounds.Lawn(0.96f),
        Upright(1.25f, Round(0.56f, 8, turn: MathF.PI / 8)).Taper(0.66f).At(0, 0, 0)
            .Cover(new(2, 1, Cream, Vanilla), 0, 2, 4, 6).Cover(new(2, 1, Vanilla, Cream), 1, 3, 5, 7)
            .Add(5, Cocoa, Arch(0.27f, 0.46f, new(0, -0.6f)), rounding: 0.05f)
            .Disc(0, Sky, 0, 0.02f, 0.12f).Disc(1, Sky, 0, -0.2f, 0.12f).Disc(3, Sky, 0, 0.02f, 0.12f).Disc(7, Sky, 0, -0.2f, 0.12f),
        Turned(new(0.52f, 0), new(0.5f, 0.08f), new(0.28f, 0.4f), new(0, 0.58f)).At(0, 1.24f, 0)
            .Cover(new(1, 6, Coral, Salmon), 0).Hat(Coral, 0.2f),
        .. new[] { 38, 128, 218, 308 }.Select(Sail),
        Tube(0.13f, 0.42f).Along(Axis.Front).At(0, 1.4f, 0.4f).Cover(new(1, 1, Butter), Cap),
        Grounds.Bush(0.74f, 0.36f, 0.12f),
    ]);

    static Block Sail(int angle)
    {
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        return Pulled(0.05f, Rectangle(0.28f, 0.76f)).Turn(0, -angle).At(0.58f * sin, 1.4f + 0.58f * cos, 0.7f)
            .Cover(new(2, 1, Azure, Sky), Front, Back);
    }

    public static Thing Castle() => new(
    [
        Grounds.Lawn(1.12f),
        Cuboid(1.3f, 0.56f, 0.94f).At(0, 0, 0).Cover(new(1, 3, Stone, White), Front, Back).Cover(new(1, 1, White), Left, Right)
            .Add(Front, Cocoa, Arch(0.4f, 0.46f, new(0, -0.27f))).Panel(Back, Coral, -0.18f, -0.16f, 0.18f, 0.16f),
        Cuboid(0.44f, 0.82f, 0.4f).At(0, 0.55f, 0).Cover(new(2, 1, Lilac), Front, Back, Left, Right)
            .Panel(Front, Butter, -0.15f, 0, 0.15f, 0.32f).Panel(Back, Butter, -0.15f, 0, 0.15f, 0.32f)
            .Panel(Left, Butter, -0.15f, 0, 0.15f, 0.32f).Panel(Right, Butter, -0.15f, 0, 0.15f, 0.32f),
        Upright(0.5f, Rectangle(0.8f, 0.76f)).Taper(0.05f).At(0, 1.37f, 0).Cover(new(1, 1, Azure), 0, 1, 2, 3),
        .. from x in new[] { -0.66f, 0.66f }
           from z in new[] { -0.46f, 0.46f }
           from block in new[]
           {
               Tube(0.22f, 0.78f).At(x, 0, z).Cover(new(2, 4, White, Stone), 0),
               Turned(new(0.29f, 0), new(0.28f, 0.05f), new(0, 0.48f)).At(x, 0.78f, z).Cover(new(1, 4, Coral), 0).Hat(Coral, 0.2f),
           }
           select block,
        .. from x in new[] { -0.3f, 0, 0.3f }
           from z in new[] { -0.42f, 0.42f }
           select Cuboid(0.14f, 0.12f, 0.1f).At(x, 0.56f, z).Paint(Stone),
        Tube(0.03f, 0.34f).At(0, 1.82f, 0).Paint(Cocoa),
    ])
    {
        Decorations =
        [
            new()
            {
                parts = [Pulled(0.025f, new(0.02f, 0.16f), new(0.3f, 0.24f), new(0.02f, 0.32f)).At(0, 1.82f, 0)],
                tints = [Butter, Rose, Mint],
            },
        ],
    };
}
