using Velkora.Game.Events;

namespace Velkora.Game.Ui;

partial class EventItemSpawner
{
    static bool MayBeSkipped => SequenceManager.Skipable;
}
