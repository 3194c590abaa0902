using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>The channels, in the order of their tabs. The backend numbers them the other way round.</summary>
public enum ChatDataType { Clan, Country, Global }

/// <summary>The chat with the player's team, their country or the whole world.</summary>
public sealed partial class ChatTab : Component
{
    /// <summary>The channels whose history has been loaded.</summary>
    readonly HashSet<ChatDataType> loaded = [];

    /// <summary>The message lists of the channels. <see cref="friendMessageManager"/> is the one for the team.</summary>
    public required MessageItemManager globalMessageManager, countryMessageManager, friendMessageManager;
    public required TabGroupGameObject msgTabs;
    public required TabNameChange friendTabName;
    public required ChatInput inputField;
    public required Button chatBtn;
    public required HelpButton helpBtn;
    public required SceneObject clanJoinNotiObj, bottomBar;

    public int selectingTabIndex { get; private set; }
    public bool globalChatLoaded => loaded.Contains(ChatDataType.Global);
    public bool countryChatLoaded => loaded.Contains(ChatDataType.Country);
    public bool clanChatLoaded => loaded.Contains(ChatDataType.Clan);

    static ClanStatus Team => ClanStatus.Instance;
    ChatDataType Selected => (ChatDataType)selectingTabIndex;

    public static int FromServerType(int ty) => ty switch { 0 => 2, 1 => 1, _ => 0 };

    public MessageItemManager? GetMessageManager(ChatDataType type) => type switch
    {
        ChatDataType.Clan => friendMessageManager,
        ChatDataType.Country => countryMessageManager,
        ChatDataType.Global => globalMessageManager,
        _ => null,
    };

    /// <summary>Opens the chat, always on the team's channel.</summary>
    public void Show()
    {
        msgTabs.ActiveDefaultTab((int)ChatDataType.Clan);
        helpBtn.SetActive(!Team.helpClicked);
    }

    public void EnableClanChat(bool value)
    {
        ShowControls(hasTeam: value);
        if (value) LoadChatData(Selected);
    }

    public void OnTabSelect(int index)
    {
        selectingTabIndex = index;
        ShowControls(Team.clanJoined);
        bool isClosed = Selected == ChatDataType.Clan && !Team.clanJoined;
        if (Enum.IsDefined(Selected) && !isClosed && !loaded.Contains(Selected)) LoadChatData(Selected);
    }

    /// <summary>
    /// Adds new messages from other players. A message for another channel is dropped, because that channel is read again when
    /// it is opened. The player's own messages are added when the backend replies to them.
    /// </summary>
    public void OnCallbackResponse(string cmd, ResponseBase res)
    {
        if (cmd != WSCommand.NEW_CHAT_PUBLIC || res is not NewPublicMessageRes { d: var message }) return;
        if (ChatLines.IsOwn(message.UserId)) return;
        var channel = (ChatDataType)FromServerType(message.Type);
        if (channel == Selected) Append(channel, ChatLines.Of(message));
        else loaded.Remove(channel);
    }

    public void OnClanChange(ClanChangeType type)
    {
        if (type == ClanChangeType.ClanDelete) friendMessageManager.HideAllItems();
        LoadChatData(ChatDataType.Clan);
    }

    public void OnLiveReceived() => LoadChatData(ChatDataType.Clan);

    /// <summary>Updates the times in all channels. Otherwise they would stand still while the player reads.</summary>
    public void OnPingSuccessCallback()
    {
        foreach (var channel in Enum.GetValues<ChatDataType>()) GetMessageManager(channel)!.RefreshElapsedTime();
    }

    protected override void OnCreate()
    {
        Listen(msgTabs.onTabSelect, OnTabSelect);
        Listen(inputField.Abandoned, OnInputDeselect);
        Listen(inputField.Submitted, OnFinishInput);
        Listen(chatBtn.Clicked, OnChatButtonClick);
        Listen(helpBtn.button.Clicked, OnHelpMeClick);
        Listen(Team.OnClanChange, OnClanChange);
        Listen(Connection.Instance!.OnCallbackResponseEvent, OnCallbackResponse);
        Listen(Connection.Instance.OnPingSuccess, OnPingSuccessCallback);
        Listen(MenuEvent.OnReceivedLive, OnLiveReceived);
        this.RefreshAtLogin(ReloadSelectedChannel);
        clanJoinNotiObj.Active = false;
    }

    /// <summary>
    /// The backend doesn't announce new life or join requests, or messages sent while the device was asleep. So everything is
    /// read again each time the chat opens.
    /// </summary>
    protected override void OnDisable() => loaded.Clear();

    void ReloadSelectedChannel()
    {
        loaded.Clear();
        OnTabSelect(selectingTabIndex);
    }

    static int ToServerType(ChatDataType type) => ChatDataType.Global - type;

    void ShowControls(bool hasTeam)
    {
        bool isTeamTab = Selected == ChatDataType.Clan;
        helpBtn.Object.Active = isTeamTab && hasTeam;
        bottomBar.Active = chatBtn.Object.Active = !isTeamTab || hasTeam;
        clanJoinNotiObj.Active = isTeamTab && !hasTeam;
        friendMessageManager.Object.Active = isTeamTab && hasTeam;
    }
}
