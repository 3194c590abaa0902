namespace Velkora.Game.Config;

/// <summary>A table entry that applies to players in certain countries.</summary>
public abstract class CountryConfigBase : IChecked
{
    public List<string> c = [];

    public List<string> countryCodes { get => c; set => c = value; }

    /// <summary>Returns the countries that an author can choose from.</summary>
    public List<CodeInfo> GetCountryName() => CountryHardModeConfig.Instance.countryNameCode;

    public IEnumerable<string> Faults() => CountryTables.FaultsOf(c, nameof(c));
}

public static class CountryTables
{
    /// <summary>
    /// Returns the first entry for the player's country, which is the only one that applies. Returns null while the country is
    /// unknown.
    /// </summary>
    /// <param name="emptyMatches">Whether an entry that doesn't name any country applies to all of them.</param>
    public static T? FirstForCountry<T>(this List<T> entries, bool emptyMatches) where T : CountryConfigBase
    {
        string country = PlayerStatus.Instance.Country;
        return country == "" ? null : entries.Find(entry => entry.c.Count == 0 ? emptyMatches : entry.c.Contains(country));
    }

    public static IEnumerable<string> FaultsOf(List<string> codes, string field) =>
        codes.Where(code => code.Length != 2 || !code.All(char.IsAsciiLetterLower))
            .Select(code => $"{field}: \"{code}\" isn't a country code, which has two lower-case letters");
}
