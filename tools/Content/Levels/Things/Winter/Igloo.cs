using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Igloo
{
    /// <summary>An igloo with a seal sleeping inside.</summary>
    [Level(43, "igloo")]
    public static Thing Plain() => new(
    [
        Upright(0.14f, Polygon.Round(1.5f, 7)).At(0, -0.145f, 0.2f).Paint(Sky),
        .. House,
        Puck(0.26f, 0.02f).At(0.92f, 0, 0.96f).Paint(Azure), Trimmings.Blade(Coral, 0.36f, 0.2f).At(0.92f, 0, 0.96f).Turn(0, -20),
        Ball(0.17f).At(-0.9f, -0.03f, 0.96f).Paint(White), Ball(0.12f).At(-0.9f, 0.26f, 0.96f).Paint(White),
    ]);

    public static Block[] House =>
    [
        Dome(1, 1.1f).Paint(Glass).Cover(new(3, 6, White)).Tip(White, 0.3f).Lined(Sky)
            .PrintAround(6, 0.2f, Joint).PrintAround(6, 0.55f, Joint, 30).PrintAround(6, 0.85f, Joint)
            .Flaps(Azure, 0.5f, Outlines.Egg(0.36f, 0.3f), 85, 200).Hides(Side, 0, 0.5f, Seal, 90),
        Slab(0.56f, new(-0.44f, 0), new(0.44f, 0), new(0.44f, 0.42f), new(0.2f, 0.7f), new(-0.2f, 0.7f), new(-0.44f, 0.42f))
            .At(0, 0, 1.08f).Paint(White).Cover(new(1, 1, White), Front, 1, 2, 3, 4, 5).Thin()
            .Flap(Front, Navy, 0, 0.29f, Outlines.Door(0.64f, 0.54f)).Showing(Pictures.Cub(White, 0.12f)),
        .. Trimmings.Flag(Tomato, 0, 1.08f, 0),
    ];

    public static MarkRecipe[] Joint => [Bar(Sky, 0, 0, 0.025f, 0.36f)];

    static MarkRecipe[] Seal =>
        [Oval(Stone, -0.06f, -0.08f, 0.3f, 0.15f), Dot(Stone, 0.14f, 0.06f, 0.15f), .. Faces.Asleep(0.06f, 0.03f).At(0.14f, 0.07f)];
}
