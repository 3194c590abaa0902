namespace Velkora.Game.Teams;

// The layout: channels at the top, the chat below them, and a bar with the player's options.
partial class ChatTab
{
    const float ChannelHeight = 84, BarHeight = 196;

    static readonly (string Key, string Icon)[] channels =
        [("chat_tab_team", "people"), ("chat_tab_country", "flag"), ("chat_tab_world", "globe")];

    /// <param name="content">The parent, which is as wide as the screen and reaches down to its lower edge.</param>
    public static ChatTab Build(RectTransform content)
    {
        var talk = Place.Fill(36, ChannelHeight + 34, 36, BarHeight);
        var lists = Array.ConvertAll(Enum.GetValues<ChatDataType>(), type => MessageItemManager.Build(content, talk, type));
        var notice = AddNoTeamNotice(content);
        var tabs = AddChannels(content);
        tabs.tabContents = [.. lists.Select(list => list.Object)];
        tabs.ActiveDefaultTab();

        var bar = content.AddShape(Plates.TabBar, Place.Bottom(BarHeight)).Rect;
        bar.Object.Add(new WindowCover { IsWidthOnly = true });
        bar.Object.Add<Canvas>(); // above the rows, which have canvases of their own
        var view = bar.Add(Place.View, "View");
        var inView = Place.Top(140, 40, 24, 40);
        var buttons = view.AddRow(30, place: inView);
        var help = HelpButton.Build(buttons);
        var write = buttons.AddButton(ButtonLook.Blue, "chat_button_write", "chat");
        write.Shortcut = Key.Enter;
        Share(help.button, 1.5f);
        Share(write, 1);
        return content.Object.Add(new ChatTab
        {
            friendMessageManager = lists[(int)ChatDataType.Clan],
            countryMessageManager = lists[(int)ChatDataType.Country],
            globalMessageManager = lists[(int)ChatDataType.Global],
            msgTabs = tabs,
            friendTabName = tabs.Object.Add(new TabNameChange { tabNames = [tabs.tabs[0].Object.GetBelow<Label>(includeInactive: true)!] }),
            inputField = ChatInput.Build(view, inView, replaced: buttons.Object),
            chatBtn = write,
            helpBtn = help,
            clanJoinNotiObj = notice,
            bottomBar = bar.Object,
        });
    }

    static void Share(Button button, float share)
    {
        var sizing = button.Get<Sizing>()!;
        (sizing.Width, sizing.GrowX) = (0, share);
    }

    static TabGroupGameObject AddChannels(RectTransform content)
    {
        var size = ButtonSize.Small with { Height = ChannelHeight, Text = ButtonSize.Small.Text with { Size = 38 } };
        var row = content.AddRow(20, spreads: true, Place.Top(ChannelHeight, 40, 12, 40));
        var group = row.Object.Add<TabGroupGameObject>();
        foreach (var (key, icon) in channels)
        {
            var button = row.AddButton(ButtonLook.Plain, key, icon, size);
            var tab = button.Object.Add(new TabButtonGameObject { tabGroup = group });
            tab.OnTabSelected.Add(() => button.Face().Look = ButtonLook.Violet);
            tab.OnTabDeselected.Add(() => button.Face().Look = ButtonLook.Plain);
            group.Subscribe(tab);
        }
        return group;
    }

    static SceneObject AddNoTeamNotice(RectTransform content)
    {
        var card = content.AddShape(Plates.Card with { Radius = 56 }, Place.Middle(860, 620, y: -60)).Rect;
        card.AddShape(ShowcaseLook.Calm, Place.Top(360, 32, 32, 32)).Rect.AddPicture("people", 280);
        card.AddBodyText("chat_text_noteam", Place.Bottom(190, 60, 20, 60));
        return card.Object;
    }
}
