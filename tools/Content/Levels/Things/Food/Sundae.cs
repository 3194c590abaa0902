using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Sundae
{
    /// <summary>Three scoops of ice cream in a glass, with a wafer.</summary>
    [Level(128, "sundae", Scale = 1.1f, Shells = 3)]
    public static Thing Variant() => new(
    [
        Revolved(new(0.6f, 0), new(0.56f, 0.08f), new(0.14f, 0.18f), new(0.14f, 0.44f)).Paint(Sky),
        Smooth(new(0.3f, 0), new(0.8f, 0.3f), new(1.04f, 0.8f)).At(0, 0.44f, 0).Paint(Sky).Cover(new(1, 5, Sky)).Lined(Rose, Cream)
            .Face(Side, 0, 0.5f, Faces.Laughing(0.18f, 0.08f), 15).Flaps(White, 0.52f, Outlines.Egg(0.36f, 0.26f), 87, 231)
            .Hides(Side, 0, 0.5f, Pictures.Heart(Tomato, 0.18f), 180),
        Puck(1.14f, 0.09f).At(0, 1.25f, 0).Paint(White),
        Scoop(Cocoa).Thin().At(-0.56f, 1.35f, 0.1f), Scoop(Rose).Thin().At(0.56f, 1.35f, 0.1f),
        Tube(0.3f, 0.72f, 0.4f).At(0, 1.33f, -0.4f).Paint(Cream), Scoop(Butter).Shallow().At(0, 2.06f, -0.16f),
        .. Trimmings.Berry(Tomato, 0.17f).Move(0, 2.7f, -0.16f),
        Tails.Fin(Sand, new(0, 0), new(0.8f, 1.1f), new(0.24f, 1.4f)).At(0.5f, 1.32f, -0.66f).Print(Front, 0.36f, 0.9f, IceCream.Waffle),
        Rod(0.05f, new(-0.5f, 1.34f, -0.6f), new(-1.06f, 2.6f, -0.6f)).Paint(Tomato),
    ]);

    static Block Scoop(Tint tint) => Smooth(new(0.46f, 0), new(0.48f, 0.22f), new(0.36f, 0.5f), new(0.12f, 0.64f)).Paint(tint)
        .Cover(new(1, 4, tint)).Lined(White, Mint).PrintAround(4, 0.34f, Pictures.Strewn(5, 0.16f, White, Azure));
}
