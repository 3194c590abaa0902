using System.Globalization;

namespace Velkora.Backend;

/// <summary>Country codes, which consist of two lowercase letters.</summary>
public static class Countries
{
    public const string Fallback = "us";

    /// <summary>Returns the country of this machine. Must be called before the invariant culture is set, which hides it.</summary>
    public static string OfThisMachine()
    {
        string region = RegionInfo.CurrentRegion.TwoLetterISORegionName.ToLowerInvariant();
        return IsValidCode(region) && region != "iv" ? region : Fallback;
    }

    internal static bool IsValidCode(string text) => text.Length == 2 && text.All(char.IsAsciiLetterLower);
}
