using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class RobotCook
{
    /// <summary>A robot that stirs the soup and tosses a pancake.</summary>
    [Level(203, "robot cook", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        .. Robot.Body.Varied(Finds.Cog(Honey, 0.22f), (Sky, Coral), (White, Stone), (Coral, Butter)).Lined(White, Mint),
        .. Robot.Legs.Varied([], (Azure, Slate)),
        Props.Tub(White, 0.34f, 0.36f, 0.38f, 4).At(0, 2.07f, 0).Thin(),
        .. Ring(5, angle => Ball(0.25f).Around(angle, 0.28f, 2.46f).Paint(White)), Tube(0.34f, 0.3f).At(0, 2.44f, 0).Paint(White),
        Rod(0.07f, new(0.42f, 1.14f, 0), new(0.9f, 1.16f, 0), new(1.16f, 1.06f, 0.1f)).Paint(Stone), Ball(0.14f).At(1.2f, 0.92f, 0.1f)
            .Paint(Butter),
        Rod(0.035f, new(1.16f, 1.36f, 0.08f), new(1.3f, 0.6f, 0.14f)).Paint(Toffee),
        Props.Tub(Teal, 0.44f, 0.6f, 0.46f, 5).At(1.26f, 0, 0.14f).Hides(Side, 0, 0.3f, Pictures.Minnow(Coral, 0.18f)),
        Puck(0.54f, 0.07f).At(1.26f, 0.61f, 0.14f).Paint(White)
            .Print(Cap, 0, 0, [Dot(Honey, 0, 0, 0.44f), .. Pictures.Strewn(9, 0.36f, Pine, Tomato)]),
        Rod(0.07f, new(-0.42f, 1.14f, 0), new(-0.76f, 1.06f, 0), new(-0.94f, 1.2f, 0.1f)).Paint(Stone),
        Tube(0.34f, 0.14f, 0.42f).At(-1.26f, 1.2f, 0.1f).Turn(20, 0).Paint(Coal)
            .Print(Cap, 0, 0, [Oval(White, 0, 0, 0.3f, 0.25f), Dot(Honey, 0.03f, 0, 0.12f)]),
    ]);
}
