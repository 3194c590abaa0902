using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class DrummingOctopus
{
    /// <summary>An octopus with enough arms for three drums and a cymbal.</summary>
    [Level(279, "octopus drummer", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Navy, 1.2f).Squash(1.16f, 1, 0.94f).Move(0, 0, 0.1f),
        Tube(0.4f, 0.9f, 0.5f).At(0, 0, -0.4f).Paint(Slate),
        .. Octopus.Body.Varied(Pictures.Notes(Navy, 0.24f), (Plum, Teal), (Lilac, Mint)).Lined(Butter, Rose).Move(0, 0.9f, -0.4f),
        .. Bodies.Both(Arms),
        Slab(0.52f, Polygon.Round(0.52f, 20)).At(0, 0.52f, 0.7f).Paint(Tomato).Lid(Cream, 2, 2, Cap).Lined(Sky, Rose)
            .Flap(Cap, Tomato, 0, 0, Outlines.Egg(0.42f, 0.4f)).Showing(Pictures.Star(Butter, 0.1f))
            .Hides(Cap, 0, 0, Pictures.Notes(Navy, 0.26f)),
        .. Pair(side => Props.Tub(Honey, 0.34f, 0.56f, 0.38f, 4).At(side * 1.04f, 0, 0.36f)
            .Flaps(White, 0.28f, Outlines.Box(0.32f, 0.2f), side * 20)),
        .. Pair(side => Puck(0.45f, 0.08f).At(side * 1.04f, 0.57f, 0.36f).Paint(White)),
    ]);

    static Block[] Arms(int side) =>
    [
        Bent(0.15f, 0.07f, new(side * 0.46f, 1, -0.4f), new(side * 1, 1.04f, -0.4f), new(side * 1.3f, 1.4f, -0.3f),
            new(side * 1.3f, 1.76f, -0.2f))
            .Paint(Teal),
        Rod(0.03f, new(side * 1.22f, 1.62f, -0.2f), new(side * 1.56f, 2.2f, -0.2f)).Paint(Sand),
        Ball(0.09f).At(side * 1.58f, 2.14f, -0.2f).Paint(Tomato),
        Bent(0.15f, 0.06f, new(side * 0.36f, 1, -0.14f), new(side * 0.72f, 1.06f, 0.14f), new(side * 1, 0.74f, 0.36f),
            new(side * 1.24f, 0.9f, 0.44f)).Paint(Teal),
        Bent(0.15f, 0.06f, new(side * 0.36f, 0.96f, -0.62f), new(side * 0.8f, 0.6f, -0.7f), new(side * 1.06f, 0.14f, -0.6f),
            new(side * 1.36f, 0.26f, -0.5f)).Paint(Teal),
    ];
}
