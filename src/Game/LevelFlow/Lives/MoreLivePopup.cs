namespace Velkora.Game.LevelFlow;

/// <summary>Offers more lives. There are none to be had yet.</summary>
public static class MoreLivePopup
{
    public static void Open(bool isNoMoreLive) => Home.HomeManager.Instance?.PlayHomeInAnimation();
}
