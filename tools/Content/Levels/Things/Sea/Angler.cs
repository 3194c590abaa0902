using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Angler
{
    /// <summary>All mouth, with a lantern before it.</summary>
    [Level(202, "anglerfish", Scale = 1.15f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Navy, 0.9f), Trimmings.Blade(Mint, 0.5f, 0.2f, 0.8f), Trimmings.Blade(Rose, 0.4f, 0.2f).At(-0.6f, 0, 0.3f).Turn(0, 20),
        Turned(new(0.4f, 0), new(0.74f, 0.2f), new(0.9f, 0.48f)).Squash(1.1f, 1, 1).At(0, 0.48f, 0.08f).Paint(Coral)
            .Cover(new(1, 6, Lilac)).Lined(Mint, Butter),
        Tube(0.7f, 0.34f).At(0, 0.96f, -0.04f).Paint(Ink),
        .. Enumerable.Range(-3, 7).Select(i => Tube(0.1f, 0.3f, 0.01f).Around(22 * i, 0.82f, 0.96f).Move(0, 0, 0.08f).Paint(White)),
        Smooth(new(0.8f, 0), new(0.78f, 0.34f), new(0.58f, 0.7f), new(0.3f, 0.88f), new(0, 0.92f)).Squash(1.1f, 1, 1).At(0, 1.3f, -0.04f)
            .Paint(Plum).Cover(new(1, 4, Plum)).Tip(Plum, 0.36f).Lined(Sky, Rose)
            .Face(Side, 0, 0.32f, [.. Mirrored(Dot(White, 0.24f, 0, 0.18f)), .. Faces.Eyes(0.23f, 0.11f)])
            .Flaps(Teal, 0.26f, Outlines.Egg(0.44f, 0.3f), 95, 265).Hides(Side, 0, 0.34f, Pictures.Minnow(Honey, 0.24f), 180),
        Rod(0.045f, new(0, 2.2f, -0.04f), new(0.2f, 2.66f, 0.1f), new(0.9f, 2.74f, 0.3f), new(1.36f, 2.36f, 0.4f)).Paint(Plum),
        Smooth(new(0.14f, 0), new(0.3f, 0.22f), new(0.26f, 0.44f), new(0.1f, 0.56f)).At(1.38f, 1.8f, 0.4f).Paint(Honey)
            .Cover(new(1, 3, Butter)).Thin(),
        Bent(0.17f, 0.12f, new(-0.5f, 1.13f, -0.3f), new(-1.2f, 1.13f, -0.3f)).Paint(Plum),
        .. Fish.Tail.Varied([], (Butter, Teal)).Sized(1.3f).Move(-0.36f, -0.17f, -0.3f),
    ]);
}
