using static Velkora.Game.Board.ToolPart;

namespace Velkora.Game.Board;

/// <summary>A drill that swoops in, spins up, bites into the row and pulls out of the new hole. Its tip is at the origin.</summary>
static class Drill
{
    public const float BiteTime = 0.85f;

    const float SpinTime = 0.5f, ThroughTime = 1.22f, Length = 1.75f;

    static readonly Color mint = Color.Hex("#35D8B6"), dark = Color.Hex("#5D4AA3"), iron = Color.Hex("#76839F");

    // It is built standing on its tip, with the grip to the left.
    static readonly ToolPart[] body =
    [
        Revolved(mint, [new(0.34f, 1.42f), new(0.52f, 1.58f), new(0.6f, 1.9f), new(0.6f, 2.95f), new(0.52f, 3.2f), new(0.3f, 3.32f)]),
        Revolved(Color.White, Drum(0.63f, 1.9f, 2.1f)),
        Revolved(dark, Drum(0.42f, 3.2f, 3.42f)),
        Rod(mint, 0.38f, 0.33f, new(-0.3f, 2.6f, 0), new(-1.55f, 2.85f, 0)),
        Rod(dark, 0.36f, 0.36f, new(-1.85f, 2.4f, 0), new(-1.85f, 3.15f, 0)),
        Rod(Red, 0.16f, 0.14f, new(-0.68f, 2.22f, 0), new(-0.95f, 2.28f, 0)),
    ];

    static readonly ToolPart[] bit =
    [
        Revolved(iron, [new(0.01f, 0), new(0.11f, 0.16f), new(0.11f, 1)]),
        Rod(Steel, 0.04f, 0.055f, [.. Enumerable.Range(0, 13).Select(i => Around(0.11f, i * MathF.PI / 2, 0.17f + 0.06f * i))]),
        Revolved(dark, [new(0.12f, 0.92f), new(0.2f, 0.96f), new(0.31f, 1.2f), new(0.31f, 1.46f)]),
        .. Enumerable.Range(0, 3).Select(i => i * MathF.Tau / 3)
            .Select(angle => Rod(Palette.GoldLow, 0.05f, 0.06f, Around(0.21f, angle, 1.04f), Around(0.3f, angle, 1.32f))),
    ];

    public static Clip Build(RectTransform place)
    {
        var aim = place.Add(Place.Middle(), "Aim");
        aim.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, 1.2f) * Quaternion.CreateFromAxisAngle(Vector3.UnitX, 0.6f);
        var tool = aim.Add(Place.Middle(), "Tool");
        var tremor = tool.Add(Place.Middle(), "Tremor");
        Assemble(tremor, body);
        var spindle = Assemble(tremor, bit);
        var chips = place.Add(Place.Middle(), Chips());
        return new Clip("ani_drill_collect", Length)
            .Scale(tool, Ease.OutBack, (0, 0.01f), (0.35f, 1))
            .Shift(tool, Ease.InOutCubic, (0, new(-420, 300)), (0.45f, new(0, 70)), (0.72f, new(0, 110)), (BiteTime, new(0, 0)),
                (ThroughTime, new(0, -22)), (1.42f, new(0, 130)), (Length, new(-200, 420)))
            .Turn(tool, Ease.OutCubic, (0, 50), (0.5f, 0), (ThroughTime, 0), (Length, -25))
            .Scale(aim, Ease.InBack, (1.45f, 1), (Length, 0.01f))
            .Switch(chips.Object, (0, false), (BiteTime, true))
            .Animate(Ease.Linear, share => Run(share * Length));

        void Run(float time)
        {
            float running = Math.Clamp(time, SpinTime, 1.4f) - SpinTime;
            float force = time is > BiteTime and < ThroughTime ? 7 : time is > SpinTime and < BiteTime ? 2 : 0;
            spindle.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, 45 * running * running);
            tremor.Shift = force * new Vector2(MathF.Sin(time * 130), MathF.Sin(time * 97));
        }
    }

    static Vector3 Around(float radius, float angle, float height) => new(radius * MathF.Cos(angle), height, radius * MathF.Sin(angle));

    static ParticleEmitter Chips() => new()
    {
        Shape = ParticleShapes.Square,
        Tints = [Color.White, Palette.FrostLip, Palette.VioletHi, Palette.Gold],
        Burst = 8,
        Rate = 110,
        Duration = ThroughTime - BiteTime,
        Life = (0.35f, 0.5f),
        Speed = (350, 800),
        Size = (12, 26),
        Spin = (200, 700),
        Angle = 110,
        Gravity = 2400,
        IsFlat = true,
        MovesAlong = true,
        Order = BoardOrder.Tools,
    };
}
