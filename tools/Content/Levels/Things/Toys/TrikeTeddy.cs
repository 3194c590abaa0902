using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class TrikeTeddy
{
    /// <summary>A teddy on a tricycle, pedalling towards the player.</summary>
    [Level(278, "teddy on a trike", Scale = 1.05f)]
    public static Thing Variant() => new([.. Trike.Swivel(-20), .. Rider.Move(0, 0.72f, -0.1f).Swivel(-8)]);

    static Block[] Rider =>
    [
        .. Teddy.Body.Concat(Teddy.Head.Thin()).ToArray().Varied(Finds.Buzzer(0.2f), (Toffee, Cream), (Cream, Peach), (Sky, Coral))
        .Lined(Rose, Mint),
        .. Pair(side => Rod(0.12f, new(side * 0.62f, 0.66f, -0.2f), new(side * 0.84f, 0.6f, 0.3f), new(side * 0.5f, 0.66f, 0.96f))
            .Paint(Cream)),
    ];

    static Block[] Trike =>
    [
        Cuboid(1.2f, 0.42f, 1.3f).At(0, 0.29f, -0.14f).Paint(Tomato).Lid(Tomato, 1, 3, Flanks).Cover(new(1, 2, Tomato), Bottom)
            .Lined(Butter, Sky),
        .. Wheels.Axle(0, 0.62f, 0.36f, Butter).Swivel(90).Move(0, 0, -0.4f),
        Puck(0.46f, 0.18f).Along(Axis.Right).At(-0.09f, 0.46f, 1.3f).Paint(Coal).Pile(Cap, 0, 0, 0.34f, White, Butter)
            .Pile(Foot, 0, 0, 0.34f, White, Butter),
        Rod(0.07f, new(0, 0.6f, 0.56f), new(0, 0.84f, 0.8f), new(0, 1.08f, 1.1f)).Paint(Tomato),
        Rod(0.06f, new(0, 0.9f, 1.24f), new(0, 1.34f, 1)).Paint(Tomato),
        Rod(0.05f, new(-0.66f, 1.38f, 0.84f), new(0, 1.34f, 1), new(0.66f, 1.38f, 0.84f)).Paint(Stone),
        Dome(0.1f, 0.12f).At(0.24f, 1.38f, 0.96f).Paint(Honey),
    ];
}
