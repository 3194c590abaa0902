using Velkora.Protocol;

namespace Velkora.Game.Teams;

// What the player can do about a message. A reply from the backend applies to the message that it was requested for, even if the view shows
// a different one by then.
partial class MessageItem
{
    const int HelpCoins = 10;
    const string HideClip = "helpbox_hide";

    bool helping;

    MessageItemManager List => Object.GetAbove<MessageItemManager>()!;

    public void OnHelpOtherClick()
    {
        if (helping || Runtime.Pointers.IsSecondClick) return; // the first click of a double click has already helped
        if (msgData.helped)
        {
            TextPopup.Show("text_popup_text_helpeduser");
            return;
        }
        helping = true;
        var (ask, list) = (msgData, List);
        bool isSimulated = ask.recordId == "";
        if (isSimulated) Connection.Instance!.StartRoutine(CheckNetwork(OnAnswer));
        else RequestGate.Send(null, new HelpLiveReq(ask.recordId), reply => OnAnswer(reply.State));

        void OnAnswer(ResponeState state) => ErrorReporting.Guard(() =>
        {
            helping = false;
            if (state != ResponeState.SUCCESS) OnHelpRefused(ask, list, state);
            else if (!ask.helped)
            {
                Reward(ask);
                if (!list.IsDestroyed) ShowHelp(ask, list);
            }
        }, "MessageItem MsgItemHelpOther");
    }

    public void OnConfirmJoinRequest() => AnswerRequest(approve: 1, "MessageItem MsgItemJoin");
    public void OnCancelJoinRequest() => AnswerRequest(approve: 0, "MassageItem OnCancelJoinRequest");

    /// <summary>
    /// Checks the network connection, but only once no other check is running. One that is started during another never calls back.
    /// </summary>
    static IEnumerator CheckNetwork(Action<ResponeState> onAnswer)
    {
        while (Connection.Instance!.CheckingNetwork) yield return null;
        Connection.Instance.CheckNetworkOpen(isOpen => onAnswer(isOpen ? ResponeState.SUCCESS : ResponeState.ERROR));
    }

    static void Reward(MessageItemData ask) => DataPersistent.RunInTransaction(() =>
    {
        (ask.lives, ask.helped) = (ask.lives + 1, true);
        UserAssistant.ClaimPrize(new PrizeData(PrizeID.Coin, HelpCoins), "Help Lives");
        ClanStatus.Instance.HelpCount++;
        ClanStatus.Instance.CurrentHelpCount--;
    });

    /// <summary>
    /// Tells the player why a life request was refused, and removes it if it is no longer open: others may have filled it, its sender may
    /// have left the team, or the player may have been removed from it.
    /// </summary>
    void OnHelpRefused(MessageItemData ask, MessageItemManager list, ResponeState reason)
    {
        Connection.ShowErrorText(reason);
        if (reason is not (ResponeState.REACHED_LIMIT or ResponeState.INVALID_PARAM)) return;
        if (!list.IsDestroyed) Dismiss(ask, list);
        ClanStatus.Instance.ReadClanInfo();
    }

    bool Shows(MessageItemData line) => msgData == line && Object.IsLive;

    void ShowHelp(MessageItemData ask, MessageItemManager list)
    {
        if (Shows(ask))
        {
            prizeSpawner?.SpawnClaimPrize(PrizeID.Coin, HelpCoins);
            progressCtrl.SetProgressAnim(ask.lives, AskLiveReq.MaxLives, () => animator?.Play(HideClip), null);
            SetHelpButtonInteractable(false);
        }
        else list.Refresh();
        if (ask.lives >= AskLiveReq.MaxLives && animator?.Find(HideClip) is { } hiding)
            Runtime.Tweens.After(progressCtrl.fillDuration + hiding.Length, () => Dismiss(ask, list), list);
    }

    void AnswerRequest(int approve, string fault)
    {
        if (Runtime.Pointers.IsSecondClick) return; // by now this may be a different request
        var (request, list) = (msgData, List);
        RequestGate.Send(list, new ApproveRejectJoinReq(request.recordId, approve), reply => ErrorReporting.Guard(() =>
        {
            if (!list.Datas.Contains(request) && reply.State == ResponeState.INVALID_PARAM) return; // an earlier tap has already settled it
            if (reply.State == ResponeState.INVALID_PARAM) TextPopup.Show("text_popup_text_othercanceledrequest");
            if (reply.State is ResponeState.SUCCESS or ResponeState.INVALID_PARAM) Dismiss(request, list);
            else Connection.ShowErrorText(reply.State);
        }, fault));
    }

    void Dismiss(MessageItemData line, MessageItemManager list)
    {
        if (Shows(line)) onItemRemove.Invoke(this);
        else list.Remove(line);
    }
}
