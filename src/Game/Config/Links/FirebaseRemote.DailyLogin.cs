using Velkora.Game.Events;

namespace Velkora.Game.Config;

partial class FirebaseRemote
{
    readonly RemoteRecord<DailyRewardConfigManager> dailyLogin = new(KeyRemote.DailyLoginConfig, nameof(UpdateDailyLoginConfig));

    /// <summary>Updates the daily login prizes. The current ones stay in use unless the server has sent a complete week.</summary>
    public static void UpdateDailyLoginConfig()
    {
        try
        {
            Instance.dailyLogin.Update();
            if (Instance.dailyLogin.Read() is not { } record) return;
            DailyLoginConfig.Instance.configManager = record.HasAllDays ? record : throw new InvalidDataException(record.Faults().First());
        }
        catch (Exception error) { Report(nameof(UpdateDailyLoginConfig), error.Message); }
    }

    partial class KeyRemote
    {
        public static readonly RemoteValue<string> DailyLoginConfig =
            new(Events.DailyLoginConfig.remoteConfig, "", KeyAssignConfig.DailyLoginConfig);
    }
}
