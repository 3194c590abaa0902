using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Tug
{
    /// <summary>A short, stout tug with a tyre at its bow and a barge in tow.</summary>
    [Level(103, "tug", Shells = 3, Colors = 7)]
    public static Thing Variant() => new(
    [
        Grounds.Sea(0.86f).Squash(2.12f, 1, 0.88f).Move(-0.54f, 0, 0),
        .. Ship.Hull.Varied(Pictures.Minnow(Coral, 0.2f), (Tomato, Coal), (Azure, Tomato), (Sand, Toffee)).Lined(Butter, Sky),
        Props.Box(Butter, 0.72f, 0.86f, 0.7f).At(0.16f, 0.57f, 0).Shallow()
            .Face(Front, 0, 0.14f, [Patch(Glass, 0, 0, 0.46f, 0.38f), .. Faces.Happy(0.11f, 0.055f)])
            .Each([Right, Back], (house, side) => house.Print(side, 0, 0.16f, Pictures.Pane(0.46f, 0.36f))),
        Upright(0.16f, Outlines.Box(1, 0.96f)).Taper(0.86f).At(0.16f, 1.45f, 0).Paint(Navy).Cover(new(1, 2, Navy), Cap).Thin(),
        Dome(0.1f, 0.2f).At(0.16f, 1.6f, 0).Paint(Tomato),
        Props.Tub(Navy, 0.22f, 0.8f, 0.25f, 3).At(-0.62f, 0.56f, 0).PrintAround(3, 0.54f, [Bar(Butter, 0, 0, 0.54f, 0.14f)]).Thin(),
        .. Trimmings.Steam(-0.62f, 1.36f, 0),
        Puck(0.23f, 0.14f).Along(Axis.Right).At(1.1f, 0.44f, 0).Paint(Coal).Disc(Cap, Tomato, 0, 0, 0.13f),
        Rod(0.025f, new(-1, 0.5f, 0), new(-1.24f, 0.36f, 0), new(-1.5f, 0.3f, 0)).Paint(Cream),
        .. Barge.Move(-1.84f, 0, 0),
    ]);

    /// <summary>The barge, which carries a barrel.</summary>
    static Block[] Barge =>
    [
        Upright(0.34f, Outlines.Box(0.74f, 0.84f)).Taper(1.14f).At(0, 0, 0).Paint(Slate).Cover(new(1, 1, Slate), 0, 2, 3).Lined(Cream),
        Props.Tub(Leaf, 0.3f, 0.5f, 0.3f, 3).At(0, 0.35f, 0).Cover(new(1, 1, Pine), Cap)
            .PrintAround(3, 0.25f, [Bar(Cream, 0, 0, 0.8f, 0.1f)]),
    ];
}
