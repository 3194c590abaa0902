namespace Velkora.Game.Events;

/// <summary>The parts of an event's icon that its rules need to know about.</summary>
public interface IEventIcon
{
    void StartEvent();
    void EndEvent();
    void ShowAlert(bool value);
}
