using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Breakfast
{
    /// <summary>Toast, an egg under its cosy and a mug of cocoa.</summary>
    [Level(154, "breakfast")]
    public static Thing Variant() => new(
    [
        Upright(0.1f, Outlines.Rounded(2.9f, 2, 0.3f)).At(0.1f, -0.105f, 0.36f).Paint(Sky)
            .Print(Cap, 0, 0, Row(6, 0.44f, Bar(White, 0, 0, 0.16f, 1.9f))),
        .. Toaster.Body.Concat([Toaster.Toast(0.28f, 0.64f), Toaster.Toast(-0.28f, 1)]).ToArray()
            .Varied(Pictures.Sun(0.3f), (Mint, Coral), (Tomato, Butter)).Move(0, 0, -0.1f),
        .. Belongings.Cup(Teal, Cocoa, 0.44f, 0.76f).Move(1, 0, 0.96f),
        .. Egg.Move(-0.86f, 0, 0.98f),
    ]);

    static Block[] Egg =>
    [
        Revolved(new(0.32f, 0), new(0.12f, 0.1f), new(0.28f, 0.22f), new(0.44f, 0.42f), new(0.4f, 0.42f)).At(0, 0, 0).Paint(Azure),
        Smooth(new(0.36f, 0), new(0.43f, 0.2f), new(0.4f, 0.44f), new(0.24f, 0.7f), new(0, 0.8f)).At(0, 0.4f, 0).Paint(White)
            .Cover(new(1, 3, White)).Lined(Butter).Shallow().Face(Side, 0, 0.28f, Faces.Asleep(0.13f, 0.06f), 10),
        Smooth(new(0.47f, 0), new(0.45f, 0.12f), new(0.3f, 0.34f), new(0, 0.44f)).At(0, 0.86f, 0).Paint(Butter)
            .PrintAround(9, 0.1f, [Bar(Tomato, 0, 0, 0.12f, 0.07f)]),
        Ball(0.1f).At(0, 1.26f, 0).Paint(White),
    ];
}
