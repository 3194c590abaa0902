using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class CragCastle
{
    /// <summary>A slim, tall castle that hardly fits on its rock.</summary>
    [Level(218, "castle on a crag", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Grounds.Sea(1.3f),
        Upright(0.9f, Polygon.Round(0.74f, 6)).Taper(1.5f).At(0, 0, 0).Paint(Slate).Cover(new(1, 1, Slate), 0, 1, 2, 3, 4, 5)
            .Lined(Stone, Sand)
            .Each([0, 1, 2, 3, 4, 5], (rock, side) => rock.Print(side, 0, 0.4f, Row(4, 0.3f, Pictures.Drips(Leaf)))
                .Hides(side, 0, 0, Finds.Gem(Rose, 0.2f))),
        Upright(0.08f, Polygon.Round(1.24f, 6)).At(0, 0.91f, 0).Paint(Leaf),
        .. Castle.Keep.Varied([], (Coral, Azure), (White, Cream), (Butter, Rose)).Move(0, 0.24f, 0),
        .. Turret(1.4f).Move(-0.78f, 1, 0), .. Turret(0.76f).Move(0.78f, 1, 0),
    ]);

    static Block[] Turret(float height) =>
    [
        Props.Tub(Cream, 0.29f, height, 0.29f, 3).Lined(Rose).PrintAround(3, height - 0.3f, [Shape(Navy, Outlines.Door(0.13f, 0.24f))]),
        Hats.Spire(Azure, 0.36f, 0.7f).At(0, height + 0.01f, 0),
    ];
}
