using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class KettleOnStove
{
    /// <summary>A kettle on a stove, kept warm by the fire behind the stove's door.</summary>
    [Level(219, "kettle on a stove")]
    public static Thing Variant() => new(
    [
        .. Four((x, z) => Bent(0.1f, 0.07f, new(x * 0.6f, 0.2f, z * 0.44f), new(x * 0.72f, 0.04f, z * 0.54f)).Paint(Coal)),
        Props.Box(Cream, 1.6f, 0.96f, 1.24f, 2).At(0, 0.24f, 0).Lid(Cream, 2, 2, Front).Lined(Stone, Peach)
            .Flap(Front, Coal, 0, -0.12f, Outlines.Box(0.8f, 0.46f)).Showing(Row(2, 0.22f, Pictures.Flame(0.15f)))
            .Print(Front, 0, 0.3f, Row(4, 0.26f, Patch(Tomato, 0, 0, 0.14f, 0.08f))).Hides(Back, 0, 0, Pictures.Flame(0.3f)),
        Cuboid(1.8f, 0.08f, 1.44f).At(0, 1.21f, 0).Paint(Coal),
        .. Teapot.Pot.Concat(Teapot.Ribs).ToArray()
            .Varied(Finds.Foliage(Leaf, 0.22f), (Teal, Tomato), (Rose, Butter), (Coral, Coal)).Lined(Butter, Sky).Move(0, 1.29f, 0),
        Dome(0.28f, 0.12f).At(0, 2.7f, 0).Paint(Coal),
    ]);
}
