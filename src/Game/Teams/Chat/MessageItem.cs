using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>A speech bubble next to its sender. It contains a text, a life request or a join request.</summary>
public sealed partial class MessageItem : WQItemBase
{
    const float BelowButtons = 30;

    public required AvatarIcon avatarIcon;
    public required Label[] playerNameTxts;
    public required Label messageTxt;

    /// <summary>How long ago the message was sent.</summary>
    public required LocalizedText txtchange;

    public required ProgressControl progressCtrl;
    public required LayoutGroup itemLayoutGroup;
    public required SceneObject textBox, helpBox;

    /// <summary>Null for the player's own messages, like the buttons and the spawner below.</summary>
    public SceneObject? joinClanBox;
    public Button? helpBtn, btnAvatar;
    public ClaimPrizeSpawner? prizeSpawner;

    public MessageItemData msgData { get; private set; } = new();

    public override void SetData(WQItemDataBase data)
    {
        base.SetData(data);
        var line = msgData = data.Cast<MessageItemData>();
        Runtime.Tweens.Kill(progressCtrl.Object); // it may still be filling up for the previous message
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

    /// <summary>Makes the button green or grey. A grey one can still be tapped, and then explains why it is grey.</summary>
    public void SetHelpButtonInteractable(bool value) => helpBtn?.Face().Look = value ? ButtonLook.Green : ButtonLook.Disabled;
}
