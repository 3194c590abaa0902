namespace Velkora.Game.Analytics;

/// <summary>The classic events: each can be switched off, and tells about the player's whole life in the game.</summary>
public sealed partial class WQAnalytic
{
    /// <summary>A scene is shown, so many seconds after its load began.</summary>
    public static void g_sceneLoaded(SceneName sceneName, int timeLoad) =>
        Send(EventName.g_sceneLoaded, $"{EventName.g_sceneLoaded}{sceneName}", new WQParameter("elapsedTime", $"{timeLoad}"));

    /// <summary>The first scene of this run is shown.</summary>
    public static void g_startDay() => Send(EventName.g_startDay, nameof(EventName.g_startDay));

    /// <summary>A button was clicked. Neither details nor their choice change what is sent.</summary>
    public static void i_buttonClick(
        PopupID popupID, ButtonID buttonID, WQParameter[]? details = null, bool containDetailGameState = true) =>
        i_buttonClick($"{popupID}", $"{buttonID}", details, containDetailGameState);

    public static void i_buttonClick(string popupID, string buttonID, WQParameter[]? details = null, bool containDetailGameState = true) =>
        Send(EventName.i_button, nameof(EventName.i_button),
            new("sceneID", $"{SceneLoader.Instance?.curScene}"), new("sourceID", popupID), new("buttonID", buttonID));

    /// <summary>An attempt at a level has ended. No event tells of it yet.</summary>
    /// <param name="playDuration">Seconds since the level began.</param>
    /// <param name="dp_lose">The screws that are left on the model.</param>
    public static void g_gamePlayed(
        GameResult result,
        int retryCount,
        int timeUsed,
        int winGold,
        int playDuration,
        int dp_lose,
        int buyMoveCount,
        string busCompleteTime)
    {
    }

    static void Send(EventName kind, string name, params WQParameter[] own)
    {
        if (isDisableCollectData(kind)) return;
        WQParameter[] shared = [new("user_info_1", GetBasicInfoAll()), .. GetDetailGamestate(), .. GetEventInfo()];
        FirebaseManager.LogEvent(name, InsertCustomParams(own, shared));
    }
}
