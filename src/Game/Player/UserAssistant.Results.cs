namespace Velkora.Game.Player;

/// <summary>What the end of a level does to the player's lives.</summary>
partial class UserAssistant
{
    /// <summary>Leaving a level costs this much of the time without limits, in seconds.</summary>
    public const int QuitCost = 300;

    /// <summary>The player leaves a level in which they have made a move.</summary>
    public static void OnPlayerQuitWhenPlaying()
    {
        var lives = PlayerStatus.Instance.lifeInfo;
        if (lives.isInfinite) lives.AddInfiniteTime(-QuitCost);
        else lives.Number--;
        ReportLoss();
    }

    /// <summary>The player has lost a level, and doesn't go on.</summary>
    public static void OnPlayerLoseWhenPlaying()
    {
        var lives = PlayerStatus.Instance.lifeInfo;
        if (!lives.isInfinite) lives.Number--;
        ReportLoss();
    }
}
