namespace Velkora.Game.Player;

// What the end of a level does to the player's lives, and to the items collected in it.
partial class UserAssistant
{
    /// <summary>How much unlimited time leaving a level costs, in seconds.</summary>
    public const int QuitCost = 300;

    /// <summary>Returns the factor by which a level of this type multiplies the keys and books collected in it.</summary>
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

    /// <summary>Called when the player leaves a level in which they have made a move.</summary>
    public static void OnPlayerQuitWhenPlaying()
    {
        TakeQuitCost();
        ReportLoss();
    }

    /// <summary>Takes a life or, if lives are unlimited, some of the unlimited time.</summary>
    public static void TakeQuitCost()
    {
        var lives = PlayerStatus.Instance.lifeInfo;
        if (lives.isInfinite) lives.AddInfiniteTime(-QuitCost);
        else lives.Number--;
    }

    /// <summary>Called when the player has lost a level and doesn't continue it.</summary>
    public static void OnPlayerLoseWhenPlaying()
    {
        var lives = PlayerStatus.Instance.lifeInfo;
        if (!lives.isInfinite) lives.Number--;
        ReportLoss();
    }
}
