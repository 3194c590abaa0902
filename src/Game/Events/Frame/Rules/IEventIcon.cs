namespace Velkora.Game.Events;

/// <summary>All that an event's rules know of its icon.</summary>
public interface IEventIcon
{
    void StartEvent();
    void EndEvent();
    void ShowAlert(bool value);
}
