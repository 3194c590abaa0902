namespace Velkora.Game.App;

// Keeps track of records that were damaged or lost and that are part of the cloud save. Their names are kept until the server's save
// has restored them. Without this, the incomplete records would overwrite it.
partial class RecordKeeper
{
    /// <summary>Whether the player still has to be told about damaged records.</summary>
    public bool HasUnreportedLosses { get; set; } = Runtime.Current.Storage.IsReplacement;

    public bool HasLosses => runtime.Preferences.Has(DataFile.LossesKey);

    bool CountsMissingAsLost => Losses.Contains(DataFile.AllMissingRecords);

    string[] Losses => runtime.Preferences.GetText(DataFile.LossesKey).Split(',', StringSplitOptions.RemoveEmptyEntries);

    public bool IsLost(object record) => Losses.Contains(record.GetType().Name);

    public void ForgetLosses() => runtime.Preferences.Delete(DataFile.LossesKey);

    /// <summary>Called before a damaged record is set aside, because the disk may refuse that.</summary>
    void RecordDamage<T>(string name)
    {
        AddLoss<T>(name);
        HasUnreportedLosses = true;
    }

    void AddLoss<T>(string name)
    {
        if (typeof(T).IsAssignableTo(typeof(I_ServerData)))
            runtime.Preferences.Set(DataFile.LossesKey, string.Join(',', Losses.Append(name).Distinct()));
    }
}
