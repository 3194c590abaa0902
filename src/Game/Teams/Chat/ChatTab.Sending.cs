using Velkora.Protocol;

namespace Velkora.Game.Teams;

// Sends the player's messages and life requests. They only appear once the backend has accepted them.
partial class ChatTab
{
    /// <summary>Players who have more unclaimed lives than this can't ask for more.</summary>
    const int MaxUnclaimedLives = 10;

    /// <summary>
    /// Messages that were rejected or left unfinished. When the text field opens in a channel, it contains the oldest of them.
    /// </summary>
    readonly Dictionary<ChatDataType, Queue<string>> unsent =
        Enum.GetValues<ChatDataType>().ToDictionary(channel => channel, _ => new Queue<string>());

    bool isPressHelp;

    public void OnChatButtonClick()
    {
        if (inputField.IsOpen) inputField.Close();
        else inputField.Open(unsent[Selected].TryDequeue(out string? words) ? words : "");
    }

    public void OnInputDeselect(string text)
    {
        if (text != "") unsent[Selected].Enqueue(text);
        inputField.Close();
    }

    public void OnFinishInput()
    {
        var line = ChatLines.OwnText(inputField.Field.Text);
        if (line.message == "") return;
        var channel = Selected;
        RequestGate.Send(this, new ChatReq(ToServerType(channel), line.message), reply => ErrorReporting.Guard(() =>
        {
            if (reply.State == ResponeState.SUCCESS) Append(channel, line);
            else OnRefused(channel, line.message, reply.State);
        }, "ChatTab ChatTapSend"));
        inputField.Close();
    }

    public void OnHelpMeClick()
    {
        if (Selected != ChatDataType.Clan) Refuse("text_popup_text_currentlynotsupport");
        else if (isPressHelp || Runtime.Pointers.IsSecondClick) return; // the first click of a double click has already asked
        else if (Team.helpClicked && helpBtn.IsOnHelp) Refuse("text_popup_text_waitasklive");
        else
        {
            if (Team.helpClicked) helpBtn.SetActive(true);
            if (PlayerStatus.Instance.lifeInfo.ReceivedNum > MaxUnclaimedLives) Refuse("text_popup_text_cantaskmorelive");
            else AskForLives();
        }

        void Refuse(string key) => TextPopup.Show(key, Transform);
    }

    void OnRefused(ChatDataType channel, string words, ResponeState reason)
    {
        unsent[channel].Enqueue(words);
        if (reason == ResponeState.RESTRICT_ACTION) TextPopup.Show("text_popup_text_waitforsendmessage");
        else Connection.ShowErrorText(reason);
        if (channel == ChatDataType.Clan) ReadTeamIfRemoved(reason);
    }

    static void ReadTeamIfRemoved(ResponeState reason)
    {
        if (reason == ResponeState.INVALID_PARAM) Team.ReadClanInfo();
    }

    void AskForLives()
    {
        isPressHelp = true;
        RequestGate.Send(this, new AskLiveReq(), reply => ErrorReporting.Guard(() =>
        {
            isPressHelp = false;
            if (reply.State != ResponeState.SUCCESS)
            {
                Connection.ShowErrorText(reply.State);
                ReadTeamIfRemoved(reply.State);
            }
            else
            {
                Append(ChatDataType.Clan, ChatLines.OwnLifeRequest());
                Team.HelpClicked = true;
                helpBtn.SetActive(false);
            }
        }, "ChatTab ChatTabHelpMe"));
    }
}
