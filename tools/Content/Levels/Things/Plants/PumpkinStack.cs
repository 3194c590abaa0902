using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class PumpkinStack
{
    /// <summary>Three pumpkins, of which the smallest wears a witch's hat.</summary>
    [Level(244, "pumpkin stack", Colors = 7)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Navy, 1.2f),
        .. Pumpkin.Fruit[..1].Varied(Pictures.Moon(Butter, 0.26f), (Honey, Coral), (Toffee, Tomato)).Lined(Butter, Lilac),
        Gourd(Cream, Sand, 0.74f, Faces.Amazed(0.19f, 0.085f)).At(0, 1.27f, 0),
        Gourd(Honey, Toffee, 0.56f, Faces.Winking(0.14f, 0.065f)).At(0, 2.19f, 0),
        Puck(0.72f, 0.06f).At(0, 2.88f, 0).Paint(Plum), Hats.Spire(Plum, 0.34f, 0.72f).At(0, 2.95f, 0),
    ]);

    static Block Gourd(Tint skin, Tint ribs, float radius, MarkRecipe[] face) =>
        Smooth(new(0.68f * radius, 0), new(radius, 0.4f * radius), new(0.96f * radius, 0.85f * radius), new(0.62f * radius, 1.2f * radius))
            .Paint(skin)
            .Cover(new(1, 4, skin)).Lined(Mint, Butter).Face(Side, 0, 0.66f * radius, face)
            .Each([70, 110, 160, 200, 250, 290],
                (gourd, angle) => gourd.Print(Side, 0, 0.6f * radius, [Bar(ribs, 0, 0, 0.025f, 1.3f * radius)], angle));
}
