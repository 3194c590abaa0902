using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class CircusLion
{
    /// <summary>A lion on a drum, in front of its burning hoop.</summary>
    [Level(186, "circus lion", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        Props.Tub(Azure, 1, 0.7f, 0.88f, 3).At(0, -0.8f, 0).Turn(0, 0, -24)
            .PrintAround(15, 0.26f, [Shape(White, new(-0.2f, -0.3f), new(0.2f, -0.3f), new(0, 0.36f))]),
        Puck(0.98f, 0.09f).At(0, -0.095f, 0).Paint(Butter),
        .. Lion.Sitting(Front).Varied(Pictures.Star(Tomato, 0.2f), Coat),
        Revolved(new(0.32f, 0), new(0.16f, 0.4f), new(0.03f, 0.7f)).At(0, 2.8f, 0).Paint(Plum).Cover(new(1, 2, Plum)).Thin()
            .PrintAround(5, 0.16f, [Dot(White, 0, 0, 0.06f)]),
        Ball(0.11f).At(0, 3.46f, 0).Paint(White),
        .. FireHoop.Move(1.96f, 0.7f, 0.1f),
        Rod(0.06f, new(0.9f, -0.72f, 0.1f), new(1.96f, -0.72f, 0.1f), new(1.96f, -0.1f, 0.1f)).Paint(Slate), Puck(0.34f, 0.1f)
            .At(1.96f, -0.8f, 0.1f).Paint(Slate),
    ]);

    static Block[] FireHoop =>
    [
        Hoop(0.68f, 0.06f).Turn(90, 0).Paint(Tomato),
        .. Enumerable.Range(0, 3).Select(i => Arc(120 * i, White)),
        .. Enumerable.Range(0, 3).Select(i => Arc(120 * i + 60, Tomato).Cover(new(1, 1, Tomato), Flanks).Thin()),
        .. Enumerable.Range(-3, 7).Select(i => Trimmings.Blade(i % 2 == 0 ? Honey : Butter, 0.4f, 0.26f, 0.6f).At(0, 0.8f, 0).Lean(26 * i)),
    ];

    static Block Arc(float angle, Tint tint) =>
        Slab(0.18f, new(-0.275f, 0.5f), new(0.275f, 0.5f), new(0.427f, 0.762f), new(0.22f, 0.85f), new(0, 0.88f), new(-0.22f, 0.85f),
            new(-0.427f, 0.762f)).Turn(0, angle).Paint(tint);

    static (Tint, Tint)[] Coat => [(Honey, Butter), (Toffee, Coral), (Cocoa, Tomato), (Butter, Peach)];
}
