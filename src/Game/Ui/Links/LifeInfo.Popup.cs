using Velkora.Game.Home;
using Velkora.Game.LevelFlow;

namespace Velkora.Game.Ui;

partial class LifeInfo
{
    /// <summary>Home makes room for the popup first.</summary>
    public void ShowLifePopup() => HomeManager.MakeRoomFor(() => MoreLivePopup.Open(isNoMoreLive: Lives.Number <= 0));
}
