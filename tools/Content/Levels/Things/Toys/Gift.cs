using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Gift
{
    [Level(22, "gift", Colors = 5)]
    public static Thing Plain() => new([.. Box.Thin(), .. Lid]);

    public static Block[] Box =>
    [
        Cuboid(1.36f, 1.04f, 1.36f).At(0, 0, 0).Paint(Lilac).Cover(new(1, 1, Lilac) { Inside = [Mint] }, Front)
            .Cover(new(1, 2, Lilac) { Inside = [Mint] }, Back, Left, Right)
            .Face(Front, 0, 0.04f, Faces.Laughing(0.24f, 0.1f))
            .Each([Back, Left, Right], (box, side) => box.Print(side, 0, 0, Wrapping).Hides(side, 0, 0, Pictures.Cub(Cocoa, 0.36f)))
            .Each([Left, Right], (box, side) => box.Hang(side, White, 0, 0.2f, Hangings.Bow)),
    ];

    /// <summary>A plain lid with a bow, for gifts among others.</summary>
    public static Block[] BowLid =>
    [
        Cuboid(1.56f, 0.3f, 1.56f).At(0, 1.055f, 0).Paint(Plum).Cover(new(1, 1, Plum) { Inside = [Rose] }, Front, Back, Left, Right)
            .Each([Front, Back, Left, Right], (lid, side) => lid.Print(side, 0, 0, [Bar(Butter, 0, 0, 0.3f, 0.4f)])),
        Cuboid(0.3f, 0.03f, 1.6f).At(0, 1.35f, 0).Paint(Butter), Cuboid(1.6f, 0.03f, 0.3f).At(0, 1.35f, 0).Paint(Butter),
        .. Bow,
    ];

    static Block[] Bow =>
    [
        Ball(0.17f).At(0, 1.36f, 0).Paint(Honey),
        .. Pair(side => Rod(0.095f, new(0, 1.52f, 0), new(side * 0.3f, 1.9f, 0), new(side * 0.64f, 1.94f, 0), new(side * 0.68f, 1.6f, 0),
            new(side * 0.1f, 1.46f, 0)).Paint(Butter)),
    ];

    /// <summary>The lid, which opens on both sides of the ribbon.</summary>
    static Block[] Lid =>
    [
        Cuboid(1.56f, 0.3f, 1.56f).At(0, 1.055f, 0).Paint(Plum).Cover(new(1, 1, Plum), Walls)
            .Cover(new(4, 2, Rose, Mint, Butter, Sky), Top).Thin()
            .Each(Walls, (lid, side) => lid.Print(side, 0, 0, [Bar(Butter, 0, 0, 0.3f, 0.4f)])).Hides(Top, 0, 0, Pictures.Cub(Cocoa, 0.36f))
            .Each([-1, 1], (lid, side) => lid.Plate(Top, Plum, side * 0.5f, 0, Outlines.Box(0.72f, 1.7f))
                .Showing([Bar(Butter, 0, 0, 0.8f, 0.3f)])
                .Flap(Top, White, side * 0.52f, side * -0.5f, Outlines.Box(0.44f, 0.3f)).OnTop().Showing(Pictures.Heart(Coral, 0.07f))),
        Cuboid(0.25f, 0.15f, 1.56f).At(0, 1.355f, 0).Paint(Butter),
        .. Bow.Move(0, 0.13f, 0),
    ];

    static MarkRecipe[] Wrapping =>
    [
        Bar(Butter, 0, 0, 0.3f, 1.1f),
        .. Mirrored(Dot(White, 0.32f, 0.3f, 0.06f), Dot(White, 0.52f, 0, 0.06f), Dot(White, 0.32f, -0.3f, 0.06f)),
    ];
}
