using static Velkora.Game.Board.ToolPart;

namespace Velkora.Game.Board;

/// <summary>A mallet that takes aim, winds up, strikes the origin and bounces off.</summary>
static class Hammer
{
    const float StrikeTime = 1, Length = 1.5f;

    /// <summary>The distance from the end of the handle to the centre of the head, and from there to its face.</summary>
    const float Reach = 2.9f, Face = 0.95f;

    static readonly ToolPart[] parts =
    [
        Rod(Wood, 0.16f, 0.18f, new(0, 0, 0), new(-Reach - 0.55f, 0, 0)),
        Rod(Red, 0.24f, 0.21f, new(0.1f, 0, 0), new(-0.9f, 0, 0)),
        Revolved(Color.Hex("#FFA033"), [new(0.5f, -0.66f), new(0.58f, -0.3f), new(0.58f, 0.3f), new(0.5f, 0.66f)], x: -Reach),
        Revolved(Steel, Drum(0.62f, -Face, -0.62f), x: -Reach),
        Revolved(Steel, Drum(0.62f, 0.62f, Face), x: -Reach),
    ];

    public static Clip Build(RectTransform place)
    {
        var slant = place.Add(Place.Middle(), "Slant");
        slant.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -0.6f) * Quaternion.CreateFromAxisAngle(Vector3.UnitX, 0.5f);
        var hand = slant.Add(Place.Middle(x: 100 * Reach, y: -100 * Face), "Hand");
        Assemble(hand, parts);
        var blow = place.Add(Place.Middle(), Stars());
        blow.Object.Add(Shock());
        return new Clip("ani_Hammer_Collect", Length)
            .Scale(hand, Ease.OutBack, (0, 0.01f), (0.28f, 1))
            .Animate(Ease.Linear, share => Swing(share * Length))
            .Scale(slant, Ease.InBack, (1.25f, 1), (Length, 0.01f))
            .Switch(blow.Object, (0, false), (StrikeTime, true));

        void Swing(float time) => hand.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -Raised(time));
    }

    /// <summary>Returns the hammer's angle in radians: it nearly touches the piece, rises slowly, strikes fast and bounces back.</summary>
    static float Raised(float time) => time switch
    {
        < 0.35f => float.Lerp(0.8f, 0.1f, Ease.OutCubic.At(time / 0.35f)),
        < 0.86f => float.Lerp(0.1f, 1.25f, Ease.InOutCubic.At((time - 0.35f) / 0.51f)),
        < StrikeTime => float.Lerp(1.25f, 0, Ease.InCubic.At((time - 0.86f) / 0.14f)),
        < 1.05f => 0,
        _ => 0.55f * Ease.OutCubic.At((time - 1.05f) / 0.45f),
    };

    static ParticleEmitter Stars() => new()
    {
        Tints = [Color.White, Palette.Gold, Palette.GoldLow],
        Burst = 14,
        Duration = 0,
        Life = (0.3f, 0.48f),
        Speed = (700, 1500),
        Size = (50, 100),
        Spin = (0, 300),
        Drag = 5,
        IsFlat = true,
        MovesAlong = true,
        Order = BoardOrder.Tools,
    };

    static ParticleEmitter Shock() => new()
    {
        Shape = ParticleShapes.Ring,
        EndTint = Color.White.WithAlpha(0),
        Burst = 1,
        Duration = 0,
        Life = 0.35f,
        Speed = 0,
        Size = 120,
        EndSize = 6,
        AgingEase = Ease.OutQuad,
        MovesAlong = true,
        Order = BoardOrder.Tools,
    };
}
