using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Barrow
{
    /// <summary>A wheelbarrow taking a watering can and a pot to the flower beds.</summary>
    [Level(274, "wheelbarrow", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Puck(0.38f, 0.22f).Along(Axis.Front).At(1, 0.38f, -0.11f).Paint(Coal).Disc(Cap, Butter, 0, 0, 0.24f)
            .Disc(Foot, Butter, 0, 0, 0.24f),
        .. Pair(side => Rod(0.05f, new(0.86f, 0.66f, side * 0.16f), new(-0.6f, 0.66f, side * 0.42f), new(-1.2f, 0.86f, side * 0.56f),
            new(-1.7f, 1.16f, side * 0.56f)).Paint(Toffee)),
        .. Pair(side => Rod(0.05f, new(-0.5f, 0.64f, side * 0.4f), new(-0.66f, 0.04f, side * 0.46f)).Paint(Slate)),
        Upright(0.62f, Outlines.Box(1.4f, 0.84f)).Taper(1.4f).At(0.06f, 0.72f, 0).Paint(Cocoa).Lid(Leaf, 2, 3, 0, 2)
            .Cover(new(1, 1, Leaf), 1, 3)
            .Lined(Butter, Cream).Each([0, 2], (tray, side) => tray.Plate(side, Pine, 0, 0, Outlines.Rounded(0.9f, 0.44f, 0.14f))
                .Flap(side, White, 0, 0, Outlines.Egg(0.46f, 0.28f)).OnTop()
                .Hides(side, 0, 0, Finds.Worm(0.24f))),
        .. WateringCan.Can.Varied(Pictures.Drop(Azure, 0.24f), (Sky, Rose), (Azure, Coral)).Shallow().Sized(0.85f)
            .Move(0.4f, 1.35f, -0.04f),
        Props.Tub(Toffee, 0.2f, 0.36f, 0.26f, 3).At(-0.72f, 1.35f, -0.34f),
        .. new[] { -30, 0, 30 }.Select(lean => Trimmings.Blade(Pine, 0.5f, 0.2f).At(-0.72f, 1.68f, -0.34f).Turn(0, lean)),
    ]);

}
