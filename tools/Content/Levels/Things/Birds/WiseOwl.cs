using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class WiseOwl
{
    /// <summary>An owl in a mortarboard, on three books.</summary>
    [Level(108, "wise owl", Scale = 1.1f, Colors = 7)]
    public static Thing Variant() => new(
    [
        .. Belongings.Book(Tomato, 1.9f, 1.3f).Thin(), .. Belongings.Book(Teal, 1.6f, 1.2f).Swivel(16).Move(0, 0.44f, 0),
        .. Owl.Bird.Varied(Pictures.Star(Honey, 0.2f), (Toffee, Stone), (Cocoa, Slate), (Cream, White)).Lined(Lilac, Butter)
        .Move(0, 0.96f, 0),
        Puck(0.36f, 0.09f).At(0, 0.87f, 0).Paint(Slate),
        Tube(0.26f, 0.24f).At(0, 2.48f, 0).Paint(Navy),
        Cuboid(1.1f, 0.06f, 1.1f).At(0, 2.72f, 0).Turn(10, 0, 10).Paint(Navy).Cover(new(2, 1, Navy), Top).Thin(),
        Rod(0.025f, new(0.64f, 2.66f, 0.44f), new(0.7f, 2.36f, 0.46f)).Paint(Butter), Ball(0.07f, 1.5f).At(0.7f, 2.18f, 0.46f)
            .Paint(Butter),
    ]);
}
