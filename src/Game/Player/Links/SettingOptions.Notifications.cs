using Velkora.Game.Events;

namespace Velkora.Game.Player;

partial class SettingOptions
{
    static void RemindOfFullLives(bool isWanted) => GameNotificationsManager.EnableFullLive(isWanted);
}
