namespace Velkora.Game.Config;

public sealed class AllCountryBonusPlaytime
{
    public List<CountryBonusPlaytime> c = [];

    /// <summary>For authors: rows copied from a spreadsheet, each with a level, a tab and a value.</summary>
    public string remoteStr = "";

    public List<CountryBonusPlaytime> CountryBonusPlaytime { get => c; set => c = value; }

    public int GetBonusPlaytime(int level, int defaultValue) =>
        c.FirstForCountry(emptyMatches: true)?.Levels.Find(row => row.Level >= level)?.Value ?? defaultValue;

    /// <summary>Replaces the table with the copied rows, which then apply to all countries.</summary>
    public void ParseConfigExcelData()
    {
        var forAll = new CountryBonusPlaytime();
        c = [forAll];
        foreach (string line in remoteStr.Split('\n'))
        {
            if (line.Split('\t') is [var first, var second, ..] && int.TryParse(first, out int level) && int.TryParse(second, out int time))
                forAll.Levels.Add(new() { Level = level, Value = time });
            else Runtime.Current.Log.Error("Error parse CountryBonusPlaytime");
        }
    }
}

public sealed class CountryBonusPlaytime : CountryConfigBase
{
    public List<LevelValue> l = [];

    public List<LevelValue> Levels { get => l; set => l = value; }
}

/// <summary>The value for all levels up to <see cref="Level"/>.</summary>
public sealed class LevelValue
{
    public int l = 1, v;

    public int Level { get => l; set => l = value; }
    public int Value { get => v; set => v = value; }
}
