using Velkora.Game.Home;

namespace Velkora.Game.Ui;

partial class BasePopup
{
    /// <summary>Slides the home screen back in, if it is the current scene.</summary>
    protected static void SlideHomeIn() => HomeManager.Instance?.PlayHomeInAnimation();

    /// <summary>Slides the home screen back in after a short delay.</summary>
    protected static void SlideHomeInSoon() => HomeManager.Instance?.PlayHomeAnimation(null, reverse: true, HomeManager.LongDelay);

    /// <summary>Slides the home screen back in after a short delay, unless another popup is still open.</summary>
    protected static void SlideHomeInIfLast()
    {
        if (Manager.CurrentPopupNumber == 0) SlideHomeInSoon();
    }
}
