using static Velkora.Game.Board.ToolPart;

namespace Velkora.Game.Board;

/// <summary>
/// A broom that sweeps along the free spots towards the tray just as their screws leave, and then twice more. The origin is the
/// centre of the row.
/// </summary>
static class Broom
{
    /// <summary>The distance from the tips of the bristles to where a hand would hold the broom.</summary>
    const float Grip = 270;

    const float Length = 2.8f;

    static readonly ToolPart[] parts =
    [
        .. Bristles(count: 6, depth: 0.12f, Color.Hex("#FFDB4D")),
        .. Bristles(count: 7, depth: -0.1f, Color.Hex("#FFB41E")),
        Rod(Color.Hex("#A374F2"), 0.29f, 0.29f, new(-0.26f, 1.4f, 0), new(0.26f, 1.4f, 0)),
        Rod(Wood, 0.13f, 0.15f, new(0, 1.5f, 0), new(0, 3.7f, 0)),
        Rod(Color.Hex("#A374F2"), 0.17f, 0.2f, new(0, 3.55f, 0), new(0, 3.8f, 0)),
    ];

    public static Clip Build(RectTransform place)
    {
        var hand = place.Add(Place.Middle(y: 40 - Grip), "Hand");
        var boneToFollow = hand.Add(Place.Middle(y: Grip), "Bristles");
        Assemble(boneToFollow, parts);
        boneToFollow.Add(Place.Middle(y: -20), Dust());
        return new Clip("on", Length)
            .Scale(hand, Ease.OutBack, (0, 0.01f), (0.3f, 1))
            .Shift(hand, Ease.InOutSine, (0, new(-260, -260)), (0.36f, new(-230, -20)), (1.05f, new(200, -20)), (1.4f, new(-150, 20)),
                (1.75f, new(110, -20)), (2, new(20, 20)), (2.3f, new(230, -20)), (Length, new(300, 90)))
            .Turn(hand, Ease.InOutSine, (0, -60), (0.36f, -30), (0.62f, 8), (0.78f, -12), (1.05f, 32), (1.4f, -28), (1.75f, 26),
                (2, -20), (2.3f, 34), (Length, -30))
            .Scale(place, Ease.InBack, (2.45f, 1), (Length, 0.01f));
    }

    static IEnumerable<ToolPart> Bristles(int count, float depth, Color color) =>
        from i in Enumerable.Range(0, count)
        let side = i - (count - 1) / 2f
        select Rod(color, 0.1f, 0.15f, new(0.1f * side, 1.3f, depth), new(0.2f * side, 0.75f, depth), new(0.25f * side, 0.15f, depth));

    static ParticleEmitter Dust() => new()
    {
        Shape = ParticleShapes.SoftDot,
        Tints = [Color.White, Color.Hex("#FFF2C8"), Color.Hex("#D9CCFA")],
        Rate = 60,
        Loops = true,
        StartsByItself = false,
        Life = (0.35f, 0.5f),
        Speed = (80, 320),
        Size = (70, 140),
        Radius = 70,
        Angle = 110,
        Drag = 3,
        IsFlat = true,
        Order = BoardOrder.Tools,
    };
}
