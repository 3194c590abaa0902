using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class CrashedSaucer
{
    /// <summary>A smoking saucer, stuck in the rim of a crater.</summary>
    [Level(259, "crashed saucer", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Lilac, 1.6f),
        Props.Tub(Plum, 1.3f, 0.56f, 0.86f, 7).Lined(Peach, Cream).PrintAround(7, 0.26f, [Oval(Lilac, 0, 0, 0.15f, 0.09f)])
            .Hides(Side, 0, 0.26f, Finds.Gem(Teal, 0.18f)),
        Ball(0.4f, 0.7f).At(-0.1f, 0.5f, 0).Paint(Navy),
        .. Saucer.Craft.Varied([], (Plum, Tomato), (Stone, Butter), (Coral, Azure)).Lean(-22).Move(-0.2f, 0.6f, 0),
        .. Trimmings.Steam(0, 0, 0).Dyed((White, Slate)).Sized(2.2f).Move(-0.9f, 2.2f, -0.4f),
        .. new[] { -14, 22 }.Select(lean => Trimmings.Blade(lean < 0 ? Honey : Tomato, 0.6f, 0.3f, 1).At(-0.9f, 1.9f, -0.4f)
            .Turn(0, lean)),
    ]);
}
