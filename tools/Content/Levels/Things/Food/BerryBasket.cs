using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class BerryBasket
{
    /// <summary>A basket with one large strawberry and two small ones.</summary>
    [Level(143, "berry basket", Scale = 1.05f, Colors = 7)]
    public static Thing Variant() => new(
    [
        Props.Tub(Sand, 0.9f, 0.7f, 1.14f, 7).Squash(1.25f, 1, 0.9f).Lined(Butter)
            .PrintAround(7, 0.22f, Balloon.Weave.At(0, 0, 1.3f)).PrintAround(7, 0.48f, Balloon.Weave.At(0, 0, 1.3f), 26)
            .Dye((Sand, Toffee)).Paint(White),
        Puck(1.24f, 0.1f).Squash(1.25f, 1, 0.9f).At(0, 0.71f, 0).Paint(Sand),
        .. Berry.Varied(Pictures.Heart(White, 0.22f), (Tomato, Coral), (Leaf, Pine), (Rose, Cream)).Sized(0.82f).Move(-0.2f, 0.81f, 0),
        .. Ring(7, angle => Trimmings.Blade(Leaf, 0.7f, 0.4f).Turn(78, 0).Around(angle, 0.56f, 0.83f)),
        .. Small.Lean(-18).Move(0.94f, 0.8f, 0.3f), .. Small.Lean(24).Move(-1, 0.8f, 0.46f),
        Rod(0.08f, [.. Enumerable.Range(0, 9).Select(i => Polygon.Direction(i * MathF.PI / 8))
            .Select(way => new Vector3(1.46f * way.X, 0.8f + 2.06f * way.Y, -0.16f))]).Paint(Toffee),
    ]);

    /// <summary>The large strawberry. Its lower plates reach down between the leaves.</summary>
    static Block[] Berry
    {
        get
        {
            var parts = Strawberry.Fruit;
            parts[0].Cover(new(2, 5, Tomato) { Heights = [2.4f, 0.8f] }).Lined(Rose);
            return parts;
        }
    }

    static Block[] Small =>
    [
        Smooth(new(0.08f, 0), new(0.27f, 0.24f), new(0.32f, 0.48f), new(0.18f, 0.64f)).Paint(Tomato).PrintAround(6, 0.26f, Strawberry.Seed)
            .PrintAround(6, 0.46f, Strawberry.Seed, 30),
        .. Ring(5, angle => Trimmings.Blade(Leaf, 0.3f, 0.18f).Turn(72, 0).Around(angle, 0, 0.65f)),
    ];
}
