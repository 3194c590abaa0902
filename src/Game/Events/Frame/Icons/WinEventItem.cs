namespace Velkora.Game.Events;

/// <summary>A slot on the win screen that hangs from a chain and holds one of several icons. The strip of icons doesn't use it.</summary>
public sealed class WinEventItem : Component
{
    public RectTransform? chain;
    public InfoBase[] eventInfos = [];
    public List<Canvas> fxGroups = [];
    public InfoBase? currentInfo;

    public InfoBase? CurrnentEventInfo => currentInfo;

    public void SetData(EventStatus status) { }
}
