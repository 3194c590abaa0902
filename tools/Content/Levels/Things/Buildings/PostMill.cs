using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class PostMill
{
    /// <summary>A post mill: a wooden house that turns on a post, with the flour beside its steps.</summary>
    [Level(110, "post mill", Scale = 1.3f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        .. Grounds.Lawn(1.24f),
        Props.Tub(Stone, 0.5f, 0.4f, 0.44f, 5).PrintAround(5, 0.2f, Pictures.Bricks(White)),
        Tube(0.13f, 0.5f).At(0, 0.4f, 0).Paint(Cocoa),
        .. Ring(4, angle => Rod(0.05f, new(0, 0.42f, 0.38f), new(0, 0.82f, 0.1f)).Paint(Cocoa).Swivel(angle + 45)),
        Props.Box(Coral, 1.04f, 1.1f, 1.04f).At(0, 0.9f, 0).Cover(new(2, 1, Coral), Walls).Lined(Butter, Cream)
            .Each(Walls, (house, side) => house.Print(side, 0, 0, Row(5, 0.2f, Bar(Salmon, 0, 0, 0.02f, 1.1f))))
            .Each(Ends, (house, side) => house.Window(side, 0.38f, Cocoa, Hangings.Lantern).Hides(side, 0, 0, Finds.Cog(Cocoa, 0.26f)))
            .Flap(Back, Cocoa, 0, -0.2f, Outlines.Door(0.4f, 0.56f)),
        Props.Gable(Slate, Cream, 1.44f, 0.66f, 1.14f).At(0, 2.02f, 0),
        .. Windmill.Sails.Varied([], (Azure, Toffee), (White, Cream), (Tomato, Butter)).Sized(1.2f).Move(0, 0.5f, 0.06f),
        .. Pair(side => Rod(0.03f, new(side * 0.18f, 0.9f, -0.5f), new(side * 0.18f, 0, -1.1f)).Paint(Toffee)),
        .. new[] { 0.2f, 0.4f, 0.6f }.Select(y => Cuboid(0.4f, 0.04f, 0.12f).At(0, y, -1.1f + y * 0.68f).Paint(Toffee)),
        Bodies.Seated(new(1, 3, Cream), 0.27f, 0.46f).At(0.92f, 0, 0.2f).Thin(), Tube(0.08f, 0.14f, 0.16f).At(0.92f, 0.46f, 0.2f)
            .Paint(Sand),
    ]);
}
