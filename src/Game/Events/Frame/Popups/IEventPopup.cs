namespace Velkora.Game.Events;

/// <summary>An <see cref="EventPopup{T}"/> of any type.</summary>
public interface IEventPopup
{
    void ShowPopup(EventStatus status, Action? onShowComplete, Action? onHideComplete);
    void Kill();
}
