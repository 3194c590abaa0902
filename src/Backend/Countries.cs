using System.Globalization;

namespace Velkora.Backend;

/// <summary>A country is two small letters.</summary>
public static class Countries
{
    public const string Fallback = "us";

    /// <summary>Ask before the invariant culture is set, which hides it.</summary>
    public static string OfThisMachine()
    {
        string region = RegionInfo.CurrentRegion.TwoLetterISORegionName.ToLowerInvariant();
        return IsValidCode(region) && region != "iv" ? region : Fallback;
    }

    internal static bool IsValidCode(string text) => text.Length == 2 && text.All(char.IsAsciiLetterLower);
}
