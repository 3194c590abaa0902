namespace Velkora.Game.Player;

/// <summary>The player's settings. Every change is saved at once.</summary>
public sealed partial class SettingOptions
{
    [Stored] float musicV = 0.5f;
    [Stored] float soundV = 1;

    public static SettingOptions Instance => DataSave<SettingOptions>.Instance;

    public float MusicVolume
    {
        get => musicV;
        set
        {
            Set(ref musicV, value);
            AudioAssistant.Instance?.musicVolume = value;
        }
    }

    public float SoundVolume
    {
        get => soundV;
        set
        {
            Set(ref soundV, value);
            AudioAssistant.Instance?.soundVolume = value;
        }
    }

    [field: Stored] public bool VibrateOn { get; set => Set(ref field, value); } = true;
    [field: Stored] public bool HintsOn { get; set => Set(ref field, value); } = true;

    /// <summary>Whether to notify the player when all lives are back.</summary>
    [field: Stored]
    public bool Full_Lives_On
    {
        get;
        set
        {
            Set(ref field, value);
            GameNotificationsManager.Instance!.EnableFullLive = value;
        }
    } = true;

    [field: Stored]
    public bool MusicOn
    {
        get;
        set
        {
            Set(ref field, value);
            AudioAssistant.Instance?.MusicOn = value;
        }
    } = true;

    [field: Stored]
    public bool SoundOn
    {
        get;
        set
        {
            Set(ref field, value);
            AudioAssistant.Instance?.SoundOn = value;
        }
    } = true;

    static void Set<T>(ref T field, T value)
    {
        field = value;
        DataSave<SettingOptions>.Save();
    }
}
