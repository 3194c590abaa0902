using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Piano
{
    /// <summary>A grand piano with its lid up.</summary>
    [Level(50, "piano", Scale = 1.2f, Shells = 3)]
    public static Thing Plain() => new(
    [
        Upright(0.56f, Shell).At(0, 0.62f, 0).Paint(Navy).Cover(new(1, 2, Navy), 0, 4).Cover(new(1, 1, Navy), 1, 2, 3)
            .Lid(Butter, 2, 3, Cap).Lined(Rose, Cream)
            .Print(Cap, 0, 0, Strings).Hides(Cap, 0, 0, Strings).Print(0, 0, 0.14f, Row(3, 0.4f, Pictures.Notes(White, 0.09f)))
            .Each([1, 4], (body, side) => body.Flap(side, White, 0, 0, Outlines.Egg(0.38f, 0.26f))),
        Upright(0.06f, [.. Shell.Select(corner => corner + new Vector2(0.86f, 0))]).At(-0.9f, 1.3f, 0).Turn(0, 38).Paint(Navy)
            .Cover(new(2, 2, Navy), Cap).Thin()
            .Print(Foot, 0.8f, 0, Pictures.Notes(Butter, 0.26f)),
        .. new[] { -1.04f, 0.62f }.Select(z => Rod(0.04f, new(-0.87f, 0.64f, z), new(-0.89f, 1.32f, z)).Paint(Butter)),
        Rod(0.03f, new(0.9f, 0.58f, 0.78f), new(0.4f, 2.3f, 0.6f)).Paint(Butter),
        Cuboid(1.76f, 0.14f, 0.52f).At(0, 0.5f, 0.86f).Turn(10, 0).Paint(Navy).Cover(new(1, 3, White), Top).Thin().Print(Top, 0, 0, Keys),
        .. new Vector2[] { new(-0.66f, 0.44f), new(0.66f, 0.44f), new(-0.4f, -0.76f) }.SelectMany(leg => new[]
        {
            Tube(0.07f, 0.52f, 0.13f).At(leg.X, 0.1f, leg.Y).Paint(Navy), Ball(0.085f).At(leg.X, 0, leg.Y).Paint(Butter),
        }),
    ]);

    static Vector2[] Shell => [new(-0.86f, -0.62f), new(0.86f, -0.62f), new(0.86f, 0.1f), new(0, 1.04f), new(-0.86f, 1.04f)];

    static MarkRecipe[] Strings =>
        [.. Enumerable.Range(0, 6).Select(i => Stroke(Toffee, 0.012f, new(0.2f * i - 0.55f, -0.36f),
            new(0.2f * i - 0.55f, 0.76f - 0.14f * i)))];

    public static MarkRecipe[] Keys =>
        [.. Row(11, 0.145f, Bar(Stone, 0, 0, 0.012f, 0.52f)),
            .. new[] { -5, -4, -2, -1, 0, 2, 3, 5 }.Select(key => Bar(Ink, 0.145f * key, 0.08f, 0.085f, 0.3f))];
}
