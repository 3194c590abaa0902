using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Tug
{
    /// <summary>Short and stout, with tyres on its flanks and a barge in tow.</summary>
    [Level(103, "tug", Scale = 1.1f, Colors = 7)]
    public static Thing Variant() => new(
    [
        Grounds.Sea(1.2f).Squash(1.7f, 1, 0.8f).Move(-0.6f, 0, 0),
        .. Ship.Hull.Varied(Pictures.Minnow(Coral, 0.2f), (Tomato, Coal), (Azure, Tomato), (Sand, Toffee)).Lined(Butter, Sky),
        Props.Box(Butter, 0.72f, 0.9f, 0.7f).At(0.16f, 0.57f, 0)
            .Face(Front, 0, 0.14f, [Patch(Glass, 0, 0, 0.46f, 0.38f), .. Faces.Happy(0.11f, 0.055f)])
            .Each([Right, Back], (house, side) => house.Print(side, 0, 0.16f, Pictures.Pane(0.46f, 0.36f))),
        Upright(0.14f, Outlines.Rounded(1, 0.96f, 0.2f)).Taper(0.8f).At(0.16f, 1.49f, 0).Paint(Navy), Dome(0.11f, 0.2f).At(0.16f, 1.63f, 0)
            .Paint(Tomato),
        Props.Tub(Navy, 0.22f, 0.8f, 0.25f, 3).At(-0.62f, 0.56f, 0).PrintAround(3, 0.54f, [Bar(Butter, 0, 0, 0.54f, 0.14f)]).Thin(),
        .. Trimmings.Steam(-0.62f, 1.36f, 0),
        Hoop(0.16f, 0.07f).Turn(0, 90).At(1.14f, 0.5f, 0).Paint(Coal),
        Rod(0.025f, new(-1, 0.58f, 0), new(-1.26f, 0.36f, 0), new(-1.5f, 0.32f, 0)).Paint(Cream),
        Upright(0.3f, Outlines.Box(0.8f, 0.8f)).Taper(1.2f).At(-1.92f, 0, 0).Paint(Slate),
        Props.Box(Leaf, 0.66f, 0.54f, 0.66f).At(-1.92f, 0.31f, 0).Print(Front, 0, 0, Row(4, 0.14f, Bar(Pine, 0, 0, 0.03f, 0.4f))),
    ]);
}
