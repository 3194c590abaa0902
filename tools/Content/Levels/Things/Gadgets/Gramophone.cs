using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Gramophone
{
    /// <summary>A gramophone whose horn opens like a flower.</summary>
    [Level(233, "gramophone", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Props.Box(Cocoa, 1.6f, 0.76f, 1.4f, 2).Lid(Cocoa, 2, 2, Front).Lined(Sand, Rose).Face(Front, 0, 0.02f, Faces.Asleep(0.2f, 0.09f))
            .Each(Ends, (box, side) => box.Flap(side, Butter, 0, 0, Outlines.Egg(0.5f, 0.28f)))
            .Hides(Back, 0, 0, Pictures.Heart(Tomato, 0.24f)),
        Cuboid(1.8f, 0.08f, 1.6f).At(0, 0.77f, 0).Paint(Toffee),
        Puck(0.64f, 0.06f).At(0.06f, 0.85f, 0.1f).Paint(Coal).Pile(Cap, 0, 0, 0.24f, Tomato),
        Bent(0.07f, 0.17f, new(-0.7f, 0.86f, -0.6f), new(-0.86f, 1.4f, -0.6f), new(-0.7f, 1.8f, -0.5f), new(-0.44f, 1.92f, -0.4f))
            .Paint(Honey),
        Tube(0.22f, 0.96f, 0.82f).Turn(0, -66, -34).At(-0.44f, 1.92f, -0.4f).Paint(Honey)
            .Cover(new(1, 6, Butter, Honey) { IsPillared = true }).Lined(Coral, Cream),
        Revolved(new(0.8f, 0), new(0.98f, 0.12f), new(0.95f, 0.18f)).Turn(0, -66, -34).At(0.25f, 2.29f, 0.065f).Paint(Honey)
            .Cover(new(1, 1, Butter), Cap).Thin().Hides(Cap, 0, 0, [Dot(Toffee, 0, 0, 0.42f), Dot(Ink, 0, 0, 0.24f)])
            .Print(Cap, 0, 0, [Dot(Butter, 0, 0, 0.82f), .. Polygon.Round(0.8f, 8)
                .Select(end => Stroke(Honey, 0.02f, Vector2.Zero, end)), Dot(Toffee, 0, 0, 0.42f), Dot(Ink, 0, 0, 0.24f)]),
    ]);
}
