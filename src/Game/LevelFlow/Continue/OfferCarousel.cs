namespace Velkora.Game.LevelFlow;

/// <summary>The packs below the offer to play on. They take turns, unless a finger holds them.</summary>
public sealed class OfferCarousel : Component
{
    const float FirstWait = 0.5f, FadedScale = 0.9f;
    const float CardHeight = 370;

    Routine? autoScrollRoutine;

    public required Pager scrollSnap;
    public required RectTransform[] pages;
    public required CanvasGroup offerCanvasGroup;
    public required ContinuePack continuePack;
    public required DailyOfferPack dailyOffer;

    /// <summary>Seconds on one page, and for coming and going.</summary>
    public float autoScrollDelay = 2, fadeTime = 0.06f;

    public bool autoScrollOnShow = true;

    public static OfferCarousel Build(RectTransform parent)
    {
        var pager = parent.AddPager(CardHeight + 18);
        var root = pager.Transform.Parent!.Object;
        RectTransform[] pages = [pager.AddPage(), pager.AddPage()];
        var continuePack = ContinuePack.Build(pages[0], Place.Top(CardHeight));
        var daily = pages[1].Add(Place.Top(CardHeight), "Card");
        var prizes = daily.AddClaimSpawner(Place.Fill(120, 60, 120, 60));
        return root.Add(new OfferCarousel
        {
            scrollSnap = pager,
            pages = pages,
            offerCanvasGroup = root.Add<CanvasGroup>(),
            continuePack = continuePack,
            dailyOffer = DailyOfferPack.Build(daily, PurchaseLocation.ContinuePopup, prizes),
        });
    }

    /// <summary>Begins unseen, on the first page.</summary>
    public void Prepare(SaveWith saveWith)
    {
        StopAutoScroll();
        ShowShare(0);
        continuePack.ChangeState($"{saveWith}");
        LayOut();
        if (autoScrollOnShow && scrollSnap.Count > 1) autoScrollRoutine = StartRoutine(AutoScrollPackages());
    }

    public void DoFadeIn() => Fade(0, 1);

    public void DoFadeOut()
    {
        StopAutoScroll();
        Fade(1, 0);
    }

    public void StopAutoScroll() => autoScrollRoutine?.Stop();

    /// <summary>The packs that are on sale come on the first pages. Without any, nothing stands there.</summary>
    void LayOut()
    {
        List<Transform> cards = [];
        continuePack.Object.Active = ContinuePack.IsOffered;
        if (ContinuePack.IsOffered) cards.Add(continuePack.Transform);
        if (dailyOffer.IsOffered) cards.Add(dailyOffer.Transform.Parent!);
        foreach (var (page, card) in cards.Index()) card.SetParent(pages[page], keepWorld: false);
        Object.Active = cards.Count > 0;
        scrollSnap.Count = cards.Count;
        scrollSnap.TurnTo(0, atOnce: true);
    }

    IEnumerator AutoScrollPackages()
    {
        yield return Wait.Seconds(FirstWait);
        for (float elapsed = 0; scrollSnap.Count > 1; elapsed += Runtime.Clock.Delta)
        {
            if (scrollSnap.IsHeld) elapsed = 0;
            if (elapsed >= autoScrollDelay)
            {
                scrollSnap.TurnTo((scrollSnap.Page + 1) % scrollSnap.Count);
                elapsed = 0;
            }
            yield return null;
        }
    }

    void Fade(float from, float to) => Runtime.Tweens.Value(from, to, fadeTime, ShowShare, this).Ease(Ease.Linear).InRealTime();

    void ShowShare(float share) => (offerCanvasGroup.Alpha, Transform.LocalScale) = (share, new(float.Lerp(FadedScale, 1, share)));
}
