using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class TripodCamera
{
    /// <summary>A camera on three legs, with a flash.</summary>
    [Level(115, "tripod", Scale = 1.25f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        .. Camera.Body.Varied(Pictures.Chick(Butter, 0.24f), (Teal, Plum), (Cream, Stone)).Lined(Butter, Rose),
        Tube(0.05f, 0.34f).At(0.58f, 1.16f, 0).Paint(Slate),
        Props.Box(Coal, 0.72f, 0.52f, 0.54f).At(0.58f, 1.5f, 0).Cover(new(1, 1, White), Front).Lined(Butter)
            .Print(Front, 0, 0, Pictures.Star(Honey, 0.17f)),
        Props.Tub(Slate, 0.38f, 0.36f, 0.44f, 4).At(0, -0.38f, 0),
        .. Ring(3, angle => Slab(0.14f, new(-0.09f, -1.3f), new(0.09f, -1.3f), new(0.16f, 0), new(-0.16f, 0)).Turn(-26, 0)
            .Around(angle + 28, 0.24f, -0.42f)
            .Paint(Toffee).Cover(new(1, 1, Toffee), Flanks).Thin()),
        .. Ring(3, angle => Ball(0.12f).Around(angle + 28, 0.83f, -1.78f).Paint(Coal)),
    ]);
}
