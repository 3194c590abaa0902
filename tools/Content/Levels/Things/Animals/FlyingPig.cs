using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class FlyingPig
{
    /// <summary>A pig that has got its wings, standing on a cloud.</summary>
    [Level(126, "flying pig", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        .. Pig.Body.Varied(Finds.Cloud(0.24f), (Rose, Peach), (Cream, Lilac)),
        .. Bodies.Both(side => Wing(side).Move(side * 0.72f, 1.12f, -0.16f)),
        Puck(0.7f, 0.2f).At(0, -0.2f, -0.06f).Paint(White),
        .. Ring(8, angle => Ball(0.28f + angle % 90 / 500, 0.7f).Around(angle, 0.72f, -0.36f).Paint(White)),
    ]);

    static Block[] Wing(int side) =>
    [
        Rod(0.09f, new(-side * 0.1f, -0.04f, 0), new(side * 0.12f, 0.06f, 0)).Paint(White),
        .. new[] { 1.16f, 1, 0.8f }.Select((length, i) =>
            Tails.Fin(i == 1 ? Sky : White, new(0, 0), new(0.15f, 0.55f * length), new(0.17f, 0.86f * length), new(0, length),
                new(-0.17f, 0.86f * length), new(-0.15f, 0.55f * length))
                .At(side * 0.1f, 0.02f, 0).Turn(0, -side * (26 + 34 * i))),
    ];
}
