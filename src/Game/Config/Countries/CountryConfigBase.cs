namespace Velkora.Game.Config;

/// <summary>An entry of a table that is for the players of some countries.</summary>
public abstract class CountryConfigBase : IChecked
{
    public List<string> c = [];

    public List<string> countryCodes { get => c; set => c = value; }

    /// <summary>The countries that an author can pick from.</summary>
    public List<CodeInfo> GetCountryName() => CountryHardModeConfig.Instance.countryNameCode;

    public IEnumerable<string> Faults() => CountryTables.FaultsOf(c, nameof(c));
}

public static class CountryTables
{
    /// <summary>The only entry that counts for the player. While their country isn't known, there is none.</summary>
    /// <param name="emptyMatches">An entry that names no country is for all of them.</param>
    public static T? FirstForCountry<T>(this List<T> entries, bool emptyMatches) where T : CountryConfigBase
    {
        string country = PlayerStatus.Instance.Country;
        return country == "" ? null : entries.Find(entry => entry.c.Count == 0 ? emptyMatches : entry.c.Contains(country));
    }

    public static IEnumerable<string> FaultsOf(List<string> codes, string field) =>
        codes.Where(code => code.Length != 2 || !code.All(char.IsAsciiLetterLower))
            .Select(code => $"{field}: \"{code}\" is no country, which is two small letters");
}
