namespace Velkora.Game.Teams;

/// <summary>A row in a chat. It has one view for the player's own messages and one for everyone else's, and shows one of them.</summary>
public sealed class UserOtherMessageItem : WQItemBase
{
    public required MessageItem userItem, otherItem;

    public MessageItem Shown => otherItem.Object.Active ? otherItem : userItem;

    public static UserOtherMessageItem Build()
    {
        var root = Lists.NewRow(MessageItemManager.GuessedHeight);
        root.Object.Get<Sizing>()!.Height = null;
        root.Object.Add(new Column { Stretches = true, Alignment = Spot.Top });
        return root.FinishRow(new UserOtherMessageItem
        {
            userItem = MessageItem.Build(root, MessageSource.FromUser),
            otherItem = MessageItem.Build(root, MessageSource.FromOther),
        });
    }

    /// <summary>Shows a message, and measures it if this is the first time.</summary>
    public override void SetData(WQItemDataBase data)
    {
        base.SetData(data);
        bool isOwn = data.Cast<MessageItemData>().source == MessageSource.FromUser;
        (userItem.Object.Active, otherItem.Object.Active) = (isOwn, !isOwn);
        Shown.SetData(data);
        Shown.onItemRemove.AddOnce(OnRemoveMessage);
        if (data.cellSize == 0 && Object.IsLive) data.cellSize = MathF.Round(NaturalHeight);
    }

    public void OnRemoveMessage(WQItemBase view) => onItemRemove.Invoke(this);
}
