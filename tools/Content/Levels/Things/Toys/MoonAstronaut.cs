using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class MoonAstronaut
{
    /// <summary>An astronaut on a moon that is hardly larger than the astronaut.</summary>
    [Level(198, "on the moon", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        Smooth(new(0, 0), new(0.62f, 0.18f), new(0.93f, 0.56f), new(1, 0.94f), new(0.84f, 1.46f), new(0.5f, 1.74f)).At(0, -1.745f, 0)
            .Paint(Butter).Cover(new(2, 5, Butter) { Heights = [1, 1.7f] }).Lined(Cream, Honey)
            .Face(Side, 0, 1.06f, Faces.Asleep(0.21f, 0.095f), 20)
            .PrintAround(6, 0.42f, [Dot(Honey, 0, 0, 0.14f)])
            .Each([80, 150, 220, 310], (moon, angle) => moon.Print(Side, 0, 1.3f, [Dot(Honey, 0, 0, 0.15f)], angle))
            .Flaps(Honey, 0.96f, Outlines.Egg(0.4f, 0.36f), 92, 236).Hides(Side, 0, 1, Pictures.Cub(Stone, 0.28f), 180),
        Puck(0.6f, 0.12f).At(0, -0.01f, 0).Paint(Honey),
        .. Astronaut.Suit.Varied(Pictures.Star(Butter, 0.18f), (White, Coral), (Azure, White)).Sized(0.9f).Move(0, 0.08f, 0),
        Rod(0.02f, new(0.88f, 1.04f, 0.3f), new(1.2f, 1.78f, 0.3f)).Paint(Stone),
        Slab(0.1f, Polygon.Round(0.32f, 16)).At(1.26f, 2.06f, 0.3f).Paint(Azure).Cover(new(1, 1, Azure), Flanks).Thin()
            .Print(Front, 0, 0.04f, Globe.Land.At(0, 0, 0.6f)),
    ]);
}
