using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class ParcelScooter
{
    /// <summary>Its load is twice as high as itself.</summary>
    [Level(276, "parcel scooter", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        .. Scooter.Machine.Varied([], (Mint, Butter), (Teal, Navy), (Butter, Sky), (Cream, White)),
        Rod(0.04f, new(-0.8f, 1.08f, 0), new(-1, 1.24f, 0)).Paint(Stone),
        Parcel(Sand, Tomato, 0.9f, 0.62f).At(-1.16f, 1.26f, 0),
        Parcel(Azure, White, 0.72f, 0.54f).At(-1.08f, 1.9f, 0).Turn(0, 0, 18),
        Parcel(Rose, Plum, 0.54f, 0.44f).At(-1.2f, 2.46f, 0).Turn(0, 0, -12),
    ]);

    static Block Parcel(Tint paper, Tint ribbon, float width, float height) =>
        Props.Box(paper, width, height, width).Each(Walls, (parcel, side) => parcel.Print(side, 0, 0, [Bar(ribbon, 0, 0, 0.12f, height)]))
            .Hides(Front, 0, 0, Pictures.Heart(Tomato, 0.14f));
}
