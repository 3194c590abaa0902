namespace Velkora.Game.Events;

/// <summary>
/// The picture that the columns stand in, with smoke from the volcano and sparks from the lava. It is centred if there is more
/// height than it needs, and shrinks if a banner leaves too little. The background follows.
/// </summary>
sealed class LavaLand : Component, IResized
{
    const float Height = Screen.ReferenceHeight;

    public required RectTransform Picture { get; init; }
    public required Shape Background { get; init; }

    public static RectTransform Build(BareFrame frame)
    {
        var picture = frame.Root.Add(Place.Middle(Screen.UnitsWide, Height), "Land");
        string[] tones = ["#8A4BAA", "#7A44A8", "#B4609E"];
        foreach (var (i, tone) in tones.Index()) AddSmoke(picture, Color.Hex(tone), (float)i / tones.Length, drift: 90 * (i - 1));
        picture.Add(LavaParts.Point(540, 345), LavaParts.Embers(radius: 30, speed: 130));
        picture.Add(LavaParts.Point(540, 1300), LavaParts.Embers(radius: 520, speed: 90));
        frame.Root.Object.Add(new LavaLand { Picture = picture, Background = frame.Background });
        return picture;
    }

    public void OnResized()
    {
        float availableHeight = ((RectTransform)Transform).Size.Y;
        if (availableHeight <= 0) return;
        float scale = Math.Min(1, availableHeight / Height);
        Picture.LocalScale = new(scale);
        Background.Look = new LavaBackground((availableHeight - scale * Height) / 2, scale);
        Background.Get<WindowCover>()!.Fit();
    }

    protected override void OnEnable() => OnResized();

    /// <param name="phase">How far the puff is ahead of the first one, as a fraction of the animation.</param>
    static void AddSmoke(RectTransform picture, Color tone, float phase, float drift)
    {
        var puff = picture.Add(LavaParts.Point(540, 315)).AddDrawing(new SmokeLook(tone)).Rect;
        var group = puff.Object.Add<CanvasGroup>();
        puff.Object.Add(new LoopingAnimation(7, share => Rise((share + phase) % 1)));

        void Rise(float share)
        {
            (puff.Shift, puff.LocalScale) = (new(drift * share, 190 * share), new(0.3f + share));
            group.Alpha = MathF.Sin(MathF.PI * share);
        }
    }
}
