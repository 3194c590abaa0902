using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Coop
{
    /// <summary>A chicken coop, with a hen who has come down its ladder.</summary>
    [Level(271, "chicken coop", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Leaf, 1.15f).Squash(1.5f, 1, 1.2f).Move(0.3f, 0, 0.3f),
        .. Four((x, z) => Tube(0.07f, 0.6f).At(x * 0.5f - 0.4f, 0, z * 0.4f - 0.2f).Paint(Cocoa)),
        Props.Box(Butter, 1.26f, 0.96f, 1, 1).Lid(Butter, 2, 3, Flanks).Lined(Sky, Cream).At(-0.4f, 0.6f, -0.2f)
            .Plate(Front, White, 0, -0.06f, Outlines.Door(0.74f, 0.78f))
            .Flap(Front, Cocoa, 0, -0.14f, Outlines.Door(0.44f, 0.56f)).OnTop()
            .Window(Left, 0, 0.1f).Window(Back, 0, 0.1f)
            .Hides(Front, 0, 0, Row(3, 0.34f, Oval(White, 0, 0, 0.13f, 0.17f))),
        Props.Gable(Teal, White, 1.66f, 0.7f, 1.16f).At(-0.4f, 1.58f, -0.2f).Print(Front, 0, 0.26f, Pictures.Heart(Tomato, 0.12f)),
        Cuboid(0.42f, 0.05f, 1).At(-0.4f, 0.27f, 0.74f).Turn(36, 0).Paint(Sand)
            .Print(Top, 0, 0, Enumerable.Range(-2, 5).Select(i => Bar(Cocoa, 0, 0.18f * i, 0.4f, 0.05f))),
        .. Bird.Move(1.34f, 0, 0.8f),
    ]);

    static Block[] Bird =>
    [
        Bodies.Seated(new(1, 3, Toffee), 0.46f, 0.5f).Lined(Cream, Peach).Print(Side, 0, 0.26f, Pictures.Scales(Cream, 3, 0.06f))
            .Flaps(Sand, 0.27f, Outlines.Egg(0.44f, 0.3f), 80, 280),
        Tube(0.24f, 0.08f).At(0, 0.49f, 0).Paint(Toffee),
        .. Hen.Head.Varied([], (Cream, Toffee), (Honey, Butter)).Thin().Move(0, -0.59f, 0.06f),
        .. new[] { -34, 0, 34 }.Select(lean => Trimmings.Blade(lean == 0 ? Tomato : Cocoa, 0.94f, 0.34f).At(0, 0.1f, -0.46f)
            .Turn(-34, lean)),
    ];
}
