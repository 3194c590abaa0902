using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class DoughnutAndMug
{
    /// <summary>A chocolate doughnut waiting behind a big mug of cocoa.</summary>
    [Level(254, "coffee break", Scale = 1.1f, Colors = 7)]
    public static Thing Variant() => new(
    [
        Upright(0.1f, Outlines.Rounded(2.9f, 1.7f, 0.3f)).At(0.4f, -0.105f, 0.24f).Paint(Butter)
            .Print(Cap, 0, 0, Mirrored(Bar(White, 1.18f, 0, 0.12f, 1.6f))),
        .. Doughnut.Dough.Varied(Pictures.Star(Honey, 0.16f), (Rose, Cocoa)).Lined(Rose, Cream).Shallow().Move(-0.68f, 0.04f, -0.3f),
        .. Mug.Move(1.36f, 0, 0.6f),
    ]);

    static Block[] Mug =>
    [
        Tube(0.7f, 1.4f, 0.78f).At(0, 0, 0).Paint(Teal).Cover(new(1, 4, Teal)).Lined(Cream, Mint)
            .Face(Side, 0, 0.72f, Faces.Asleep(0.18f, 0.085f), 20)
            .Each([110, 200, 290], (mug, side) => mug.Flap(Side, White, 0, 0.7f, Outlines.Egg(0.46f, 0.34f), side)
                .Showing(Pictures.Heart(Tomato, 0.05f)))
            .Hides(Side, 0, 0.66f, Pictures.Moon(Butter, 0.22f), 200),
        Puck(0.86f, 0.1f).At(0, 1.44f, 0).Paint(White).Print(Cap, 0, 0, [Dot(Cocoa, 0, 0, 0.72f)]),
        .. new Vector2[] { new(-0.28f, 0.16f), new(0.06f, 0.28f), new(0.08f, -0.14f) }.Select((place, i) =>
            Cuboid(0.25f, 0.18f, 0.25f).At(place.X, 1.5f, -place.Y).Turn(0, 8 - 8 * i, 30 * i).Paint(i == 1 ? Rose : White)),
        Cuboid(0.24f, 1.4f, 0.26f).Around(65, 0.69f, 0.02f).Paint(Teal),
        Rod(0.1f, new(0.66f, 1.18f, 0.3f), new(1.06f, 1.08f, 0.48f), new(1.06f, 0.46f, 0.48f), new(0.62f, 0.32f, 0.28f)).Paint(White),
    ];
}
