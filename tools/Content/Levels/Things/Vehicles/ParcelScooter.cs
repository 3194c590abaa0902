using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class ParcelScooter
{
    /// <summary>A scooter whose load is twice as high as itself.</summary>
    [Level(276, "parcel scooter", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        .. Scooter.Machine.Varied([], (Mint, Butter), (Teal, Navy), (Butter, Sky), (Cream, White)),
        Parcel(Sand, Tomato, 0.9f, 0.6f).At(-0.92f, 1.12f, 0)
            .Each(Walls, (parcel, side) => parcel.Flap(side, White, 0, 0, Outlines.Box(0.44f, 0.26f))
                .Showing(Pictures.Heart(Tomato, 0.04f))),
        Parcel(Azure, White, 0.74f, 0.54f).At(-0.86f, 1.73f, 0).Turn(0, 0, 18).Shallow(),
        Parcel(Rose, Plum, 0.58f, 0.46f).At(-0.94f, 2.28f, 0).Turn(0, 0, -12).Shallow(),
        .. Pair(side => Ball(0.14f).Squash(1.1f, 0.8f, 0.6f).At(-0.94f + side * 0.14f, 2.74f, 0).Paint(Plum)),
        Ball(0.07f).At(-0.94f, 2.74f, 0.02f).Paint(Plum),
    ]);

    /// <summary>A parcel, with bare wood on top for the next one to stand on.</summary>
    static Block Parcel(Tint paper, Tint ribbon, float width, float height) =>
        Cuboid(width, height, width).Paint(paper).Lid(paper, 1, 1, Walls).Lined(Cream, Mint)
            .Each(Walls, (parcel, side) => parcel.Print(side, 0, 0, [Bar(ribbon, 0, 0, 0.12f, height)]))
            .Hides(Front, 0, 0, Pictures.Heart(Tomato, 0.14f));
}
