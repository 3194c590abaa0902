using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class UkulelePineapple
{
    /// <summary>A pink pineapple dancing on a surfboard, in a grass skirt and with flowers in its hair.</summary>
    [Level(229, "hula pineapple", Scale = 1.1f, Colors = 7)]
    public static Thing Variant()
    {
        var sway = Matrix4x4.CreateRotationZ(0.09f, new(0, 0.72f, 0)) * Matrix4x4.CreateTranslation(0, 0.03f, 0);
        var dancer = Dancer.Concat(Hair).Select(block => block.Move(sway));
        return new([Board, .. Skirt, .. dancer, .. Ukulele.Lean(-8).Move(1.46f, 0.02f, 0.06f)]);
    }

    static Block Board => Upright(0.12f, [.. Polygon.Round(1, 30).Select(point => point * new Vector2(1.85f, 0.6f))])
        .At(0.34f, -0.12f, 0).Paint(Azure).Print(Cap, 0, 0, [Bar(White, 0, 0, 3.4f, 0.12f)]);

    static Block[] Skirt =>
    [
        Tube(0.98f, 0.6f, 0.58f).At(0, 0.1f, 0).Paint(Leaf).Cover(new(1, 6, Leaf)).Lined(Butter, Mint)
            .PrintAround(30, 0.34f, [Bar(Pine, 0, 0, 0.024f, 0.62f)])
            .Each([150, 216, 322], (skirt, side) => skirt.Flap(Side, Tomato, 0, 0.24f, Outlines.Egg(0.4f, 0.3f), side)),
        .. Ring(15, angle => Slab(0.05f, new(-0.22f, 0.26f), new(0, 0), new(0.22f, 0.26f)).Turn(-30, 0).Around(angle, 1, 0).Paint(Pine)),
    ];

    static Block[] Dancer =>
    [
        Smooth(new(0.46f, 0), new(0.68f, 0.32f), new(0.72f, 0.72f), new(0.6f, 1.1f), new(0.36f, 1.36f)).At(0, 0.74f, 0).Paint(Rose)
            .Cover(new(2, 4, Salmon) { Heights = [1.3f, 1] }).Lined(Butter, Cream).Face(Side, 0, 0.5f, Faces.Laughing(0.19f, 0.08f, Coral))
            .Each([72, 108, 144, 180, 216, 252, 288],
                (rind, side) => rind.Print(Side, 0, 0.5f, [.. Diamond.At(0, 0.16f), .. Diamond.At(0, -0.16f)], side))
            .PrintAround(10, 1.06f, Diamond),
    ];

    static MarkRecipe[] Diamond =>
        [Stroke(Tomato, 0.013f, new(0, 0.13f), new(0.13f, 0), new(0, -0.13f), new(-0.13f, 0), new(0, 0.13f)), Dot(Butter, 0, 0, 0.03f)];

    static Block[] Hair =>
    [
        .. Ring(7, angle => Trimmings.Blade(Teal, 0.66f, 0.3f, 0.35f).Turn(52, 0).Around(angle, 0.16f, 2.1f)),
        .. Ring(5, angle => Trimmings.Blade(Pine, 0.84f, 0.3f, 0.35f).Turn(24, 0).Around(angle + 20, 0.07f, 2.08f)),
        Trimmings.Blade(Teal, 1, 0.24f, 1).At(0, 2.1f, 0),
        .. Ring(9, angle => Ball(0.13f).Around(angle, 0.36f, 2.06f).Paint(angle % 80 == 0 ? Butter : White)),
    ];

    static Block[] Ukulele =>
    [
        Tube(0.5f, 0.36f).Along(Axis.Front).At(0, 0.5f, -0.18f).Paint(Cocoa)
            .Each([Foot, Cap], (body, side) => body.Disc(side, Honey, 0, 0, 0.42f))
            .Showing([Dot(Ink, 0, 0, 0.1f)]),
        Tube(0.38f, 0.34f).Along(Axis.Front).At(0, 1.24f, -0.17f).Paint(Cocoa)
            .Each([Cap, Foot], (body, side) => body.Disc(side, Honey, 0, 0, 0.29f)),
        Cuboid(0.22f, 0.74f, 0.14f).At(0, 1.54f, 0).Paint(Cocoa).Cover(new(1, 1, Cocoa), Flanks).Thin()
            .Print(Front, 0, 0, Row(3, 0.05f, Bar(Cream, 0, 0, 0.012f, 0.74f))),
        Cuboid(0.38f, 0.36f, 0.16f).At(0, 2.24f, 0).Paint(Cocoa).Cover(new(1, 1, Honey), Flanks).Thin(),
    ];
}
