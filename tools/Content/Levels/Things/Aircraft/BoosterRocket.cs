using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class BoosterRocket
{
    /// <summary>A rocket that two boosters help up.</summary>
    [Level(109, "booster rocket", Scale = 1.15f)]
    public static Thing Variant() => new(
    [
        .. Rocket.Hull.Varied(Finds.Cog(Honey, 0.2f), (White, Sky), (Coral, Navy), (Azure, Butter)).Lined(White, Rose).Move(0, 0.66f, 0),
        Props.Tub(White, 0.42f, 0.64f, 0.36f, 4).At(0, 0.37f, 0)
            .PrintAround(4, 0.32f, [Bar(Navy, 0, 0.1f, 0.2f, 0.2f), Bar(Navy, 0.2f, -0.1f, 0.2f, 0.2f)]),
        .. Rocket.Exhaust.Dyed((Honey, Coral)),
        Rod(0.06f, new(-0.8f, 0.3f, 0), new(0.8f, 0.3f, 0)).Paint(Slate),
        .. Bodies.Both(side => Booster.Move(side * 0.92f, 0.36f, 0.1f)),
    ]);

    static Block[] Booster =>
    [
        Props.Tub(Honey, 0.28f, 0.9f, 0.28f, 3).PrintAround(3, 0.66f, [Bar(White, 0, 0, 0.6f, 0.12f)]),
        Hats.Spire(Tomato, 0.3f, 0.5f).At(0, 0.91f, 0),
        Tube(0.28f, 0.16f, 0.2f).At(0, -0.16f, 0).Paint(Slate),
        Trimmings.Blade(Butter, 0.56f, 0.36f, 1).Turn(180, 0).At(0, -0.1f, 0),
    ];
}
