using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class DrumKit
{
    /// <summary>A bass drum with two drums on top and one beside it, and a cymbal.</summary>
    [Level(134, "drum kit", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Navy, 1.2f).Squash(1.5f, 1, 0.85f),
        Tube(0.66f, 0.7f).Along(Axis.Front).At(0, 0.8f, -0.36f).Paint(Butter).Cover(new(1, 5, Tomato)).Cover(new(1, 1, White), Cap)
            .Cover(new(2, 2, Cream), Foot).Lined(Butter, Sky)
            .Face(Cap, 0, 0.04f, Faces.Winking(0.2f, 0.09f)).Hides(Foot, 0, 0, Pictures.Star(Tomato, 0.3f))
            .Each([-0.22f, 0.22f], (drum, y) => drum.Flap(Foot, Honey, 0, y, Outlines.Egg(0.42f, 0.22f))),
        .. Pair(side => Rod(0.04f, new(side * 0.38f, 0.3f, 0), new(side * 0.6f, 0.02f, 0.1f)).Paint(Stone)),
        .. Pair(side => Rod(0.04f, new(0, 1.42f, 0), new(side * 0.42f, 1.68f, 0)).Paint(Stone)),
        .. Bodies.Both(side => Tom(0.34f, 0.4f).Lean(-side * 10).Move(side * 0.46f, 1.7f, 0)),
        .. Tom(0.38f, 0.56f).Move(1.3f, 0.42f, 0.1f),
        .. Ring(3, angle => Rod(0.035f, new(0, 0.42f, 0.24f), new(0, 0.02f, 0.36f)).Paint(Stone).Swivel(angle)).Move(1.3f, 0, 0.1f),
        Rod(0.035f, new(-1.3f, 0, 0.1f), new(-1.36f, 2.5f, 0.1f)).Paint(Stone),
        Tube(0.56f, 0.14f, 0.08f).At(-1.36f, 2.28f, 0.1f).Turn(18, -8).Paint(Honey).Cover(new(1, 4, Butter)).Thin(),
        .. Sticks.Dyed((Tomato, Cream)).Sized(0.6f).Move(0, 1.4f, 0),
    ]);

    static Block[] Sticks =>
    [
        .. Pair(side => Bent(0.04f, 0.055f, new(side * 0.95f, 1.22f, -0.1f * side), new(-side * 0.42f, 2.02f, -0.04f * side)).Paint(Sand)),
        .. Pair(side => Ball(0.15f).At(-side * 0.5f, 1.92f, -0.04f * side).Paint(Tomato)),
    ];

    static Block[] Tom(float radius, float height) =>
    [
        Puck(radius + 0.07f, 0.06f).Paint(White), Puck(radius + 0.07f, 0.06f).At(0, height + 0.08f, 0).Paint(White),
        Props.Tub(Tomato, radius, height, radius, 4).Lined(Butter, Sky).At(0, 0.07f, 0)
            .PrintAround(8, height / 2, [Bar(White, 0, 0, 0.025f, height)], 22),
    ];
}
