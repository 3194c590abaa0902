namespace Velkora.Backend;

/// <summary>The details of a team that its leader decides on.</summary>
sealed record TeamDetails(string Name, int Icon, string Slogan, bool IsOpen, int LowestLevel)
{
    public const int MinNameLength = 3, MaxNameLength = 24, MaxSloganLength = 200;

    /// <summary>Checks the details. Texts that are too long are shortened, and a minimum level below 1 becomes 1.</summary>
    public static TeamDetails Checked(string name, int icon, string slogan, bool isOpen, int lowestLevel)
    {
        name = name.Sanitize(MaxNameLength).Trim();
        Refusal.Unless(name.Length >= MinNameLength && icon >= 0);
        return new(name, icon, slogan.Sanitize(MaxSloganLength).Trim(), isOpen, Math.Max(lowestLevel, 1));
    }
}
