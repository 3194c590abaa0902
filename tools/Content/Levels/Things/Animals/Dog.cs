using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Dog
{
    /// <summary>A dog waiting beside its bone.</summary>
    [Level(41, "dog")]
    public static Thing Plain() => new(
    [
        Grounds.Mat(Sky, 0.98f),
        .. Body,
        .. Head,
        .. Pair(side => Ball(0.15f, 0.7f).At(side * 0.26f, 0, 0.66f).Paint(White)),
        .. Tails.Raised(Cocoa, White, new(0.28f, 0.08f, -0.4f)),
        Rod(0.05f, new(0.6f, 0.06f, 0.62f), new(0.82f, 0.06f, 0.3f)).Paint(White),
        .. Four((end, knob) => Ball(0.07f).At(0.71f + 0.13f * end + 0.045f * knob, 0, 0.46f - 0.19f * end + 0.03f * knob).Paint(White)),
    ]);

    public static Block[] Body =>
    [
        Bodies.Seated(new(1, 4, Sand), 0.56f, 0.76f).Lined(White).Print(Side, 0, 0.3f, [Oval(White, 0, 0, 0.22f, 0.28f)])
            .Flaps(Cocoa, 0.3f, Outlines.Egg(0.38f, 0.34f), 72, 288).Hides(Side, 0, 0.36f, Finds.Bone(0.24f)),
        Hoop(0.44f, 0.065f).At(0, 0.8f, 0).Paint(Tomato), Bodies.Pad(Butter, Honey, 0.09f).At(0, 0.72f, 0.46f),
    ];

    public static Block[] Head =>
    [
        Bodies.Head(Sand, Cream, 1.05f, Face).At(0, 0.86f, 0),
        .. Pair(side => Bent(0.07f, 0.2f, new(side * 0.26f, 1.62f, 0), new(side * 0.36f, 1.84f, 0), new(side * 0.86f, 1.76f, 0),
            new(side * 1.08f, 1.26f, 0)).Paint(Cocoa)),
    ];

    public static MarkRecipe[] Face =>
    [
        Oval(Toffee, 0.23f, 0.02f, 0.15f, 0.17f), .. Faces.Eyes(0.22f, 0.085f), Oval(Coral, 0, -0.24f, 0.05f, 0.07f),
        .. Faces.Muzzle(White, Ink).At(0, -0.12f, 1.25f),
    ];
}
