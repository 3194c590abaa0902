namespace Velkora.Game.Events;

/// <summary>Shows what the books from a won level have earned, then closes by itself. Only for use while the event is running.</summary>
public sealed class BookOfTreasureClaimPopup : InstantiateSingletonPopup<BookOfTreasureClaimPopup>
{
    const float CloseDelay = 0.3f;

    public required BookOfTreasureInfo bookInfo;

    public static BookOfTreasureClaimPopup Build()
    {
        var frame = new SpotlightFrame();
        var icon = frame.Body.Add(Place.Middle(760, 620, y: 110), "Book");
        var prize = icon.AddPrize(320, Place.On(Spot.Top, 320, 320 * Prizes.HeightToWidth, y: 20));
        icon.AddSparkles();
        var bar = BoTProgressCtrl.Build(icon, 84, Place.Bottom(84, 70, 40, 0), hasPrize: false);
        var info = icon.Object.Add(new BookOfTreasureInfo
        {
            prizeValue = prize,
            progressCtrl = bar,
            bookSpawnPos = frame.Body.Add(Place.Middle(y: -520), "Books"),
            bookSpawnTarget = icon.Add(Place.On(Spot.BottomLeft, 0, 0, 26, 82), "Target"),
        });
        return frame.Finish(new BookOfTreasureClaimPopup { bookInfo = info });
    }

    public void Show(int bookNum)
    {
        Show(overlay: true);
        bookInfo.SetStatus(BookOfTreasureStatus.Instance);
        bookInfo.PlayResultAnimation(bookNum, () => Runtime.Tweens.After(CloseDelay, Hide, this).InRealTime());
    }

    /// <summary>A frame with no panel, only beams of light on a darker background.</summary>
    sealed class SpotlightFrame : Frame
    {
        public SpotlightFrame() : base(isPage: true)
        {
            Root.Add(Place.Fill(), new DimOverlay { Tint = Palette.Night.WithAlpha(0.7f) }).Object.Add<WindowCover>();
            Root.AddRays(760, 0.26f);
            Body = AddLayer();
        }

        public override RectTransform Body { get; }
    }
}
