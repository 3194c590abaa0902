namespace Velkora.Game.Board;

/// <summary>The celebration of a win: what is left of the model jumps and spins, and confetti rains down on it.</summary>
public sealed class WinCelebration : Component
{
    const float SpinTime = 1.4f, JumpTime = 0.5f, Height = 0.35f;

    static readonly Color[] colors = [.. Enum.GetValues<MyColor>().Except([MyColor.GRAY, MyColor.BROWN]).Select(ScrewColors.Of)];

    protected override void OnStart() => Listen(ScrewGameManager.Instance!.OnGameResult, (board, isWon) =>
    {
        if (isWon) StartRoutine(Celebrate(board));
    });

    IEnumerator Celebrate(ScrewGameManager board)
    {
        UserInteractions.Instance?.lockRotation = true;
        foreach (int side in (int[])[-1, 1]) Throw(side);
        var (body, root) = (board.levelRigidBody, board.transRoot!);
        var start = body.Transform.Rotation;
        void Spin(float angle) => body.TurnTo(Quaternion.CreateFromAxisAngle(Vector3.UnitY, angle) * start);
        Runtime.Tweens.Value(0, MathF.Tau, SpinTime, Spin, this).Ease(Ease.OutCubic);
        Runtime.Tweens.Kill(root.Object);
        var home = board.TheWorld.Transform.Position;
        yield return root.MoveTo(home + Vector3.UnitY * Height, JumpTime / 2).Ease(Ease.OutQuad);
        yield return root.MoveTo(home, JumpTime / 2).Ease(Ease.InQuad);
    }

    /// <summary>Throws confetti up from a bottom corner of the view, and lets it drift down.</summary>
    void Throw(int side)
    {
        if (Runtime.Stage.Camera is not { } camera) return;
        const float Away = 6;
        float half = camera.HalfHeight(Away);
        var place = new SceneObject("Paper", Transform);
        place.Transform.Position = camera.Transform.ToWorld(new(side * half * 0.6f, -half * 1.15f, -Away));
        place.Transform.Rotation = camera.Transform.Rotation * Quaternion.CreateFromAxisAngle(Vector3.UnitZ, side * 0.35f);
        place.Transform.LocalScale = new(half);
        place.Add(new ParticleEmitter
        {
            Shape = ParticleShapes.Square,
            Tints = colors,
            Burst = 50,
            Duration = 0,
            Life = (1.6f, 2.6f),
            Speed = (2, 4.4f),
            Size = (0.03f, 0.055f),
            EndSize = 0.6f,
            Spin = (90, 500),
            Angle = 24,
            Gravity = 1.6f,
            Drag = 1.5f,
            Order = BoardOrder.FlyingScrews,
            WhenDone = ParticleEnd.Destroyed,
        });
    }
}
