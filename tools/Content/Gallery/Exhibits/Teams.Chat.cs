using Velkora.Game.Teams;
using Velkora.Protocol;

namespace Velkora.Content.Gallery;

static class ChatExhibits
{
    const string Me = "Captain Nut";

    static readonly string[] people =
        ["Mirabel", "Sunny", "Mika", "Okapi", "Waddle", "Driftwood", "Old Oak", "Pippa", "Lena & Max", "Bamboo", "Rex", Me];

    /// <summary>The avatars of these people, in the same order: the number of an animal, plus a thousand times that of a frame.</summary>
    static readonly int[] faces = [2007, 6, 1002, 4, 3009, 5, 1001, 10, 3011, 1008, 2003, 2000];

    [Exhibit("chat")]
    public static void Team(Stand stand) => Open(stand).friendMessageManager.SetData(
    [
        Message("Waddle", 0, type: MsgType.JoinClan),
        LifeRequest("Sunny", 5, lives: 3),
        Message("Mirabel", 7, "That did it. Thank you!"),
        Message(Me, 9, "Turn it upside down!"),
        Message("Mirabel", 12, "Did anyone get the windmill open? The last plate drives me mad!"),
        Message("Lena & Max", 58, "Welcome! Ask if you are stuck."),
        Message("Okapi", 64, "Hello everybody, I'm new here!"),
    ]);

    [Exhibit("chat-asked")]
    public static void Asked(Stand stand)
    {
        var chat = Open(stand);
        stand.Game.Tap("chat_button_ask");
        stand.Game.Run(0.2f);
        stand.Game.PassTime(TimeSpan.FromSeconds(140));
        stand.Game.Run(1);
        chat.friendMessageManager.SetData(
        [
            LifeRequest(Me, 2, lives: 1),
            Message(Me, 3, "I can't get past the submarine."),
            LifeRequest("Sunny", 5, lives: 2),
            LifeRequest("Mirabel", 24, lives: 4, helped: true),
            Message("Lena & Max", 60, "Welcome! Ask if you are stuck."),
            Message("Okapi", 120, "Hello everybody, I'm new here!"),
        ]);
    }

    [Exhibit("chat-write")]
    public static void Write(Stand stand)
    {
        Open(stand, "chat_tab_world");
        stand.Game.Tap("chat_button_write");
        stand.Game.Runtime.Input.FeedText("Good luck with level 200");
    }

    [Exhibit("chat-helped")]
    public static void Helped(Stand stand)
    {
        Open(stand);
        stand.Game.Tap("chat_button_help");
        stand.Delay = 0.45f;
    }

    [Exhibit("chat-strange")]
    public static void Strange(Stand stand) => Open(stand, "chat_tab_country").countryMessageManager.SetData(
    [
        Message(Me, 1, "<b>{0}</b> <color=red>&amp;\u0007\n\u202Echat_button_help"),
        Message(new('W', 10_000), 2, new('W', 10_000)),
        Message("さくら", 3, "こんにちは 안녕 Привет नमस्ते สวัสดี"),
        Message("{1}<i>", 4000, string.Concat("towers".Select(letter => letter + new string('\u0302', 300)))),
    ]);

    [Exhibit("chat-no-team")]
    public static void WithoutTeam(Stand stand) => Open(stand, hasTeam: false);

    [Exhibit("chat-loading")]
    public static void Loading(Stand stand)
    {
        Open(stand);
        stand.Game.Backend.World.Switches.Hold();
        stand.Game.Tap("chat_tab_world");
    }

    [Exhibit("team-lives", 4)]
    [Exhibit("team-lives-none", 0)]
    public static void ReceivedLives(Stand stand, int count)
    {
        var game = Start(stand, hasTeam: true);
        foreach (string name in people.Take(count)) PlayerStatus.Instance.lifeInfo.AddReceivedLive(new(name, name, "", FaceOf(name)));
        game.OpenTeamPage().ActiveTab(TeamTab.Lives);
    }

