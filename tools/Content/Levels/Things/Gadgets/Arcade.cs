using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Arcade
{
    /// <summary>An arcade game, with its screen in a cabinet with a stick and buttons.</summary>
    [Level(163, "arcade", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Props.Box(Plum, 1.3f, 1, 1).Lined(Butter, Sky).Flap(Front, Coal, 0, 0, Outlines.Box(0.5f, 0.5f))
            .Showing([Bar(Butter, 0, 0, 0.04f, 0.16f)])
            .Each(Ends, (foot, side) => foot.Print(side, 0, 0, Pictures.Star(Butter, 0.3f)))
            .Hides(Front, 0, 0, Row(3, 0.3f, Finds.Coin(0.13f))),
        Cuboid(1.46f, 0.22f, 1.5f).At(0, 1.01f, 0.22f).Paint(Tomato).Cover(new(1, 2, Tomato), Front).Thin(),
        Rod(0.035f, new(-0.36f, 1.22f, 0.76f), new(-0.4f, 1.46f, 0.78f)).Paint(Stone), Ball(0.11f).At(-0.4f, 1.42f, 0.78f).Paint(Butter),
        .. new[] { Azure, Leaf, White }.Select((tint, i) => Dome(0.09f, 0.08f).At(0.06f + 0.22f * i, 1.23f, 0.78f).Paint(tint)),
        Props.Box(Plum, 1.3f, 1, 0.8f).At(0, 1.24f, -0.1f).Lid(Coal, 2, 2, Front).Lined(Sky, Mint).Print(Front, 0, 0, Game)
            .Hides(Front, 0, 0, Television.TestCard.At(0, 0, 0.8f))
            .Flap(Back, Slate, 0, 0, Outlines.Box(0.6f, 0.34f)),
        Props.Box(Butter, 1.4f, 0.38f, 1.1f).At(0, 2.26f, 0.06f).Thin().Print(Front, 0, 0, Row(5, 0.24f, Pictures.Star(Tomato, 0.1f))),
    ]);

    static MarkRecipe[] Game =>
    [
        Patch(Navy, 0, 0, 1, 0.76f), Shape(Leaf, Outlines.Door(0.5f, 0.46f)), .. Faces.Eyes(0.1f, 0.055f),
        .. Mirrored(Pictures.Heart(Rose, 0.06f).At(0.38f, 0.24f)), .. Row(6, 0.14f, Bar(Butter, 0, -0.3f, 0.09f, 0.04f)),
    ];
}
