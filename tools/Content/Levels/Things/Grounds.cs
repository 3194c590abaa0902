using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

/// <summary>What things stand on. All of it is bare.</summary>
static class Grounds
{
    public static Block Lawn(float radius) => Disc(radius).Paint(Leaf);
    public static Block Sea(float radius) => Disc(radius).Paint(Azure);
    public static Block Bush(float x, float z, float radius) => Ball(radius).At(x, -0.05f, z).Paint(Leaf);

    static Block Disc(float radius) => Turned(new(radius - 0.06f, 0), new(radius, 0.05f), new(radius - 0.03f, 0.09f)).At(0, -0.1f, 0);
}
