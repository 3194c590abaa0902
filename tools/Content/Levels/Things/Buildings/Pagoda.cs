using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Pagoda
{
    [Level(55, "pagoda", Scale = 1.2f, Shells = 3)]
    public static Thing Plain() => new(
    [
        Cuboid(1.8f, 0.12f, 1.8f).At(0, -0.125f, 0).Paint(Stone),
        .. Storey(1.3f), .. Storey(1.08f).Move(0, 0.86f, 0), .. Storey(0.88f).Move(0, 1.72f, 0),
        Tube(0.2f, 0.56f, 0.02f).At(0, 2.56f, 0).Paint(Butter), Puck(0.2f, 0.06f).At(0, 2.76f, 0).Paint(Honey), Ball(0.08f).At(0, 3.04f, 0)
            .Paint(Honey),
    ]);

    public static Block[] Storey(float width) =>
    [
        Cuboid(width, 0.6f, width).At(0, 0, 0).Paint(Tomato).Cover(new(1, 1, Tomato), Walls).Lined(Cream, Butter)
            .Each(Flanks, (room, side) => room.Flap(side, Cream, 0, -0.04f, Outlines.Box(0.36f, 0.3f)).Showing(Pictures.Bars(Cocoa, 0.17f))
                .Hides(side, 0, 0, Finds.Bell(0.16f)))
            .Each(Ends, (room, side) => room.Hang(side, Cocoa, 0, 0.18f, Hangings.Lantern)),
        Upright(0.24f, Outlines.Box(width + 0.66f, width + 0.66f)).Taper((width - 0.2f) / (width + 0.66f)).At(0, 0.61f, 0).Paint(Pine)
            .Cover(new(1, 1, Pine), 0, 2).Thin()
            .Each([0, 1, 2, 3], (roof, side) => roof.Print(side, 0, 0, Row(7, 0.2f, Bar(Teal, 0, 0, 0.03f, 0.5f)))),
        .. Ring(4, angle => Trimmings.Blade(Butter, 0.24f, 0.12f, 1).Turn(40, 0).Around(angle + 45, 0.7f * (width + 0.64f), 0.6f)),
    ];
}
