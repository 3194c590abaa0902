using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class SwingingPanda
{
    /// <summary>A panda on a swing between two canes.</summary>
    [Level(152, "panda swing", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Sand, 1).Squash(1.6f, 1, 0.8f),
        .. Panda.Body.Varied(Pictures.Heart(Tomato, 0.2f), (Coal, Navy), (Leaf, Rose)).Lined(Rose, Butter).Sized(0.9f).Move(0, 0.6f, 0),
        Cuboid(1.7f, 0.1f, 1.3f).At(0, 0.49f, 0.1f).Paint(Tomato),
        .. Pair(side => Rod(0.03f, new(side * 0.8f, 0.56f, 0.1f), new(side * 0.8f, 2.9f, 0)).Paint(Cream)),
        Rod(0.08f, new(-1.44f, 2.94f, 0), new(1.44f, 2.94f, 0)).Paint(Pine),
        .. Pair(side => Tube(0.18f, 2.86f).At(side * 1.24f, 0, 0).Paint(Pine).Cover(new(2, 2, Leaf) { IsPillared = true }).Thin()),
        .. from side in new[] { -1, 1 }
           from lean in new[] { 10, 60 }
           select Trimmings.Blade(Leaf, 0.56f, 0.22f).At(side * 1.24f, 2.98f, 0).Turn(0, -side * lean),
    ]);
}
