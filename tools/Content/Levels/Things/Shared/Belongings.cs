using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

/// <summary>Plated objects for variants to hold, or to have beside them. Each has its foot at height 0.</summary>
static class Belongings
{
    /// <summary>A cup with its handle pointing to the right.</summary>
    public static Block[] Cup(Tint china, Tint drink, float radius, float height) =>
    [
        Props.Tub(china, 0.8f * radius, height, radius, 4).PrintAround(4, 0.55f * height, Pictures.Heart(White, 0.2f * radius)),
        Puck(radius + 0.05f, 0.05f).At(0, height + 0.01f, 0).Paint(White).Print(Cap, 0, 0, [Dot(drink, 0, 0, radius - 0.04f)]),
        Rod(0.05f, new(radius, height + 0.02f, 0), new(radius + 0.26f, 0.86f * height, 0), new(radius + 0.26f, 0.36f * height, 0),
            new(0.8f * radius, 0, 0)).Paint(White),
    ];

    /// <summary>A book lying with its spine towards the player, 0.44 high.</summary>
    public static Block[] Book(Tint cloth, float width, float length) =>
    [
        Cuboid(width - 0.14f, 0.34f, length - 0.14f).At(0, 0.05f, 0).Paint(Cream).Cover(new(1, 1, cloth), Front)
            .Cover(new(1, 1, Cream), Left, Right, Back).Lined(Vanilla, Sky)
            .Print(Front, 0, 0, [.. Mirrored(Bar(Butter, 0.3f * width, 0, 0.05f, 0.4f)), Patch(White, 0, 0, 0.3f * width, 0.14f)])
            .Each(Ends, (pages, side) => pages.Print(side, 0, 0,
                [Bar(Sand, 0, 0.06f, length, 0.014f), Bar(Sand, 0, -0.06f, length, 0.014f)])),
        .. new[] { 0, 0.395f }.Select(y => Cuboid(width, 0.045f, length).At(0, y, 0).Paint(cloth)),
    ];

    /// <summary>A flower that faces the player, on a stalk that ends this far from its root.</summary>
    public static Block[] Daisy(Tint petals, Vector3 root, Vector3 way) =>
    [
        Rod(0.03f, root, root + way * new Vector3(0.3f, 0.55f, 0.3f), root + way).Paint(Pine),
        .. Polygon.Round(0.19f, 6).Select(petal => Ball(0.12f).Squash(1, 1, 0.4f).At(petal.X, petal.Y - 0.12f, 0).Paint(petals))
            .Append(Puck(0.14f, 0.08f).Along(Axis.Front).Paint(Honey).Disc(Cap, Butter, 0, 0, 0.12f))
            .Move(root.X + way.X, root.Y + way.Y, root.Z + way.Z),
    ];
}
