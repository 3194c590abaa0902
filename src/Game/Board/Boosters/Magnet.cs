using static Velkora.Game.Board.ToolPart;

namespace Velkora.Game.Board;

/// <summary>A horseshoe magnet that swings down from above its box, points at the model and hums.</summary>
static class Magnet
{
    const float Length = 1.6f, ArriveTime = 0.3f;

    /// <summary>The share of the way from its box to the middle that the magnet moves, so that all of it is in view.</summary>
    const float Inwards = 0.35f;

    /// <summary>The position of the poles while the magnet pulls: below the box.</summary>
    static readonly Vector2 pullPosition = new(128, -560);

    static readonly ToolPart[] parts =
    [
        Rod(Red, 0.3f, 0.3f, new(-0.62f, 0.55f, 0), new(-0.66f, 1.1f, 0), new(-0.47f, 1.6f, 0), new(0, 1.82f, 0),
            new(0.47f, 1.6f, 0), new(0.66f, 1.1f, 0), new(0.62f, 0.55f, 0)),
        Revolved(Steel, Drum(0.34f, 0, 0.6f), x: -0.62f),
        Revolved(Steel, Drum(0.34f, 0, 0.6f), x: 0.62f),
    ];

    public static Clip Build(RectTransform place)
    {
        var tool = place.Add(Place.Middle(), "Tool");
        var tremor = tool.Add(Place.Middle(), "Tremor");
        Assemble(tremor, parts).LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitX, -0.35f);
        var waves = tremor.Add(Place.Middle(y: 10), Waves());
        waves.Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.PI);
        waves.Object.Add(Sparks());
        return new Clip("magnet_collect", Length)
            .Scale(tool, Ease.OutBack, (0, 0.2f), (ArriveTime, 1))
            .Shift(tool, Ease.OutBack, (0, Vector2.Zero), (ArriveTime, pullPosition))
            .Switch(waves.Object, (0, false), (0.15f, true))
            .Animate(Ease.Linear, share => Hum(share * Length));

        void Hum(float time)
        {
            const float ModelBelow = 700;
            float toMiddle = -place.LocalPosition.X - pullPosition.X, aim = MathF.Atan2(toMiddle * (1 - Inwards), ModelBelow);
            tool.Shift += new Vector2(toMiddle * Inwards * Math.Min(1, time / ArriveTime), 0);
            tool.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, aim + 0.05f * MathF.Sin(time * 55));
            tremor.Shift = new(0, 8 * MathF.Sin(time * 31));
        }
    }

    static ParticleEmitter Waves() => new()
    {
        Shape = ParticleShapes.Ring,
        Tints = [Color.Hex("#4FC3FF")],
        EndTint = Color.White.WithAlpha(0),
        Burst = 1,
        Rate = 8,
        Duration = 0.8f,
        Life = 0.5f,
        Speed = 620,
        Size = 130,
        EndSize = 3,
        AgingEase = Ease.Linear,
        Angle = 0,
        IsFlat = true,
        MovesAlong = true,
        Order = BoardOrder.Tools,
    };

    static ParticleEmitter Sparks() => new()
    {
        Tints = [Color.White, Palette.Gold],
        Rate = 30,
        Duration = 0.9f,
        Life = (0.25f, 0.45f),
        Speed = (200, 520),
        Size = (34, 64),
        Spin = (0, 200),
        Angle = 65,
        Radius = 90,
        IsFlat = true,
        MovesAlong = true,
        Order = BoardOrder.Tools,
    };
}
