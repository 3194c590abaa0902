using Velkora.Game.Events;
using Velkora.Game.LevelFlow;

namespace Velkora.Game.Home;

// How the home screen makes room for popups and for the banner.
public sealed partial class HomeManager
{
    /// <summary>The time between the start of a slide and the action that it makes room for, in seconds.</summary>
    public const float ShortDelay = 0.05f, LongDelay = 0.1f;

    Routine? homeAnimRoutine, bannerRoutine;
    RectTransform[] rectSafeAreas = [];

    public required Animator homeAnimator;
    public required Clip homeOutAnimation, homeInAnimation;

    /// <summary>The container of the tab bar.</summary>
    public required RectTransform bottomContainer;

    /// <summary>Opens a popup as the home screen slides out, or at once in other scenes. If none opens, the home screen returns.</summary>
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

    /// <summary>Slides the home screen out, or back in. If it is still sliding, that slide stops and its callbacks are dropped.</summary>
    /// <param name="reverse">Whether to slide in rather than out.</param>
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
            yield return WaitForSecondsCache.Get(homeInAnimation.Length - delay); // in total as long as the slide-in clip
            IsShowing = false;
            CallOnce(ref onAnimationComplete);
        }

        IEnumerator SlideIn()
        {
            yield return WaitForSecondsCache.Get(delay);
            CallOnce(ref onDelayCallback);
            // If the home screen never left, it shouldn't jump out just to slide in again.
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
