using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class PaddleSteamer
{
    /// <summary>A paddle steamer with a great wheel between two boxes at its stern, and with two tall funnels side by side.</summary>
    [Level(214, "paddle steamer", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        Grounds.Sea(0.9f).Squash(1.9f, 1, 0.82f).Move(-0.36f, 0, 0),
        Upright(0.46f, new(-0.74f, -0.46f), new(0.5f, -0.46f), new(1.06f, 0), new(0.5f, 0.46f), new(-0.74f, 0.46f)).Taper(1.15f)
            .At(0.2f, 0, 0).Paint(Sand)
            .Cover(new(1, 2, Pine), 0, 3).Cover(new(1, 1, Pine), 1, 2).Lined(Butter, Rose)
            .Each([0, 1, 2, 3], (hull, side) => hull.Print(side, 0, 0,
                [Bar(Cream, 0, 0.19f, 1.6f, 0.08f), Bar(Tomato, 0, -0.2f, 1.6f, 0.1f)]))
            .Each([0, 3], (hull, side) => hull.Hides(side, 0, 0, Row(3, 0.4f, Finds.Coin(0.14f)))),
        Props.Box(Cream, 1.14f, 0.4f, 0.76f, 2).At(0.04f, 0.47f, 0)
            .Each(Flanks, (saloon, side) => saloon.Print(side, 0, 0, Row(5, 0.22f, Shape(Teal, Outlines.Door(0.13f, 0.22f))))),
        Props.Box(Cream, 0.54f, 0.42f, 0.6f).At(0.32f, 0.88f, 0).Thin()
            .Each([Front, Back, Right], (bridge, side) => bridge.Print(side, 0, 0.04f, Pictures.Pane(0.36f, 0.2f))),
        Cuboid(0.7f, 0.1f, 0.78f).At(0.34f, 1.31f, 0).Paint(Pine).Cover(new(1, 1, Pine), Top).Thin(),
        .. Pair(Funnel), .. Pair(side => Tube(0.15f, 0.15f, 0.23f).At(-0.22f, 1.84f, side * 0.25f).Paint(Butter)),
        .. Trimmings.Steam(-0.22f, 2, 0.25f),
        .. Wheel.Move(-1.44f, 0.74f, 0),
        .. Trimmings.Flag(Tomato, 1.16f, 0.45f, 0),
    ]);

    static Block Funnel(int side) => Tube(0.15f, 0.97f).At(-0.22f, 0.88f, side * 0.25f).Turn(0, 0, side > 0 ? 0 : 180).Paint(Coal)
        .Cover(new(1, 3, Coal)).PrintAround(3, 0.7f, [Bar(Butter, 0, 0, 0.36f, 0.12f)]).Thin();

    /// <summary>The paddle wheel, drawn around its own axle.</summary>
    static Block[] Wheel =>
    [
        Tube(0.26f, 0.74f).Along(Axis.Front).At(0, 0, -0.37f).Paint(Tomato),
        .. Enumerable.Range(0, 6).Select(i => Cuboid(0.12f, 0.48f, 0.56f).At(0, 0.24f, 0).Lean(30 + 60 * i).Paint(Honey)
            .Cover(new(1, 1, Honey), Ends).Thin()),
        .. Pair(side => Hoop(0.62f, 0.036f).Turn(90, 0).At(0, 0, side * 0.322f).Paint(Tomato)),
        .. Pair(side => Slab(0.3f, Outlines.Door(0.98f, 0.94f)).At(0, 0, side * 0.51f).Paint(Tomato)
            .Lid(Tomato, 2, 2, side > 0 ? Front : Back).Lined(Butter, Sky)
            .Print(side > 0 ? Front : Back, 0, -0.3f, Enumerable.Range(0, 7)
                .Select(i => Stroke(Cream, 0.03f, 0.3f * Polygon.Direction(i * MathF.PI / 6), 0.66f * Polygon.Direction(i * MathF.PI / 6))))
            .Disc(side > 0 ? Front : Back, Butter, 0, -0.26f, 0.17f)),
        .. Pair(side => Cuboid(1.36f, 0.18f, 0.2f).At(0.22f, -0.62f, side * 0.5f).Paint(Pine)),
    ];
}