    [Exhibit("friends", false)]
    [Exhibit("private-chat", true)]
    public static void Friends(Stand stand, bool opensTalk)
    {
        var page = OpenFriends(stand);
        (string Friend, MessageItemData Message)[] said =
        [
            ("Mirabel", Message(Me, 4400, "Hello! A life is on its way to you.")),
            ("Mirabel", Message("Mirabel", 4390, "You are my hero!")),
            ("Mirabel", Message(Me, 2900, "Any time. Did you win?")),
            ("Mirabel", Message("Mirabel", 2890, "On my third try. The hammer helped with the big red plate.")),
            ("Mirabel", Message(Me, 70, "I am at level 128 now. Only 214 to go until I catch you!")),
            ("Mirabel", Message("Mirabel", 4, "Have you seen the new toys?")),
            ("Sunny", Message("Sunny", 9, "Thank you for the life! I would never have made it.")),
            ("Mika", Message("Mika", 90, "Race you to level 150!")),
            ("Okapi", Message(Me, 90, "See you in the team")),
            ("Driftwood", Message(Me, 900, "Good night!")),
        ];
        foreach (var (friend, message) in said) ChatStatus.Instance.AddPrivateMessage(friend, message);
        var reply = new FetchFriendRes();
        foreach (var (index, name) in people.Take(8).Index())
            reply.d.arr.Add(new() { k = name, n = name, a = FaceOf(name), ol = index is 0 or 1 or 3 or 4 });
        FriendStatus.Instance.OnLoadFriendCallback(reply);
        page.OnFinishLoadFriendListCallback();
        stand.Game.Run(0.5f);
        if (opensTalk) stand.Game.Tap(page.friendListManager.Items[0]!.Get<TouchArea>()!);
    }

    [Exhibit("friend-requests", 2)]
    [Exhibit("friend-requests-none", 0)]
    public static void Requests(Stand stand, int count)
    {
        var page = OpenFriends(stand);
        stand.Game.Tap("friends_tab_requests");
        long now = (long)DateTimeUtils.DateUtils.CurrentTimeSeconds;
        var (received, sent) = (new FetchAddFriendReceivedRes(), new FetchAddFriendSentRes());
        for (int i = 0; i < count; i++) received.d.arr.Add(new() { fN = people[9 + i], ti = now - 300 - 11_000 * i });
        for (int i = 0; i < 3; i++) sent.d.arr.Add(new() { tN = people[8 - i], ti = now - 4000 - 170_000 * i });
        page.OnLoadRequestCallback(FriendRequestType.Received, received);
        page.OnLoadRequestCallback(FriendRequestType.Sent, sent);
    }

    static RunningGame Start(Stand stand, bool hasTeam)
    {
        var game = stand.Start(level: 43);
        game.UntilOnline();
        (PlayerStatus.Instance.PlayerName, PlayerStatus.Instance.FrameAvatar) = (Me, FaceOf(Me));
        game.GoHome();
        if (hasTeam) game.JoinTeam();
        return game;
    }

    static ChatTab Open(Stand stand, string? channel = null, bool hasTeam = true)
    {
        var game = Start(stand, hasTeam);
        game.OpenTeamPage().ActiveTab(TeamTab.Chat);
        game.Run(1);
        if (channel != null) game.Tap(channel);
        game.Run(0.5f);
        return TeamPopup.Existing!.chatTab;
    }

    static FriendChatTab OpenFriends(Stand stand)
    {
        var page = FriendChatTab.Build(stand.AddPage());
        page.OnFriendMessagesClick();
        stand.Game.Step();
        return page;
    }

    static int FaceOf(string name) => faces[Math.Max(0, Array.IndexOf(people, name))];

    static MessageItemData LifeRequest(string name, int minutesAgo, int lives, bool helped = false)
    {
        var ask = Message(name, minutesAgo, type: MsgType.Help);
        (ask.lives, ask.helped) = (lives, helped);
        return ask;
    }

    static MessageItemData Message(string name, int minutesAgo, string text = "", MsgType type = MsgType.Text) => new()
    {
        msgType = type,
        source = name == Me ? MessageSource.FromUser : MessageSource.FromOther,
        playerName = name,
        avatarId = FaceOf(name),
        time = MessageItem.GetCurrentTimeMilliseconds() - (minutesAgo * 60 + 40) * 1000L,
        message = text,
        seen = name == Me,
    };
}
