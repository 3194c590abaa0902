using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class MoonBase
{
    /// <summary>A base on the moon: the space station's hub has landed, a dome has grown beside it, and the earth is rising.</summary>
    [Level(180, "moon base", Scale = 1.25f, Shells = 3, Colors = 7)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Stone, 1.4f).Squash(1.45f, 1, 1)
            .Print(Cap, 0, 0, Polygon.Round(1.16f, 7).Select(place => Dot(Slate, place.X, place.Y, 0.11f))),
        Tube(0.56f, 0.2f, 0.4f).At(1.2f, 0, -0.3f).Paint(Slate),
        .. SpaceStation.Hub.Varied(Pictures.Moon(Butter, 0.16f), (White, Honey), (Azure, White)).Move(1.2f, 0, -0.3f),
        Tube(0.08f, 0.4f).At(1.2f, 1.06f, -0.3f).Paint(Slate),
        Tube(0.12f, 0.3f, 0.62f).At(1.2f, 1.44f, -0.3f).Turn(30, 20).Paint(White).Cover(new(1, 4, White)).Thin()
            .Print(Cap, 0, 0, [Dot(Stone, 0, 0, 0.5f)]),
        .. Bodies.Feeler(Slate, Tomato, new(1.12f, 1.66f, -0.16f), new(-0.14f, 0.36f, 0.22f)),
        Props.Tub(White, 0.9f, 0.44f, 0.9f, 5).At(-0.7f, 0, 0).PrintAround(10, 0.22f, [Dot(Navy, 0, 0, 0.1f)])
            .Flap(Side, Coral, 0, 0.22f, Outlines.Door(0.4f, 0.36f)),
        Dome(0.88f, 0.9f).At(-0.7f, 0.45f, 0).Paint(Sky).Cover(new(1, 5, Glass)).Tip(Glass, 0.4f).Lined(Mint, Lilac)
            .PrintAround(5, 0.2f, Finds.Foliage(Pine, 0.16f)).Hides(Side, 0, 0.3f, Pictures.Cub(Leaf, 0.2f)),
        Rod(0.1f, new(0.1f, 0.1f, -0.3f), new(0.7f, 0.1f, -0.3f)).Paint(Coral),
        .. Trimmings.Flag(Tomato, -0.7f, 1.34f, 0),
        Rod(0.03f, new(0, 0, -1), new(0, 2, -1)).Paint(Stone),
        Ball(0.42f).At(0, 1.96f, -1).Paint(Azure)
            .PrintAround(3, 0.46f, [Oval(Leaf, 0, 0.06f, 0.2f, 0.14f), Oval(Leaf, 0.08f, -0.12f, 0.1f, 0.16f)]),
        Tube(0.05f, 0.46f).At(0.7f, 0, 0.96f).Paint(Slate), SpaceStation.Panel(0.8f, 0.5f).At(0.7f, 0.26f, 0.96f).Turn(-36, 0),
    ]);
}
