namespace Velkora.Game.Teams;

/// <summary>The private chat between the player and a friend.</summary>
public sealed class PrivateChat : Component
{
    public required Button Back { get; init; }
    public required FriendAvatar Face { get; init; }
    public required Label Title { get; init; }
    public required MessageItemManager Lines { get; init; }

    public static PrivateChat Build(RectTransform page)
    {
        var root = page.Add(Place.Fill(), "Talk");
        var title = root.AddLabel("", Lettering.Title, Place.Top(100, 364, 46, 60));
        title.Alignment = Spot.Left;
        return root.Object.Add(new PrivateChat
        {
            Back = root.AddButton(ButtonLook.Violet, icon: "back", size: ButtonSize.Square, place: Place.At(36, 36, 116, 116)),
            Face = FriendAvatar.Build(root, 148, Place.At(190, 22, 148, 148)),
            Title = title,
            Lines = MessageItemManager.Build(root, Place.Fill(36, 190, 36, 20)),
        });
    }

    public void Show(FriendListItemData friend)
    {
        Face.Show(friend);
        Title.Text = PlainName.Of(friend.name);
        Lines.SetData([.. (ChatStatus.Instance.GetPrivateMessage(friend.userId) ?? []).AsEnumerable().Reverse()]);
        ChatStatus.Instance.CheckSeenMessage(friend.userId);
        FriendStatus.Instance.UpdatePreviewMessage(friend.userId);
    }
}
