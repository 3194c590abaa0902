namespace Velkora.Game.Ui;

/// <summary>A coin that spins about its vertical axis while it flies, with a visible edge.</summary>
static class FlyingCoin
{
    public const string Spin = "CoinSpin";

    /// <summary>The coin's thickness as a fraction of its height.</summary>
    const float Thickness = 0.2f;

    static readonly Plate side = new(Palette.GoldLip, 200) { Edge = new(9, Palette.GoldEdge) };

    public static SceneObject Build()
    {
        // Painted larger than it starts out, so that it stays sharp when it swells.
        const float Size = 100, PaintScale = 1.7f;
        var coin = new RectTransform(Place.Middle(Size, Size));
        new SceneObject("Coin", transform: coin).Add<CanvasGroup>();
        var back = coin.AddShape(side, Place.Middle(Size * PaintScale * 0.78f, Size * PaintScale * 0.85f)).Rect;
        var face = coin.AddPicture("coin", Size * PaintScale).Rect;
        foreach (var layer in new[] { back, face }) layer.Object.Add(new Canvas { TakesTouches = false });
        coin.Object.Add(new Animator(new Clip(Spin, 0.9f) { Loops = true }.Animate(Ease.Linear, Turn)));
        return coin.Object;

        void Turn(float share)
        {
            var (sin, cos) = MathF.SinCos(share * MathF.Tau);
            (cos, sin) = (MathF.Abs(cos), cos < 0 ? -sin : sin);
            back.LocalScale = new Vector3(cos + Thickness * MathF.Abs(sin), 1, 1) / PaintScale;
            face.LocalScale = new Vector3(Math.Max(cos, 0.01f), 1, 1) / PaintScale;
            face.Shift = new(sin * Thickness * Size / 3, 0);
        }
    }
}
