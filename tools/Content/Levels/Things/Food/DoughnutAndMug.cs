using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class DoughnutAndMug
{
    /// <summary>A chocolate one waits beside the cocoa.</summary>
    [Level(254, "coffee break")]
    public static Thing Variant() => new(
    [
        Grounds.Dish(Butter, 1.3f).Squash(1.65f, 1, 0.9f).Move(0.7f, -0.16f, 0),
        .. Doughnut.Dough.Varied(Pictures.Star(Honey, 0.14f), (Rose, Cocoa)).Lined(Rose, Cream).Move(-0.3f, 0, 0),
        Props.Tub(Teal, 0.58f, 1.2f, 0.64f, 4).At(1.72f, -0.16f, 0.2f).Face(Side, 0, 0.66f, Faces.Asleep(0.17f, 0.08f))
            .Hides(Side, 0, 0.6f, Pictures.Moon(Butter, 0.22f), 180),
        Puck(0.72f, 0.08f).At(1.72f, 1.05f, 0.2f).Paint(White).Print(Cap, 0, 0, [Dot(Cocoa, 0, 0, 0.6f), .. Pictures.Heart(Cream, 0.3f)]),
        Rod(0.08f, new(2.36f, 1.06f, 0.2f), new(2.8f, 0.94f, 0.2f), new(2.8f, 0.3f, 0.2f), new(2.36f, -0.1f, 0.2f))
            .Paint(White), .. Trimmings.Steam(1.9f, 1.14f, 0),
    ]);
}
