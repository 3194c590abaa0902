using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>How a channel is filled: with its history, and for the team with its open asks and requests below that.</summary>
partial class ChatTab
{
    const int MaxHistory = 50;

    Routine? teamChatRoutine;

    /// <summary>What was said in the team while its asks and requests are fetched, the newest first.</summary>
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

    /// <summary>The newest first; none where they can't be read.</summary>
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

    /// <summary>None where they can't be read.</summary>
    public void GetJoinRequestData(Action<List<MessageItemData>> callback) =>
        RequestGate.Send(this, new FetchAskJoinClanReq(0, ClanStatus.MaxRequests), reply =>
        {
            List<MessageItemData> lines = [];
            if (reply.State != ResponeState.SUCCESS) Connection.ShowErrorText(reply.State);
            else ErrorReporting.Guard(() => lines = ((FetchAskJoinClanRes)reply).d.ItemDatas.ConvertAll(ChatLines.Of), "ChatTab ChatTabGetJoinReq");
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
        helpBtn.SetActive(!Team.helpClicked); // the reply to the player's ask may have been lost with the connection

        void Collect(List<MessageItemData> part)
        {
            lines.InsertRange(0, part);
            awaited--;
        }
    }

    void ShowLines(ChatDataType type, List<MessageItemData> lines)
    {
        GetMessageManager(type)!.SetData(lines);
        if (Object.IsLive) loaded.Add(type); // else it would be old at the next opening
    }

    void Append(ChatDataType type, MessageItemData line)
    {
        if (type == ChatDataType.Clan && teamChatRoutine is { IsDone: false }) arrivedWhileLoading.Insert(0, line);
        else GetMessageManager(type)?.AddMessage(line);
    }
}
