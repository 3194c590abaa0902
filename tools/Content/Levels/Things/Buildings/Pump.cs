using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Pump
{
    /// <summary>A pump filling a tub, where a duck swims with her duckling.</summary>
    [Level(287, "pump", Scale = 1.15f)]
    public static Thing Variant() => new(
    [
        .. Column.Move(-0.64f, 0, 0),
        Props.Tub(Toffee, 0.58f, 0.66f, 0.72f, 5).At(0.6f, 0, 0.06f).Paint(Azure).PrintAround(5, 0.5f, [Bar(Slate, 0, 0, 0.9f, 0.06f)])
            .Hides(Side, 0, 0.3f, Pictures.Minnow(Coral, 0.2f)),
        Hoop(0.7f, 0.06f).At(0.6f, 0.7f, 0.06f).Paint(Cocoa),
        Bent(0.06f, 0.1f, new(0.47f, 1.34f, 0), new(0.48f, 0.64f, 0)).Paint(Sky),
        .. Duck.Swivel(20).Move(0.84f, 0.62f, 0.26f), .. Duck.Sized(0.6f).Swivel(50).Move(0.4f, 0.65f, 0.42f),
    ]);

    static Block[] Column =>
    [
        Props.Box(Stone, 0.9f, 0.44f, 0.9f).Each(Walls, (plinth, side) => plinth.Print(side, 0, 0, Pictures.Bricks(Slate))),
        Tube(0.36f, 0.76f).At(0, 0.45f, 0).Paint(Pine).Cover(new(1, 4, Pine)).Lined(Butter, Cream)
            .Flaps(Butter, 0.38f, Outlines.Egg(0.34f, 0.26f), 0, 180),
        Puck(0.5f, 0.2f).At(0, 1.22f, 0).Paint(Teal),
        Tube(0.44f, 0.66f).At(0, 1.43f, 0).Paint(Pine).Cover(new(1, 3, Pine)).Lined(Butter, Cream)
            .Face(Side, 0, 0.34f, Faces.Amazed(0.15f, 0.075f), 10)
            .Flap(Side, White, 0, 0.34f, Outlines.Egg(0.48f, 0.4f), 190).Showing(Pictures.Drop(Azure, 0.12f)),
        Dome(0.5f, 0.24f).At(0, 2.1f, 0).Paint(Teal), Ball(0.11f).At(0, 2.3f, 0).Paint(Butter),
        Rod(0.11f, new(0.46f, 1.34f, 0), new(0.76f, 1.56f, 0), new(1.04f, 1.56f, 0), new(1.12f, 1.34f, 0)).Paint(Teal),
        Rod(0.055f, new(0, 2.42f, 0), new(-0.5f, 2.5f, 0), new(-0.86f, 2, 0), new(-1.02f, 1.3f, 0)).Paint(Coal),
        Ball(0.13f).At(-1.03f, 1.1f, 0).Paint(Tomato),
    ];

    /// <summary>A duck that swims at height 0 and looks at the player.</summary>
    static Block[] Duck =>
    [
        Ball(0.2f, 0.7f).Squash(0.9f, 1, 1.1f).At(0, -0.04f, 0).Paint(Butter), Ball(0.07f, 0.8f).At(0, 0.12f, -0.2f).Paint(Butter),
        Ball(0.14f).At(0, 0.16f, 0.08f).Paint(Butter).Print(Side, 0, 0.17f, Faces.Eyes(0.07f, 0.026f)),
        Ball(0.05f, 0.6f).Squash(1.3f, 1, 1).At(0, 0.23f, 0.22f).Paint(Coral),
    ];
}
