namespace Velkora.Game.Teams;

/// <summary>A row of a chat. It has a view for the player's own lines and one for those of others, and shows one of them.</summary>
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

    /// <summary>A line is measured when it is first shown.</summary>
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
