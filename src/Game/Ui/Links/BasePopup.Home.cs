using Velkora.Game.Home;

namespace Velkora.Game.Ui;

partial class BasePopup
{
    /// <summary>Slides the home screen back in, if this is its scene.</summary>
    protected static void SlideHomeIn() => HomeManager.Instance?.PlayHomeInAnimation();

    /// <summary>The same a moment later.</summary>
    protected static void SlideHomeInSoon() => HomeManager.Instance?.PlayHomeAnimation(null, reverse: true, HomeManager.LongDelay);

    /// <summary>Unless another popup still has the screen.</summary>
    protected static void SlideHomeInIfLast()
    {
        if (Manager.CurrentPopupNumber == 0) SlideHomeInSoon();
    }
}
