using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>A speech bubble beside its speaker: with words, an ask for lives, or a request to join.</summary>
public sealed partial class MessageItem : WQItemBase
{
    const float BelowButtons = 30;

    public required AvatarIcon avatarIcon;
    public required Label[] playerNameTxts;
    public required Label messageTxt;

    /// <summary>How long ago it was said.</summary>
    public required LocalizedText txtchange;

    public required ProgressControl progressCtrl;
    public required LayoutGroup itemLayoutGroup;
    public required SceneObject textBox, helpBox;

    /// <summary>The player's own lines have none of these.</summary>
    public SceneObject? joinClanBox;
    public Button? helpBtn, btnAvatar;
    public ClaimPrizeSpawner? prizeSpawner;

    public MessageItemData msgData { get; private set; } = new();

    public override void SetData(WQItemDataBase data)
    {
        base.SetData(data);
        var line = msgData = data.Cast<MessageItemData>();
        Runtime.Tweens.Kill(progressCtrl.Object); // it may still fill for the line that it showed before
        animator?.Rebind();
        textBox.Active = line.msgType == MsgType.Text;
        helpBox.Active = line.msgType == MsgType.Help;
        joinClanBox?.Active = line.msgType == MsgType.JoinClan;
        avatarIcon.SetAvatar(line.avatarId);
        foreach (var name in playerNameTxts) name.Text = PlainName.Of(line.playerName);
        ErrorReporting.Guard(ShowElapsed, "MessageItem SetData");
        messageTxt.Text = PlainText.Of(line.message);
        itemLayoutGroup.Padding = itemLayoutGroup.Padding with { Bottom = line.msgType == MsgType.Text ? 0 : BelowButtons };
        progressCtrl.SetProgress(line.lives, AskLiveReq.MaxLives);
        SetHelpButtonInteractable(!line.helped);
        btnAvatar?.Clicked.AddOnce(OnViewProfile);
        RefreshLayout();
    }

    public void RefreshElapsedTime() => ErrorReporting.Guard(ShowElapsed, "MessageItem RefreshElapsedTime");
    public void RefreshLayout() => LayoutUtils.RefreshLayout(Rect);
    public void OnViewProfile() => PlayerInfoPopup.Create().Show(msgData.playerId);

    /// <summary>A grey one can still be tapped, and says why it is grey.</summary>
    public void SetHelpButtonInteractable(bool value) => helpBtn?.Face().Look = value ? ButtonLook.Green : ButtonLook.Disabled;
}
