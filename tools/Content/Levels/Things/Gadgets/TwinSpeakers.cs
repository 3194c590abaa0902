using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class TwinSpeakers
{
    /// <summary>A radio resting on two loudspeakers.</summary>
    [Level(139, "stereo", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        Cuboid(2.7f, 0.1f, 1).At(0, 1.32f, 0).Paint(Toffee),
        .. Radio.Box.Varied(Pictures.Heart(Tomato, 0.3f), (Coral, Teal), (Sand, White)).Lined(Butter, Rose).Sized(0.86f).Move(0, 1.34f, 0),
        .. Pair(side => Cuboid(0.86f, 1.3f, 0.76f).At(side * 0.86f, 0, 0).Paint(Navy).Cover(new(1, 1, Navy), Front, Back, 2 - side)
            .Lined(Lilac, Butter)
            .Face(Front, 0, -0.2f, [Dot(Slate, 0, 0, 0.34f), Dot(Sky, 0, 0, 0.29f), .. Singer(side).At(0, 0.05f)])
            .Disc(Front, Stone, 0, 0.4f, 0.17f)),
        .. Note(Coral).Move(-0.4f, 2.42f, 0), .. Note(Butter).Lean(-14).Move(0.26f, 2.42f, 0),
    ]);

    /// <summary>The faces of the loudspeakers: one holds a long note, and the other one laughs.</summary>
    static MarkRecipe[] Singer(int side) => side < 0 ? Faces.Amazed(0.13f, 0.06f) : Faces.Laughing(0.13f, 0.06f);

    static Block[] Note(Tint tint) =>
    [
        Ball(0.19f, 0.8f).Paint(tint), Rod(0.04f, new(0.15f, 0.16f, 0), new(0.15f, 0.9f, 0)).Paint(tint),
        Bent(0.06f, 0.035f, new(0.15f, 0.88f, 0), new(0.34f, 0.74f, 0), new(0.38f, 0.54f, 0)).Paint(tint),
    ];
}
