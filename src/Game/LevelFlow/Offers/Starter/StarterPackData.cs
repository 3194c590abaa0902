namespace Velkora.Game.LevelFlow;

/// <summary>When the starter pack last popped up by itself.</summary>
public sealed class StarterPackData : SecuredDataSave<StarterPackData>, I_DataSave
{
    public string lastShowTime = "";

    public DateTime LastShowTime
    {
        get => lastShowTime == "" ? DateTimeUtils.DateUtils.Jan1St2023 : StoredTime.Read(lastShowTime) ?? DateTime.MinValue;
        set
        {
            lastShowTime = StoredTime.Write(value);
            Save();
        }
    }
}
