namespace Velkora.Game.Teams;

// The layout: the player's own messages are green and on the right, and everyone else's are on the left.
partial class MessageItem
{
    const float AvatarSize = 120, MaxBubbleWidth = 806, OwnAskWidth = 490, AnswerButton = 92;

    static readonly TextStyle words = Lettering.Plain(38) with { LineHeight = 1.25f };

    public static MessageItem Build(RectTransform row, MessageSource source)
    {
        bool isOwn = source == MessageSource.FromUser;
        var root = row.AddRow(34);
        root.Object.Get<Row>()!.Alignment = isOwn ? Spot.TopRight : Spot.TopLeft;
        var avatar = root.AddAvatar(AvatarSize);
        var bubble = root.AddShape(isOwn ? SpeechBubble.Own : SpeechBubble.Others).Rect;
        if (isOwn) bubble.SiblingIndex = 0;
        bubble.Object.Add(new Sizing { MaxWidth = MaxBubbleWidth, GrowX = 0 });
        var layout = bubble.Object.Add(new Column { Stretches = true, Spacing = 6, Padding = new(30, 18, 30, 0) });

        var head = bubble.AddRow(16);
        var name = head.AddLabel("", Lettering.Plain(34) with { Fill = isOwn ? Color.Hex("#2F7F2A") : Palette.Violet });
        head.AddSpacer();
        var time = head.AddText("", Lettering.Faint(29) with { Fill = isOwn ? Color.Hex("#5E9455") : Palette.InkSoft });
        time.Fit = TextFit.Line;

        var textBox = bubble.Add(new Column { Stretches = true, Padding = new(0, 0, 0, 20) }).Object;
        var text = ((RectTransform)textBox.Transform).AddLabel("", words);
        (text.Fit, text.Alignment) = (TextFit.Wrap, Spot.TopLeft);

        var helpBox = AddBox(bubble, isOwn ? OwnAskWidth : MaxBubbleWidth);
        var item = new MessageItem
        {
            avatarIcon = avatar,
            playerNameTxts = [name],
            messageTxt = text,
            txtchange = time.Get<LocalizedText>()!,
            progressCtrl = AddAsk(helpBox, isOwn),
            itemLayoutGroup = layout,
            textBox = textBox,
            helpBox = helpBox.Object,
        };
        if (!isOwn) item.AddAnswers(helpBox, AddBox(bubble, MaxBubbleWidth));
        var group = root.Object.Add<CanvasGroup>();
        var hiding = new Clip(HideClip, 0.25f).Scale(root, Motions.In, (0, 1), (0.25f, 0.8f)).Fade(group, Motions.In, (0, 1), (0.25f, 0));
        item.showAnimation = Motions.ShowRow(group);
        item.animator = root.Object.Add(new Animator(item.showAnimation, hiding));
        return root.Object.Add(item);
    }

    static RectTransform AddBox(RectTransform bubble, float width)
    {
        var box = bubble.AddRow(28);
        box.Object.Add(new Sizing { Width = width });
        return box;
    }

    static ProgressControl AddAsk(RectTransform box, bool isOwn)
    {
        const float Heart = 84;
        var ask = box.AddColumn(10, Spot.Left);
        ask.Object.Add(new Sizing { Width = 0, GrowX = 1 });
        if (!isOwn) ask.AddText("chat_text_ask", words);
        var lives = (RectTransform)ask.Add(new Sizing { Height = 72, GrowX = 1 }).Transform;
        var progress = lives.AddProgress(new ProgressControl { fillDuration = 0.5f }, 52, Place.Fill(Heart - 26, 10, 4, 10));
        lives.AddPicture("heart", Heart, Place.On(Spot.Left, Heart, Heart, -4));
        return progress;
    }

    void AddAnswers(RectTransform ask, RectTransform request)
    {
        helpBtn = ask.AddButton(ButtonLook.Green, "chat_button_help", size: ButtonSize.Small with { Height = 112, Radius = 40 });
        helpBtn.Get<Sizing>()!.Width = 200;
        helpBtn.Clicked.Add(OnHelpOtherClick);
        prizeSpawner = helpBtn.Rect.AddClaimSpawner(Place.On(Spot.Top, 0, 0, y: -60));

        request.AddText("chat_text_join", words);
        request.AddSpacer();
        request.AddButton(ButtonLook.Green, icon: "check", size: ButtonSize.Round(AnswerButton)).Clicked.Add(OnConfirmJoinRequest);
        request.AddButton(ButtonLook.Red, icon: "close", size: ButtonSize.Round(AnswerButton)).Clicked.Add(OnCancelJoinRequest);
        joinClanBox = request.Object;
        btnAvatar = avatarIcon.Object.Add(new SingleTouchButton());
    }
}
