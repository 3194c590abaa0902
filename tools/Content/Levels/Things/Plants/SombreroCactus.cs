using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class SombreroCactus
{
    /// <summary>A cactus in a sombrero, shaking two rattles.</summary>
    [Level(106, "sombrero", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        .. Cactus.Pot.Varied(Pictures.Sun(0.2f), (Coral, Azure), (Salmon, Navy)),
        .. Stem.Varied([], (Leaf, Pine), (Mint, Butter)),
        Revolved(new(0.3f, 0), new(0.9f, 0.04f), new(1.04f, 0.12f)).At(0, 1.93f, 0).Paint(Honey),
        Props.Tub(Butter, 1, 0.22f, 1.1f, 7).At(0, 2.05f, 0)
            .PrintAround(21, 0.11f, [Shape(Tomato, new(-0.1f, -0.07f), new(0.1f, -0.07f), new(0, 0.08f))]).Thin(),
        Smooth(new(0.44f, 0), new(0.36f, 0.36f), new(0.22f, 0.62f), new(0, 0.72f)).At(0, 2.27f, 0).Paint(Butter).Cover(new(1, 4, Butter))
            .Tip(Butter, 0.22f)
            .Lined(Coral).PrintAround(4, 0.1f, [Bar(Tomato, 0, 0, 0.7f, 0.14f)]),
        .. Ring(10, angle => Ball(0.06f).Around(angle, 1, 1.92f).Paint(Tomato)),
        .. Bodies.Both(side => Rattle(side > 0 ? Rose : Butter).Lean(-side * 50).Move(side * 0.92f, 1.24f, side > 0 ? -0.24f : 0)),
    ]);

    /// <summary>The stem, with wider plates, because the hat leaves little room above its face.</summary>
    static Block[] Stem
    {
        get
        {
            var parts = Cactus.Stem;
            parts[0].Cover(new(2, 3, Leaf) { IsPillared = true, Heights = [1, 1.7f], Inside = [Mint] });
            return parts;
        }
    }

    static Block[] Rattle(Tint tint) =>
    [
        Rod(0.04f, new(0, 0, 0), new(0, 0.34f, 0)).Paint(Cocoa),
        Ball(0.18f, 1.2f).At(0, 0.3f, 0).Paint(tint).PrintAround(6, 0.22f, [Dot(Tomato, 0, 0, 0.04f)]),
    ];
}
