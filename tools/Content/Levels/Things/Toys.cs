using static Velkora.Content.Levels.Outline;
using static Velkora.Game.Board.Shapes.Tint;

namespace Velkora.Content.Levels.Things;

static class Toys
{
    public static Block[] Robot()
    {
        Skin steel = new() { Tints = [Stone], Rows = 1, Columns = 1 };
        return
        [
            new Cuboid(0.82f, 0.74f, 0.56f)
            {
                at = new(0, 0.86f, 0), Skin = new() { Tints = [Azure, Sky], Size = 0.45f },
                Faces = { [0] = null, [Solid.Cap] = new() { Tints = [Azure, Sky], Inside = [Butter, Coral], Shells = 2, Rows = 2, Columns = 2 } },
                Details = [new() { Face = Solid.Cap, Shell = 2, Corners = [new(-0.22f, -0.14f), new(0.22f, 0.16f)], Tint = Butter }],
            },
            new Cuboid(0.76f, 0.54f, 0.54f)
            {
                tint = Slate,                at = new(0, 1.54f, 0), Skin = steel, Faces = { [0] = null },
                Details =
                [
                    new() { Face = Solid.Cap, Corners = [new(-0.18f, 0.07f)], Rounding = 0.13f, Tint = White }, new() { Face = Solid.Cap, Corners = [new(0.18f, 0.07f)], Rounding = 0.13f, Tint = White },
                    new() { Face = Solid.Cap, Corners = [new(-0.2f, -0.2f), new(0.2f, -0.06f)], Tint = Slate },
                ],
            },
            new Turned(Tube(0.04f, 0.2f)) { at = new(0, 1.8f, 0), tint = Slate, Skin = null },
            new Turned(Ball(0.11f)) { at = new(0, 1.94f, 0), tint = Coral, Pole = 0.17f, Skin = null, Faces = { [Solid.Cap] = new() { Tints = [Coral] } } },
            Ear(-1), Ear(1), Arm(-1), Arm(1), Leg(-1), Leg(1),
        ];
    }

    static Block Ear(int side) => new Turned(Tube(0.13f, 0.1f)) { at = new(side * 0.38f + (side < 0 ? -0.1f : 0), 1.56f, 0), axis = Axis.Right, tint = Coral, Skin = null, Faces = { [side > 0 ? Solid.Cap : Solid.Base] = new() { Tints = [Coral] } } };

    static Block Arm(int side) => new Cuboid(0.22f, 0.62f, 0.28f) { at = new(side * 0.62f, 0.84f, 0), turn = new(0, 0, side * 9), Skin = new() { Tints = [Stone], Rows = 1, Columns = 1 }, Faces = { [0] = null } };

    static Block Leg(int side) => new Cuboid(0.3f, 0.46f, 0.4f) { at = new(side * 0.21f, 0.25f, 0), Skin = new() { Tints = [Slate], Rows = 1, Columns = 1 }, Faces = { [0] = null, [2] = null } };

    public static Block[] Cake()
    {
        return
        [
            new Turned(new(0.9f, 0), new(1.02f, 0.04f), new(0.98f, 0.07f)) { at = new(0, -0.08f, 0), tint = White, Skin = null },
            Tier(0.84f, 0.5f, 0, 0.46f, 8, Rose, Cream), Tier(0.5f, 0.44f, 0.5f, 0.1f, 5, Mint, Cream),
            new Turned(Tube(0.06f, 0.36f)) { at = new(0, 0.94f, 0), tint = Azure, Skin = null },
            new Turned(new(0, 0), new(0.12f, 0.1f), new(0.11f, 0.2f), new(0, 0.46f)) { at = new(0, 1.28f, 0), tint = Coral, Pole = 0.3f, Skin = null, Faces = { [Solid.Cap] = new() { Tints = [Butter] } } },
        ];

        static Block Tier(float radius, float height, float at, float within, int columns, Tint side, Tint icing) => new Turned(new(radius, 0), new(radius, height), new(within, height))
        {
            at = new(0, at, 0), Skin = new() { Tints = [side, Cream], Rows = 1, Columns = columns },
            Faces = { [1] = new() { Tints = [icing], Rows = 1, Columns = columns }, [Solid.Base] = null, [Solid.Cap] = null },
        };
    }
}
