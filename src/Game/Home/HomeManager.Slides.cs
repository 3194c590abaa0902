using Velkora.Game.Events;
using Velkora.Game.LevelFlow;

namespace Velkora.Game.Home;

// How home makes room: for a popup, and for the banner.
public sealed partial class HomeManager
{
    /// <summary>The seconds between the start of a slide and what it is made for.</summary>
    public const float ShortDelay = 0.05f, LongDelay = 0.1f;

    Routine? homeAnimRoutine, bannerRoutine;
    RectTransform[] rectSafeAreas = [];

    public required Animator homeAnimator;
    public required Clip homeOutAnimation, homeInAnimation;

    /// <summary>What the tab bar stands in.</summary>
    public required RectTransform bottomContainer;

    /// <summary>Opens a popup as home slides out, and in another scene at once. If that fails, home comes back.</summary>
    public static void MakeRoomFor(Action open)
    {
        if (Instance is { } home) home.PlayHomeAnimation(OpenOrComeBack, reverse: false, ShortDelay);
        else open();

        void OpenOrComeBack()
        {
            open.SafeInvoke();
            if (PopupManager.Instance!.CurrentPopupNumber == 0) home.PlayHomeInAnimation();
        }
    }

    public void PlayHomeOutAnimation() => PlayHomeAnimation(null, reverse: false, ShortDelay);

    public void PlayHomeInAnimation() => PlayHomeAnimation(null, reverse: true, ShortDelay);

    /// <summary>Slides home out, or back in. A slide that still runs ends, and its callbacks are dropped.</summary>
    /// <param name="reverse">It comes in.</param>
    public void PlayHomeAnimation(Action? onDelayCallback, bool reverse, float delay, Action? onAnimationComplete = null)
    {
        homeAnimRoutine?.Stop();
        homeAnimRoutine = StartRoutine(reverse ? SlideIn() : SlideOut(), failed: CallBoth);

        IEnumerator SlideOut()
        {
            SequenceManager.Existing?.SkipSequence();
            homeAnimator.Play(homeOutAnimation.Name);
            yield return WaitForSecondsCache.Get(delay);
            CallOnce(ref onDelayCallback);
            yield return WaitForSecondsCache.Get(homeInAnimation.Length - delay); // in all as long as the clip of the way in
            IsShowing = false;
            CallOnce(ref onAnimationComplete);
        }

        IEnumerator SlideIn()
        {
            yield return WaitForSecondsCache.Get(delay);
            CallOnce(ref onDelayCallback);
            // Where it never left, it doesn't jump away to come again.
            if (homeAnimator.Current != homeInAnimation) homeAnimator.Play(homeInAnimation.Name);
            yield return WaitForSecondsCache.Get(homeInAnimation.Length);
            IsShowing = true;
            CallOnce(ref onAnimationComplete);
        }

        void CallBoth()
        {
            CallOnce(ref onDelayCallback);
            CallOnce(ref onAnimationComplete);
        }
    }

    public void StartScaleUIForBannerAds(bool showBanner)
    {
        bannerRoutine?.Stop();
        bannerRoutine = StartRoutine(ScaleUIForBannerAds(showBanner));
    }

    static void CallOnce(ref Action? callback)
    {
        var due = callback;
        callback = null;
        due.SafeInvoke();
    }

    void FollowBanner()
    {
        rectSafeAreas = [.. Object.AllBelow<MySafeArea>(includeInactive: true).Select(area => area.Panel)];
        var ads = AdsManager.Instance!;
        Listen(ads.OnBannerToggle, StartScaleUIForBannerAds);
        Listen(MenuEvent.OnRemoveAds, ads.HideBannerAds);
        StartScaleUIForBannerAds(ads.isShowingBanner);
    }

    IEnumerator ScaleUIForBannerAds(bool showBanner)
    {
        yield return null;
        var ads = AdsManager.Instance!;
        float ratio = showBanner ? ads.bannerToScreenRatio : 0;
        for (float elapsed = 0; elapsed < ads.scaleUITime; elapsed += Runtime.Clock.Delta)
        {
            Lift(ratio * elapsed / ads.scaleUITime);
            yield return null;
        }
        Lift(ratio);
    }

    void Lift(float share)
    {
        foreach (var rect in rectSafeAreas.Append(bottomContainer))
            if (rect.Parent is RectTransform parent) rect.OffsetMin = new(0, share * parent.Size.Y);
    }
}
