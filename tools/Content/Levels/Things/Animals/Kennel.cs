using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Kennel
{
    /// <summary>A dog sitting in front of its kennel.</summary>
    [Level(142, "kennel")]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Leaf, 1.3f).Squash(1.45f, 1, 1),
        .. Dog.Body.Concat(Dog.Head).ToArray()
        .Varied(Pictures.Heart(Tomato, 0.2f), (Sand, White), (Cocoa, Coal), (Toffee, Stone), (White, Sky), (Tomato, Azure))
            .Sized(0.9f).Move(-0.94f, 0, 0.4f),
        .. Pair(side => Ball(0.14f, 0.7f).At(side * 0.24f - 0.94f, 0, 1).Paint(White)),
        Props.Box(Tomato, 1.24f, 1, 1.1f).At(0.94f, 0, -0.3f).Cover(new(1, 2, Tomato), Right, Back).Lined(Butter)
            .Plate(Front, Coal, 0, -0.08f, Outlines.Door(0.66f, 0.78f)).Print(Right, 0, 0, Row(4, 0.24f, Bar(Coral, 0, 0, 0.025f, 1)))
            .Hides(Front, 0, 0, Finds.Bone(0.3f)),
        Props.Gable(Navy, Toffee, 1.66f, 0.72f, 1.24f).At(0.94f, 1.02f, -0.3f)
            .Print(Front, 0, 0.24f, Finds.Bone(0.22f)),
        Tube(0.3f, 0.16f, 0.24f).At(0.3f, 0, 0.92f).Paint(Butter).Print(Cap, 0, 0, [Dot(Cocoa, 0, 0, 0.19f)]),
    ]);
}
