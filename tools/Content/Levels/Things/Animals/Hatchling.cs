using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Hatchling
{
    /// <summary>A dragon looking out of its egg, in a nest with two more.</summary>
    [Level(240, "dragon egg", Scale = 1.3f, Shells = 3, Colors = 7)]
    public static Thing Variant() => new(
    [
        Props.Tub(Toffee, 1.16f, 0.36f, 1.4f, 5)
            .Lined(Sand, Butter),
        Smooth(new(0.5f, 0), new(0.76f, 0.4f), new(0.8f, 0.96f)).At(0, 0.37f, -0.14f).Paint(Cream).Cover(new(1, 5, Cream))
            .Lined(Butter, Lilac)
            .PrintAround(3, 0.5f, [Dot(Lilac, 0, 0, 0.16f)])
            .Flaps(Lilac, 0.66f, Outlines.Egg(0.38f, 0.28f), 140, 220).Hides(Side, 0, 0.5f, Finds.Gem(Tomato, 0.24f)),
        .. Ring(7, angle => Slab(0.06f, new(-0.34f, 0), new(0.34f, 0), new(0, 0.24f)).Around(angle + 26, 0.76f, 1.335f).Paint(Cream))
        .Move(0, 0, -0.14f),
        Tube(0.42f, 0.24f).At(0, 1.32f, -0.1f).Paint(Azure),
        .. Dragon.Head.Varied([], (Plum, Azure), (Lilac, Sky), (Mint, Coral)).Move(0, 0.63f, -0.14f),
        .. Pair(side => Tails.Fin(Coral, new(0, 0), new(side * 0.76f, 0.1f), new(side * 0.66f, 0.8f)).At(side * 0.78f, 1.4f, -0.4f)),
        .. Pair(side => Revolved(new(0.2f, 0), new(0.3f, 0.14f), new(0.32f, 0.3f), new(0.26f, 0.52f), new(0.14f, 0.67f), new(0, 0.72f))
            .At(side * 0.98f, 0.37f, 0.56f)
            .Paint(White)
            .Cover(new(1, 3, side > 0 ? Sky : Rose)).Tip(side > 0 ? Sky : Rose, 0.18f).Thin()),
    ]);
}
