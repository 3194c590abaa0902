namespace Velkora.Game.LevelFlow;

/// <summary>The packs below the offer to continue. They scroll automatically, unless the player is holding them.</summary>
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

    /// <summary>The seconds that each page is shown for, and the seconds that the carousel takes to fade in or out.</summary>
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

    /// <summary>Resets the carousel to its first page, still invisible.</summary>
    public void Prepare(SaveWith saveWith)
    {
        StopAutoScroll();
        SetVisibility(0);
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

    /// <summary>Puts the packs that are on sale on the first pages. If there are none, the carousel is hidden.</summary>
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

    void Fade(float from, float to) => Runtime.Tweens.Value(from, to, fadeTime, SetVisibility, this).Ease(Ease.Linear).InRealTime();

    void SetVisibility(float share) => (offerCanvasGroup.Alpha, Transform.LocalScale) = (share, new(float.Lerp(FadedScale, 1, share)));
}
