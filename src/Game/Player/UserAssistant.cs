namespace Velkora.Game.Player;

/// <summary>Connects the player's data with what happens in the game. It exists from the first screen until the game closes.</summary>
public sealed partial class UserAssistant : Singleton<UserAssistant>
{
    /// <summary>Whether the game is running. False while it is paused in the background.</summary>
    public static bool IsApplicationPlaying => !Runtime.Current.Application.IsPaused;

    /// <summary>
    /// Raised when the game closes, as the last chance for every status to save itself. The player's record is saved after them.
    /// </summary>
    public Event OnQuitGame { get; } = new();

    protected override void OnCreate()
    {
        base.OnCreate();
        Listen(Runtime.Application.Quitting, DestroyNow);
        Listen(SignInManager.Instance!.OnLoginSuccess, OnLoginSuccess);
        Listen(ServerDataSave.OnServerDataLoaded, OnServerLoaded);
    }

    protected override void OnStart()
    {
        Listen(AsynDateTime.Instance.OnTick, OnSyncTick);
        AsynDateTime.RunWhenTimeIsKnown(_ =>
        {
            CheckPenddingRewards();
            Project.OnBoosterButtonNeedRefresh.SafeInvoke(); // the game may have been started in a level
        });
        StartRoutine(ReportWinOfLastRun());
    }

    protected override void OnDestroy()
    {
        OnQuitGame.SafeInvoke();
        PlayerStatus.Existing?.OnDestroy();
        base.OnDestroy();
    }

    /// <summary>Updates the displays of the player's lives. The lives themselves don't need this.</summary>
    static void OnSyncTick(DateTime now)
    {
        var lives = PlayerStatus.Instance.lifeInfo;
        lives.TickInfiniteTime();
        _ = lives.OneLiveRemainRestoreTime;
    }
}
