namespace Velkora.Game.Config;

public sealed partial class FirebaseRemote
{
    const int SAME_GROUP_MAX = 15, GROUP_DIVIDER_FACTOR = 10;
    const string firstGroupIDs = "ABCDEFGHIJKLMNOPQRST";

    /// <summary>All groups, from A0 to T9.</summary>
    public static IReadOnlyList<string> AllGroupIDs { get; } =
        [.. firstGroupIDs.SelectMany(letter => Enumerable.Range(0, GROUP_DIVIDER_FACTOR).Select(digit => $"{letter}{digit}"))];

    /// <summary>
    /// Returns the player's 15 groups, such as "A3B0C7…", which determine their A/B tests and levels. There is one for each letter from
    /// A to O, drawn at random once. The groups from P0 to T9 have no players.
    /// </summary>
    public static string MyGroupIDs()
    {
        var player = PlayerStatus.Instance;
        if (player.MyGroupIDs == "")
        {
            var groups = firstGroupIDs.Take(SAME_GROUP_MAX).Select(letter => SplitGroupBy(letter, GROUP_DIVIDER_FACTOR));
            player.MyGroupIDs = string.Concat(groups);
            FirebaseManager.SetUserProperties("ab_test_segment", player.MyGroupIDs);
        }
        return player.MyGroupIDs;
    }

    /// <summary>
    /// Returns the letter with a random digit. The first digit is slightly more likely than the others, and the last slightly
    /// less.
    /// </summary>
    public static string SplitGroupBy(char letter, int dividerFactor)
    {
        int drawn = Runtime.Current.Random.Range(0, 999), share = 1000 / dividerFactor;
        for (int digit = 0; digit < dividerFactor; digit++)
            if (drawn <= share * (digit + 1)) return $"{letter}{digit}";
        return "";
    }
}
