namespace Velkora.Game.Player;

/// <summary>Where the player's data meets the course of the game. It lives from the first screen to the end.</summary>
public sealed partial class UserAssistant : Singleton<UserAssistant>
{
    /// <summary>False while the game is put away.</summary>
    public static bool IsApplicationPlaying => !Runtime.Current.Application.IsPaused;

    /// <summary>The last chance of every status to save itself. The player's record saves itself after them.</summary>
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
            Project.OnBoosterButtonNeedRefresh.SafeInvoke(); // the run may have begun in a level
        });
        StartRoutine(ReportWinOfLastRun());
    }

    protected override void OnDestroy()
    {
        OnQuitGame.SafeInvoke();
        PlayerStatus.Existing?.OnDestroy();
        base.OnDestroy();
    }

    /// <summary>The lives go on by themselves. Their displays hear of it here.</summary>
    static void OnSyncTick(DateTime now)
    {
        var lives = PlayerStatus.Instance.lifeInfo;
        lives.TickInfiniteTime();
        _ = lives.OneLiveRemainRestoreTime;
    }
}
