using Velkora.Game.Home;
using Velkora.Game.LevelFlow;

namespace Velkora.Game.Ui;

partial class LifeInfo
{
    /// <summary>Slides the home screen out of the way, then opens the popup for more lives.</summary>
    public void ShowLifePopup() => HomeManager.MakeRoomFor(() => MoreLivePopup.Open(isNoMoreLive: Lives.Number <= 0));
}
