using Velkora.Game.Home;

namespace Velkora.Game.Ui;

partial class BasePopup
{
    /// <summary>Slides the home screen back in, if this is its scene.</summary>
    protected static void BringBackHome() => HomeManager.Instance?.PlayHomeInAnimation();
}
