using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class AlarmClock
{
    /// <summary>An alarm clock, with the clockwork behind the key at its back.</summary>
    [Level(27, "alarm clock")]
    public static Thing Plain() => new(
    [
        Drum.Cover(new(3, 2, Salmon) { HasLid = true, Inside = [Honey] }, Foot)
            .Disc(Foot, Honey, 0, 0.1f, 0.3f).Flap(Foot, Butter, 0, 0.1f, Outlines.Egg(0.54f, 0.24f)).OnTop(),
        .. Pair(side => Rod(0.05f, new(side * 0.36f, 1.68f, 0), new(side * 0.52f, 1.96f, 0)).Paint(Stone)),
        .. Pair(side => Dome(0.38f, 0.34f).At(side * 0.52f, 1.94f, 0).Turn(0, -side * 30).Paint(Honey).Cover(new(1, 2, Butter))
            .Tip(Butter, 0.24f).Thin()),
        .. Pair(side => Bent(0.07f, 0.11f, new(side * 0.38f, 0.42f, 0), new(side * 0.62f, 0.06f, 0)).Paint(Butter)),
    ]);

    public static Block[] Clock =>
    [
        Drum.Cover(new(2, 2, Salmon) { Inside = [Stone] }, Foot)
            .Flap(Foot, Butter, 0, 0.26f, Outlines.Egg(0.5f, 0.24f)).Flap(Foot, Butter, 0, -0.3f, Outlines.Egg(0.4f, 0.22f)),
    ];

    static Block Drum =>
        Tube(0.82f, 0.72f).Along(Axis.Front).At(0, 1.06f, -0.36f).Paint(Sand)
            .Cover(new(1, 6, Coral) { Inside = [Butter] }).Cover(new(1, 1, Cream) { Inside = [White] }, Cap)
            .Face(Cap, 0, -0.1f, Faces.Amazed(0.27f, 0.1f)).Print(Cap, 0, 0, Dial)
            .Hides(Foot, 0, 0, [.. Finds.Cog(Honey, 0.3f).At(-0.18f, 0.12f), .. Finds.Cog(Slate, 0.22f).At(0.26f, -0.2f)]);

    public static MarkRecipe[] Dial =>
    [
        .. Polygon.Round(1, 12).Select((way, hour) => Stroke(hour % 3 == 0 ? Navy : Stone, 0.018f, 0.64f * way, 0.74f * way)),
        Stroke(Navy, 0.028f, new(-0.26f, 0.32f), new(0, 0.06f), new(0.3f, 0.48f)), Dot(Tomato, 0, 0.06f, 0.05f),
    ];
}
