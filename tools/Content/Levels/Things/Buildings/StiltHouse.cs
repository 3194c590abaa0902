using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class StiltHouse
{
    /// <summary>A house on stilts in a lagoon, with its boat below.</summary>
    [Level(201, "stilt house", Scale = 1.15f)]
    public static Thing Variant() => new(
    [
        Grounds.Sea(1.24f).Move(0, 0, 0.1f),
        .. Four((x, z) => Tube(0.09f, 0.9f).At(x * 0.7f, 0, z * 0.5f).Paint(Cocoa)),
        Cuboid(1.9f, 0.1f, 1.5f).At(0, 0.9f, 0.1f).Paint(Toffee),
        .. Cottage.House.Varied(Pictures.Minnow(Coral, 0.26f), (Cream, Teal), (Coral, Butter), (Peach, Honey), (Sky, White))
            .Lined(Rose, Cream).Move(0, 1.01f, 0),
        .. new[] { -0.42f, -0.04f }.Select(x => Rod(0.03f, new(x, 0.94f, 0.86f), new(x, 0, 1.14f)).Paint(Cream)),
        .. new[] { 0.2f, 0.44f, 0.68f }.Select(y => Cuboid(0.38f, 0.04f, 0.08f).At(-0.23f, y, 1.14f - 0.3f * y).Paint(Cream)),
        Upright(0.34f, new(-0.5f, -0.27f), new(0.2f, -0.27f), new(0.6f, 0), new(0.2f, 0.27f), new(-0.5f, 0.27f)).Taper(1.2f)
            .At(0.9f, 0, 1).Paint(Sand).Cover(new(1, 1, Tomato), 0, 1, 2, 3, 4).Lined(White),
        Props.Tub(Sand, 0.34f, 0.5f, 0.34f, 4).At(-1.08f, 0, -0.02f).PrintAround(4, 0.25f, [Bar(Cocoa, 0, 0, 0.66f, 0.05f)]),
    ]);
}
