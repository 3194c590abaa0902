using Velkora.Protocol;

namespace Velkora.Game.Teams;

// Loads a channel's history. For the team, its open life requests and join requests are added below.
partial class ChatTab
{
    const int MaxHistory = 50;

    Routine? teamChatRoutine;

    /// <summary>Messages that arrive in the team chat while its life and join requests are being fetched, newest first.</summary>
    List<MessageItemData> arrivedWhileLoading = [];

    public void LoadChatData(ChatDataType type)
    {
        var list = GetMessageManager(type)!;
        loaded.Remove(type);
        list.ShowLoading(true);
        RequestGate.Send(this, new SubcribeChatReq(ToServerType(type)), reply => ErrorReporting.Guard(() =>
        {
            if (reply.State == ResponeState.SUCCESS) Fill(type, ((SubcribeChatRes)reply).d);
            else
            {
                list.ShowLoading(false);
                Connection.ShowErrorText(reply.State);
            }
        }, "ChatTab ChatTabLoadData"));
    }

    /// <summary>Fetches the team's life requests, newest first. The list is empty if that fails.</summary>
    public void GetAskLiveData(Action<List<MessageItemData>> callback) => Team.FetchAskLive(
        asks =>
        {
            List<MessageItemData> lines = [.. asks.Where(ask => Team.helpClicked || !ChatLines.IsOwn(ask.UserId)).Select(ChatLines.Of)];
            if (Team.GetBotAskLives(asks) is { } simulated) lines.Add(simulated);
            callback([.. lines.OrderByDescending(line => line.time)]);
        },
        onFailed: () =>
        {
            if (Object.IsLive && Team.clanJoined) TextPopup.Show("text_popup_text_erroroccured", Transform);
            callback([]);
        });

    /// <summary>Fetches the requests to join the team. The list is empty if that fails.</summary>
    public void GetJoinRequestData(Action<List<MessageItemData>> callback) =>
        RequestGate.Send(this, new FetchAskJoinClanReq(0, ClanStatus.MaxRequests), reply =>
        {
            List<MessageItemData> lines = [];
            if (reply.State != ResponeState.SUCCESS) Connection.ShowErrorText(reply.State);
            else ErrorReporting.Guard(() => lines = ((FetchAskJoinClanRes)reply).d.ItemDatas.ConvertAll(ChatLines.Of),
                "ChatTab ChatTabGetJoinReq");
            callback(lines);
        });

    void Fill(ChatDataType type, SubcribeChatData history)
    {
        List<MessageItemData> lines = [.. history.ItemDatas.Take(MaxHistory).Select(ChatLines.Of)];
        if (type != ChatDataType.Clan) ShowLines(type, lines);
        else
        {
            teamChatRoutine?.Stop();
            teamChatRoutine = StartRoutine(LoadTeamChat(lines), failed: () => friendMessageManager.ShowLoading(false));
        }
    }

    IEnumerator LoadTeamChat(List<MessageItemData> lines)
    {
        arrivedWhileLoading = [];
        int awaited = Team.isLeader ? 2 : 1;
        GetAskLiveData(Collect);
        if (Team.isLeader) GetJoinRequestData(Collect);
        while (awaited > 0) yield return null;
        ShowLines(ChatDataType.Clan, [.. arrivedWhileLoading, .. lines]);
        helpBtn.SetActive(!Team.helpClicked); // the reply to the player's life request may have been lost

        void Collect(List<MessageItemData> part)
        {
            lines.InsertRange(0, part);
            awaited--;
        }
    }

    void ShowLines(ChatDataType type, List<MessageItemData> lines)
    {
        GetMessageManager(type)!.SetData(lines);
        if (Object.IsLive) loaded.Add(type); // otherwise it would be out of date when it is next opened
    }

    void Append(ChatDataType type, MessageItemData line)
    {
        if (type == ChatDataType.Clan && teamChatRoutine is { IsDone: false }) arrivedWhileLoading.Insert(0, line);
        else GetMessageManager(type)?.AddMessage(line);
    }
}
