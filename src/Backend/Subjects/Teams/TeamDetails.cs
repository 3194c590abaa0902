namespace Velkora.Backend;

/// <summary>What a leader decides of a team.</summary>
sealed record TeamDetails(string Name, int Icon, string Slogan, bool IsOpen, int LowestLevel)
{
    public const int ShortestName = 3, LongestName = 24, LongestSlogan = 200;

    /// <summary>Texts are cut to size, and a level below the first counts as the first.</summary>
    public static TeamDetails Checked(string name, int icon, string slogan, bool isOpen, int lowestLevel)
    {
        name = name.Plain(LongestName).Trim();
        Refusal.Unless(name.Length >= ShortestName && icon >= 0);
        return new(name, icon, slogan.Plain(LongestSlogan).Trim(), isOpen, Math.Max(lowestLevel, 1));
    }
}
