using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class IglooAndSledge
{
    /// <summary>An igloo, with a polar bear who has drawn up in front of it on his sledge.</summary>
    [Level(248, "polar camp")]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Azure, 1.6f).Squash(1.3f, 1, 1).Move(0.8f, 0, 0.44f),
        .. Igloo.House.Varied(Pictures.Minnow(Coral, 0.24f), (Sky, Plum), (Azure, Butter)).Lined(Glass).Shallow(),
        .. Sledge.Swivel(-10).Move(1.8f, 0, 1),
        .. Bear.Move(1.74f, 0.52f, 1),
    ]);

    static Block[] Sledge =>
    [
        .. Pair(side => Rod(0.05f, new(-0.76f, 0.05f, side * 0.36f), new(0.5f, 0.05f, side * 0.36f), new(0.9f, 0.16f, side * 0.36f),
            new(0.86f, 0.44f, side * 0.36f)).Paint(Tomato)),
        .. Four((x, z) => Tube(0.04f, 0.2f).At(x * 0.44f, 0.05f, z * 0.36f).Paint(Tomato)), Cuboid(1.4f, 0.26f, 1).At(0, 0.25f, 0)
        .Paint(Tomato).Cover(new(1, 2, Tomato), Flanks).Thin(),
    ];

    static Block[] Bear =>
    [
        Bodies.Seated(new(1, 5, White), 0.56f, 0.8f).Lined(Sky, Rose).Flaps(Glass, 0.44f, Outlines.Egg(0.36f, 0.3f), 72, 216)
            .Hides(Side, 0, 0.4f, Pictures.Heart(Tomato, 0.16f)),
        Puck(0.52f, 0.14f).At(0, 0.81f, 0).Paint(Tomato),
        .. Teddy.Head.Dyed((Toffee, White), (Cream, Glass)).Thin().Move(0, 0.08f, 0),
        .. Pair(side => Bodies.Pad(White, Slate, 0.17f).At(side * 0.26f, 0.14f, 0.46f)),
    ];
}
