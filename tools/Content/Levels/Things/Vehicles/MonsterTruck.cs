using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class MonsterTruck
{
    /// <summary>A small truck, high up on giant wheels.</summary>
    [Level(269, "monster truck", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        .. Four((x, z) => Tube(0.58f, 0.42f).Along(Axis.Front).At(x * 0.78f, 0.58f, z * 0.71f - 0.21f).Paint(Coal).Thin()
            .Cover(new(1, 4, Slate)).PrintAround(14, 0.21f, [Bar(Coal, 0, 0, 0.08f, 0.42f)])
            .Pile(z > 0 ? Cap : Foot, 0, 0, 0.38f, White, Honey)),
        .. Pair(x => Rod(0.07f, new(x * 0.78f, 0.58f, -0.5f), new(x * 0.78f, 0.58f, 0.5f)).Paint(Slate)),
        .. Four((x, z) => Rod(0.06f, new(x * 0.78f, 0.6f, z * 0.3f), new(x * 0.5f, 1.2f, z * 0.3f)).Paint(Butter)),
        Cuboid(2.2f, 0.56f, 1).At(0, 1.22f, 0).Paint(Plum).Lid(Plum, 1, 4, Flanks).Cover(new(1, 1, Plum), Ends).Lined(Butter, Mint)
            .Each(Flanks, (body, side) => body.Print(side, 0, 0, Mirrored(Pictures.Flame(0.2f).At(0.62f, 0)))
                .Flap(side, Lilac, 0, 0, Outlines.Box(0.44f, 0.3f)).Hides(side, 0, 0, Finds.Bone(0.3f)))
            .Print(Right, 0, 0, [Patch(Ink, 0, 0, 0.6f, 0.28f),
                .. Row(4, 0.14f, Shape(White, new(-0.07f, 0.13f), new(0, -0.06f), new(0.07f, 0.13f)))]),
        Slab(0.9f, new(-0.5f, 0), new(0.62f, 0), new(0.34f, 0.56f), new(-0.46f, 0.56f)).At(-0.1f, 1.8f, 0).Paint(Plum)
            .Cover(new(1, 1, Glass), Front, Back, 1, 3).Lined(Cream, Coral).Face(1, 0, 0, Faces.Eyes(0.16f, 0.08f)),
        .. new[] { -0.28f, 0, 0.28f }.Select(z => Ball(0.1f).At(0.1f, 2.34f, z).Paint(Butter)),
        .. Trimmings.Flag(Tomato, -0.98f, 1.78f, 0),
    ]);
}
