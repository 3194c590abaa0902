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
        Cuboid(1.36f, 1.04f, 1.36f).At(0, 0, 0).Cover(new(1, 1, Lilac) { Inside = [Mint] }, Front)
            .Cover(new(1, 2, Lilac) { Inside = [Mint] }, Back, Left, Right)
            .Face(Front, 0, 0.04f, Faces.Laughing(0.24f, 0.1f))
            .Each([Back, Left, Right], (box, side) => box.Print(side, 0, 0, Wrapping).Hides(side, 0, 0, Pictures.Cub(Cocoa, 0.36f)))
            .Each([Left, Right], (box, side) => box.Hang(side, White, 0, 0.2f, Hangings.Bow)),
    ];

    /// <summary>A plain one, for gifts among others.</summary>
    public static Block[] BowLid =>
    [
        Cuboid(1.56f, 0.3f, 1.56f).At(0, 1.055f, 0).Paint(Plum).Cover(new(1, 1, Plum) { Inside = [Rose] }, Front, Back, Left, Right)
            .Each([Front, Back, Left, Right], (lid, side) => lid.Print(side, 0, 0, [Bar(Butter, 0, 0, 0.3f, 0.4f)])),
        Cuboid(0.3f, 0.03f, 1.6f).At(0, 1.35f, 0).Paint(Butter), Cuboid(1.6f, 0.03f, 0.3f).At(0, 1.35f, 0).Paint(Butter),
        Ball(0.17f).At(0, 1.36f, 0).Paint(Honey),
        .. Pair(side => Rod(0.095f, new(0, 1.52f, 0), new(side * 0.3f, 1.9f, 0), new(side * 0.64f, 1.94f, 0), new(side * 0.68f, 1.6f, 0),
            new(side * 0.1f, 1.46f, 0)).Paint(Butter)),
    ];

    /// <summary>The bow has to go before it opens.</summary>
    static Block[] Lid =>
    [
        .. Ring(4, angle => Cuboid(1.54f, 0.3f, 0.08f).Around(angle, 0.74f, 1.055f).Paint(Plum).Cover(new(1, 1, Plum), Front).Thin()
            .Print(Front, 0, 0, [Bar(Butter, 0, 0, 0.3f, 0.4f)])),
        Cuboid(1.36f, 0.16f, 1.36f).At(0, 1.055f, 0).Turn(0, 0, 90).Paint(Cream).Cover(new(3, 4, Rose, Mint, Butter), Top).Thin()
            .Plate(Top, Plum, 0, 0, Outlines.Box(1.38f, 1.38f))
            .Showing([Bar(Butter, 0, 0, 0.3f, 1.5f), Bar(Butter, 0, 0, 1.5f, 0.3f)]).Hides(Top, 0, 0, Pictures.Cub(Cocoa, 0.4f))
            .Hang(Top, Honey, 0, 0, Ribbon).Atop(),
    ];

    static Hanging Ribbon => new([Butter],
    [
        Ball(0.13f).Squash(0.75f, 1.3f, 1.1f).At(0, -0.17f, 0.28f).Paint(Honey),
        .. Pair(side => Rod(0.085f, new(0, 0, 0.12f), new(0, side * 0.3f, 0.5f), new(0, side * 0.64f, 0.54f),
            new(0, side * 0.68f, 0.24f), new(0, side * 0.1f, 0.1f))),
    ]);

    static MarkRecipe[] Wrapping =>
    [
        Bar(Butter, 0, 0, 0.3f, 1.1f),
        .. Mirrored(Dot(White, 0.32f, 0.3f, 0.06f), Dot(White, 0.52f, 0, 0.06f), Dot(White, 0.32f, -0.3f, 0.06f)),
    ];
}
