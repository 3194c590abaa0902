using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class ScarfGiraffe
{
    /// <summary>A giraffe in winter, with a long scarf for so much neck.</summary>
    [Level(199, "winter giraffe", Scale = 1.15f, Colors = 8)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(White, 1).Squash(1.4f, 1, 0.95f),
        .. Giraffe.Body.Varied([], (Butter, Honey), (Toffee, Cocoa), (Cocoa, Teal)).Lined(Cream, Sky).Shallow(),
        .. new[] { Teal, White, Teal }.Select((wool, i) => Smooth(new(0.34f, 0), new(0.43f, 0.2f), new(0.34f, 0.4f))
            .At(0.36f, 1.17f + 0.41f * i, 0).Paint(wool)
            .Cover(new(1, 4, wool)).Lined(Rose, Butter).PrintAround(8, 0.2f, Pictures.Star(i == 1 ? Teal : White, 0.07f))
            .Hides(Side, 0, 0.2f, Pictures.Heart(Tomato, 0.1f))),
        .. Giraffe.Head.Varied([], (Butter, Honey), (Honey, Toffee)).Move(0, 0.19f, 0),
        Rod(0.07f, new(0.1f, 2.38f, -0.2f), new(-0.3f, 2.3f, -0.2f)).Paint(Teal),
        Tails.Fin(Teal, new(0, 0.14f), new(-1.2f, 0.2f), new(-1.2f, -0.22f), new(0, -0.14f)).At(-0.3f, 2.3f, -0.2f).Turn(0, 14)
            .Each([1, -1], (end, way) => end.Print(way > 0 ? Front : Back, -way * 0.6f, 0, Row(3, 0.36f, Bar(White, 0, 0, 0.14f, 0.44f)))),
    ]);
}
