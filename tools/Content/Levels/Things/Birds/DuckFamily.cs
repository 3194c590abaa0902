using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class DuckFamily
{
    /// <summary>Three ducklings following their mother.</summary>
    [Level(222, "ducklings", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Grounds.Sea(1.5f).Squash(1.2f, 1, 1.05f).Move(0, 0, 0.3f),
        .. Duck.Bird.Varied(Pictures.Chick(Butter, 0.2f), (Butter, White), (Honey, Stone), (Coral, Honey)).Lined(Sky, Rose)
        .Move(0, 0, -0.2f),
        .. Duckling.Move(1.2f, 0, 0.86f), .. Duckling.Move(-1.1f, 0, 0.9f), .. Duckling.Move(0.06f, 0, 1.34f),
    ]);

    static Block[] Duckling =>
    [
        Bodies.Seated(new(1, 3, Butter), 0.44f, 0.42f).Lined(White).Shallow(),
        Ball(0.33f).At(0, 0.34f, 0.04f).Paint(Butter)
            .Print(Side, 0, 0.38f, [.. Faces.Eyes(0.13f, 0.052f), Oval(Coral, 0, -0.09f, 0.11f, 0.05f)], 15),
        Trimmings.Blade(Honey, 0.16f, 0.09f).At(0, 0.98f, 0.04f),
    ];
}
