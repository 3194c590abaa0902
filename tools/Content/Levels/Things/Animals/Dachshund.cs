using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Dachshund
{
    /// <summary>A dachshund so long that its jumper needed three colours.</summary>
    [Level(241, "dachshund", Scale = 1.1f, Shells = 3)]
    public static Thing Variant() => new(
    [
        Smooth(new(0, 0), new(0.34f, 0.08f), new(0.48f, 0.36f), new(0.47f, 1.2f), new(0.49f, 2), new(0.36f, 2.36f), new(0, 2.46f))
            .Along(Axis.Right).At(-1.3f, 0.78f, 0).Paint(Toffee)
            .Cover(new(3, 3, Tomato, White, Teal) { Heights = [1, 1, 1.1f] })
            .Tip(Toffee, 0.56f).Cover(new(1, 1, Toffee), Foot).Lined(Butter, Sky)
            .Plate(Side, Teal, 0, 1.92f, Outlines.Rounded(1.2f, 0.58f, 0.12f), 180)
            .Each([90, 270], (body, side) => body.Flap(Side, Butter, 0, 1.13f, Outlines.Egg(0.4f, 0.3f), side))
            .Each([115, 245], (body, side) => body.Hides(Side, 0, 1.23f, Finds.Bone(0.26f), side)),
        Smooth(new(0, 0), new(0.3f, 0.12f), new(0.35f, 0.5f), new(0.35f, 1.6f), new(0.3f, 1.98f), new(0, 2.1f)).Along(Axis.Right)
            .At(-1.12f, 0.58f, 0).Paint(Sand),
        .. Bodies.Legs(Toffee, Sand, new(0.74f, 0.22f), 0.14f, 0.4f).Move(-0.06f, 0, 0),
        Bent(0.1f, 0.05f, new(-1.2f, 0.9f, 0), new(-1.5f, 1.1f, 0), new(-1.56f, 1.5f, 0)).Paint(Toffee),
        Tube(0.28f, 0.8f, 0.25f).At(0.9f, 0.96f, 0).Turn(0, -16).Paint(Toffee),
        Hoop(0.34f, 0.11f).At(0.95f, 1.25f, 0).Turn(0, -16).Paint(Teal), Hoop(0.32f, 0.07f).At(1, 1.42f, 0).Turn(0, -16).Paint(White),
        .. Head.Lean(-8).Swivel(-36).Move(0.92f, 2, -0.12f),
    ]);

    /// <summary>The head, looking to the right and drawn from the nape of the neck.</summary>
    static Block[] Head =>
    [
        Smooth(new(0, 0), new(0.28f, 0.03f), new(0.44f, 0.12f), new(0.5f, 0.25f)).Along(Axis.Right).Paint(Toffee),
        Smooth(new(0.5f, 0), new(0.5f, 0.24f), new(0.34f, 0.58f)).Along(Axis.Right).At(0.24f, 0, 0).Paint(Toffee)
            .Cover(new(1, 3, Toffee)).Lined(Sand).Shallow()
            .Each([120, 240], (head, side) => head.Face(Side, 0, 0.28f, Faces.Eye(0, 0, 0.11f), side)),
        Smooth(new(0.3f, 0), new(0.28f, 0.22f), new(0.24f, 0.44f), new(0.14f, 0.58f), new(0, 0.62f)).Along(Axis.Right).At(0.78f, -0.08f, 0)
            .Paint(Sand).Print(Cap, 0, 0, [Bow(Ink, 0, 0.02f, 0.1f)]),
        Ball(0.11f).At(1.36f, -0.04f, 0).Paint(Ink),
        .. Pair(side => Slab(0.14f, Outlines.Egg(0.44f, 0.88f)).At(0.01f, -0.14f, side * 0.46f).Turn(side * 6, 10).Paint(Cocoa)
            .Cover(new(1, 1, Cocoa), side > 0 ? Front : Back).Thin()),
    ];
}
