namespace Velkora.Game.Events;

/// <summary>A place on the win screen that hangs on a chain and holds one of several icons. The strip does without it.</summary>
public sealed class WinEventItem : Component
{
    public RectTransform? chain;
    public InfoBase[] eventInfos = [];
    public List<Canvas> fxGroups = [];
    public InfoBase? currentInfo;

    public InfoBase? CurrnentEventInfo => currentInfo;

    public void SetData(EventStatus status) { }
}
