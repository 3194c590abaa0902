using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Breakfast
{
    /// <summary>Toast, an egg and a mug of cocoa.</summary>
    [Level(154, "breakfast")]
    public static Thing Variant() => new(
    [
        Upright(0.1f, Outlines.Rounded(3.3f, 2.3f, 0.3f)).At(0.2f, -0.105f, 0.4f).Paint(Sky)
            .Print(Cap, 0, 0, Row(7, 0.44f, Bar(White, 0, 0, 0.16f, 2.2f))),
        .. Toaster.Body.Varied(Pictures.Sun(0.3f), (Mint, Coral), (Tomato, Butter)).Move(-0.2f, 0, -0.06f), Toaster.Toast(0.28f, 0.8f)
        .Move(-0.2f, 0, -0.06f),
        .. Belongings.Cup(Teal, Cocoa, 0.36f, 0.66f).Move(1.4f, 0, 0.86f),
        Turned(new(0.26f, 0), new(0.08f, 0.1f), new(0.2f, 0.2f)).At(-1, 0, 1.22f).Paint(Azure), Props.Tub(Azure, 0.24f, 0.26f, 0.3f, 4)
            .At(-1, 0.2f, 1.22f).Thin(),
        Dome(0.28f, 0.42f).At(-1, 0.47f, 1.22f).Paint(White).Print(Side, 0, 0.16f, Faces.Asleep(0.09f, 0.04f), 20),
    ]);
}
