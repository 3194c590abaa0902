using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class MailVan
{
    /// <summary>A mail van bringing more parcels than fit inside.</summary>
    [Level(206, "mail van", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        .. Van.Body.Varied(Letter.At(0, 0, 0.6f), (Teal, Navy), (White, Butter), (Butter, White)).Lined(Sky, Cream), .. Van.Chassis,
        Props.Box(Sand, 0.74f, 0.56f, 0.72f).At(-0.36f, 1.48f, 0)
            .Each(Walls, (parcel, side) => parcel.Print(side, 0, 0, Pictures.Bars(Tomato, 0.4f))),
        Props.Board(White, 0.96f, 0.64f).At(-0.2f, 2.05f, 0)
            .Each(Flanks, (letter, side) => letter.Print(side, 0, 0, Letter.At(0, 0, 1.4f))),
        Cuboid(0.36f, 0.3f, 0.5f).At(0.4f, 1.47f, 0).Paint(Rose).Print(Front, 0, 0, Pictures.Bars(White, 0.16f)),
    ]);

    static MarkRecipe[] Letter =>
        [Bar(White, 0, 0, 0.66f, 0.44f), Stroke(Slate, 0.014f, new(-0.32f, 0.2f), new(0, -0.04f), new(0.32f, 0.2f)),
            .. Pictures.Heart(Tomato, 0.07f).At(0, -0.04f)];
}
