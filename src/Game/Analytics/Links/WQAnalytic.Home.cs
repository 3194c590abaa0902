using Velkora.Game.Home;

namespace Velkora.Game.Analytics;

partial class WQAnalytic
{
    static bool IsAtHome => HomeManager.Instance != null;
}
