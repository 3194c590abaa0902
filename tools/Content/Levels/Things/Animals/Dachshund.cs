using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Dachshund
{
    /// <summary>So long that its jumper needed three colours.</summary>
    [Level(241, "dachshund", Scale = 1.1f, Shells = 2)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Leaf, 1).Squash(1.8f, 1, 0.9f),
        .. Bodies.Legs(Toffee, Cocoa, new(0.8f, 0.2f), 0.12f, 0.36f).Move(-0.2f, 0, 0),
        Tube(0.44f, 1.9f).Along(Axis.Right).At(-1.15f, 0.76f, 0).Paint(Toffee).Cover(new(3, 3, Tomato, White, Teal)).Lined(Butter, Sky)
            .Each([-90, 90], (body, side) => body.Flap(Side, Butter, 0, 0.95f, Outlines.Egg(0.4f, 0.3f), side)
                .Hides(Side, 0, 0.95f, Pictures.Heart(Coral, 0.16f), side)),
        Dome(0.48f, 0.3f).Turn(0, 90).At(-1.16f, 0.76f, 0).Paint(Toffee), Dome(0.48f, 0.5f).Turn(0, -90).At(0.76f, 0.76f, 0).Paint(Toffee),
        Bent(0.09f, 0.04f, new(-1.38f, 0.9f, 0), new(-1.64f, 1.14f, 0), new(-1.66f, 1.5f, 0)).Paint(Cocoa),
        Tube(0.24f, 0.74f).At(1.18f, 0.78f, 0).Paint(Toffee), Hoop(0.28f, 0.06f).At(1.18f, 1.36f, 0).Paint(Tomato),
        .. Dog.Head.Varied([], (Sand, Toffee), (Toffee, Sand)).Lined(Cream, Rose).Move(1.22f, 0.66f, 0),
    ]);
}
