using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class TeaSet
{
    /// <summary>Tea for two, on a tray.</summary>
    [Level(117, "tea set", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Upright(0.1f, Outlines.Rounded(2.8f, 2, 0.5f)).At(0.04f, -0.105f, 0.4f).Paint(Toffee),
        .. Teapot.Pot.Varied(Finds.Foliage(Pine, 0.22f), (Teal, Rose), (Rose, Azure), (Coral, Butter)).Lined(Mint, Butter).Sized(1.1f),
        .. Belongings.Cup(Azure, Cocoa, 0.38f, 0.5f).Move(1.04f, 0, 0.84f),
        .. Belongings.Cup(Butter, Cocoa, 0.38f, 0.5f).Swivel(180).Move(-0.86f, 0, 1.04f),
        .. Pair(side => Cuboid(0.15f, 0.15f, 0.15f).At(0.1f + side * 0.1f, 0, 1.3f).Turn(0, 0, side * 20).Paint(White)),
    ]);
}
