using Velkora.Game.Events;
using Velkora.Game.LevelFlow;

namespace Velkora.Game.App;

partial class SceneLoader
{
    static void OfferRetry(Action<bool> onRetryDone) => InternetRetryPopup.ShowPopup(onRetryDone);

    static void SkipSequence() => SequenceManager.Instance.SkipSequence();
}
