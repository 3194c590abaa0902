namespace Velkora.Game.Player;

/// <summary>What the end of a level does to the player's lives and to what was collected.</summary>
partial class UserAssistant
{
    /// <summary>Leaving a level costs this much of the time without limits, in seconds.</summary>
    public const int QuitCost = 300;

    /// <summary>How many times the keys and books of such a level count.</summary>
    public static int GetMultiply(LevelMark type) => type switch
    {
        LevelMark.Hard => 3,
        LevelMark.SuperHard => 5,
        _ => 1,
    };

    public static void ApplyMultiplier(Result result, int mulValue)
    {
        result.keyCollected *= mulValue;
        result.bookCollected *= mulValue;
    }

    /// <summary>The player leaves a level in which they have made a move.</summary>
    public static void OnPlayerQuitWhenPlaying()
    {
        TakeQuitCost();
        ReportLoss();
    }

    /// <summary>A life, or some of the time without limits.</summary>
    public static void TakeQuitCost()
    {
        var lives = PlayerStatus.Instance.lifeInfo;
        if (lives.isInfinite) lives.AddInfiniteTime(-QuitCost);
        else lives.Number--;
    }

    /// <summary>The player has lost a level, and doesn't go on.</summary>
    public static void OnPlayerLoseWhenPlaying()
    {
        var lives = PlayerStatus.Instance.lifeInfo;
        if (!lives.isInfinite) lives.Number--;
        ReportLoss();
    }
}
