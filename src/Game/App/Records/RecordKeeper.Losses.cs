namespace Velkora.Game.App;

/// <summary>
/// Knows which records with a part in the cloud save were damaged or have gone. Their names are kept until the server's save has made
/// up for them: else what they lack would be pushed over it.
/// </summary>
partial class RecordKeeper
{
    /// <summary>The player has yet to hear of it.</summary>
    public bool HasUnreportedLosses { get; set; } = Runtime.Current.Storage.IsReplacement;

    public bool HasLosses => runtime.Preferences.Has(DataFile.LossesKey);

    bool IsAnythingMissing => Losses.Contains(DataFile.AllMissingRecords);

    string[] Losses => runtime.Preferences.GetText(DataFile.LossesKey).Split(',', StringSplitOptions.RemoveEmptyEntries);

    public bool IsLost(object record) => Losses.Contains(record.GetType().Name);

    public void ForgetLosses() => runtime.Preferences.Delete(DataFile.LossesKey);

    void NoteLoss<T>(string name)
    {
        if (typeof(T).IsAssignableTo(typeof(I_ServerData)))
            runtime.Preferences.Set(DataFile.LossesKey, string.Join(',', Losses.Append(name).Distinct()));
    }
}
