using static Velkora.Content.Levels.Outline;
using static Velkora.Game.Board.Shapes.Tint;

namespace Velkora.Content.Levels.Things;

static class Animals
{
    public static Block[] Fish()
    {
        Skin fin = new() { Tints = [Butter], Rows = 1, Columns = 1 };
        return
        [
            new Turned(new(0.13f, 0), new(0.2f, 0.14f), new(0.44f, 0.5f), new(0.58f, 0.86f), new(0.56f, 1.16f), new(0.4f, 1.44f), new(0.2f, 1.58f), new(0, 1.62f))
            {
                at = new(-0.74f, 0.72f, 0), axis = Axis.Right, squash = new(0.72f, 1, 1), Pole = 0.3f,
                Skin = new() { Tints = [Coral, White], Rows = 3, Columns = 4, IsStriped = true }, Faces = { [Solid.Base] = null, [Solid.Cap] = new() { Tints = [Coral] } },
                Details = [Eye(100), Eye(-100)],
            },
            Fin(new(-0.72f, 0.74f, 0), new(0.06f, 0.02f), new(-0.3f, 0.5f), new(-0.5f, 0.44f), new(-0.42f, 0.02f)),
            Fin(new(-0.72f, 0.7f, 0), new(0.06f, -0.02f), new(-0.42f, -0.02f), new(-0.5f, -0.44f), new(-0.3f, -0.5f)),
            Fin(new(0.1f, 1.16f, 0), new(-0.4f, 0), new(0.36f, 0), new(0.1f, 0.32f), new(-0.3f, 0.38f)),
        ];

        static Detail Eye(float angle) => new() { Angle = angle, Corners = [new(0, 1.3f)], Rounding = 0.14f, Tint = White };

        Block Fin(Vector3 at, params Vector2[] outline) => new Pulled(0.12f, outline) { at = at, tint = Butter, Skin = null, Faces = { [Solid.Cap] = fin, [Solid.Base] = fin } };
    }

    public static Block[] Cat() =>
    [
        new Turned(new(0.43f, 0), new(0.5f, 0.18f), new(0.46f, 0.44f), new(0.32f, 0.74f))
        {
            squash = new(1, 1, 0.95f), Skin = new() { Rows = 2, Columns = 5, IsStraight = true, Paint = (row, column) => column == 0 ? White : row == 0 ? Peach : Butter }, Faces = { [Solid.Base] = null, [Solid.Cap] = null },
        },
        new Turned(Ball(0.54f, 0.82f))
        {
            at = new(0, 0.62f, 0.06f), squash = new(1.12f, 1, 0.94f), Pole = 0.34f,
            Skin = new() { Tints = [Peach], Rows = 2, Columns = 5, IsStraight = true }, Faces = { [Solid.Base] = null, [Solid.Cap] = new() { Tints = [Butter] } },
            Details =
            [
                new() { Angle = 24, Corners = [new(0, 0.88f)], Rounding = 0.13f, Tint = White },
                new() { Angle = -24, Corners = [new(0, 0.88f)], Rounding = 0.13f, Tint = White },
                new() { Corners = [new(0, 0.7f)], Rounding = 0.08f, Tint = Rose },
            ],
        },
        Ear(-1), Ear(1), Paw(-1), Paw(1),
        new Turned(new(0.1f, 0), new(0.12f, 0.5f), new(0.1f, 0.74f), new(0, 0.84f)) { at = new(0.36f, 0.1f, -0.28f), turn = new(-20, 0, -42), tint = Peach, Pole = 0.16f, Skin = new() { Tints = [Peach, Butter], Rows = 2, Columns = 3, IsStriped = true }, Faces = { [Solid.Base] = null, [Solid.Cap] = new() { Tints = [White] } } },
    ];

    static Block Ear(int side) => new Pulled(0.15f, new(-0.22f, -0.1f), new(0.22f, -0.1f), new(side * 0.08f, 0.4f))
    {
        at = new(side * 0.36f, 1.42f, 0.02f), turn = new(0, 0, -side * 16), tint = Peach,
        Skin = null, Faces = { [Solid.Cap] = new() { Tints = [Rose], Rows = 1, Columns = 1 }, [Solid.Base] = new() { Tints = [Peach], Rows = 1, Columns = 1 } },
    };

    static Block Paw(int side) => new Turned(Ball(0.16f, 0.8f)) { at = new(side * 0.2f, 0, 0.44f), tint = White, Skin = null };
}
