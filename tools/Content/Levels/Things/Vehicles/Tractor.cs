using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Tractor
{
    [Level(34, "tractor", Scale = 1.1f)]
    public static Thing Plain() => new([.. Machine]);

    public static Block[] Machine =>
    [
        Cuboid(1.8f, 0.2f, 0.6f).At(0.1f, 0.3f, 0).Paint(Slate),
        Cuboid(1.02f, 0.6f, 0.76f).At(0.54f, 0.51f, 0).Paint(Pine).Cover(new(1, 2, Leaf) { Inside = [Cream] }, Front, Back)
            .Cover(new(1, 1, Leaf) { Inside = [Cream] }, Right).Face(Right, 0, 0.04f, Faces.Happy(0.14f, 0.07f, Butter))
            .Each([Front, Back], (hood, side) => hood.Flap(side, Butter, 0, 0.1f, Outlines.Box(0.46f, 0.22f))
                .Showing(Row(3, 0.06f, Bar(Honey, 0, 0, 0.02f, 0.14f)))),
        Cuboid(0.84f, 1.2f, 0.82f).At(-0.42f, 0.51f, 0).Paint(Leaf).Cover(new(2, 1, Leaf) { Inside = [Butter] }, Front, Back, Left)
            .Each([Front, Back, Left], (cab, side) => cab.Print(side, 0, 0.32f, Pictures.Pane(0.56f, 0.4f))
                .Hides(side, 0, 0.28f, Pictures.Chick(White, 0.22f)))
            .Print(Right, 0, 0.3f, Pictures.Pane(0.56f, 0.42f)),
        Cuboid(1.1f, 0.1f, 1.06f).At(-0.4f, 1.73f, 0).Paint(Honey).Cover(new(2, 2, Butter), Top).Thin(),
        Rod(0.055f, new(0.66f, 1.1f, -0.14f), new(0.66f, 1.6f, -0.14f)).Paint(Slate), .. Trimmings.Steam(0.68f, 1.66f, -0.14f),
        .. Wheels.Axle(0.72f, 0.46f, 0.29f, Butter),
        Rod(0.05f, new(-0.5f, 0.5f, -0.7f), new(-0.5f, 0.5f, 0.7f)).Paint(Slate),
        .. Pair(side => Tube(0.46f, 0.3f).Along(Axis.Front).At(-0.5f, 0.52f, side * 0.82f - 0.15f).Paint(Coal).Thin()
            .Cover(new(1, 4, Slate)).PrintAround(12, 0.15f, [Bar(Coal, 0, 0, 0.07f, 0.3f)])
            .Disc(side > 0 ? Cap : Foot, Butter, 0, 0, 0.32f).Showing([Dot(Honey, 0, 0, 0.12f)])),
    ];
}
