using Velkora.Game.Home;
using Velkora.Game.LevelFlow;

namespace Velkora.Game.Ui;

partial class LifeInfo
{
    /// <summary>Home makes room for the popup first.</summary>
    public void ShowLifePopup()
    {
        if (HomeManager.Instance is { } home) home.PlayHomeAnimation(Open, reverse: false, HomeManager.ShortDelay);
        else Open();

        void Open() => MoreLivePopup.Open(isNoMoreLive: Lives.Number <= 0);
    }
}
