using Velkora.Game.Teams;
using Velkora.Game.Tests.Player;
using Velkora.Protocol;

namespace Velkora.Game.Tests.Teams;

public sealed class ChatTests : ChatRoom
{
    string Said => string.Join('|', Lines.Where(line => line.msgType == MsgType.Text).Select(line => line.message));

    [Fact]
    public void Messages_are_sent_with_keys_or_buttons_and_show_once_on_both_sides()
    {
        bo.Do(new SubcribeChatReq(TeamChannel));
        game.Press(Key.Enter);
        game.Press(Key.Enter);
        Assert.True(chat.inputField.IsOpen);
        game.Runtime.Input.FeedText(" Hi ");
        game.Paste("Bo,\nhow are you?");
        game.Press(Key.Enter);
        game.Run(1.1f);
        bo.Do(new ChatReq(TeamChannel, "Fine"));
        Write(new('x', 500));
        Write("Too fast");
        Assert.Equal($" Hi Bo, how are you?|Fine|{new string('x', 200)}", Said);
        Assert.Equal(3, bo.LinesHeard.Count());
        Assert.Equal(["text_popup_text_waitforsendmessage"], game.Toasts());

        game.Tap("chat_button_write");
        Assert.Equal("Too fast", chat.inputField.Field.Text);
        game.Paste("Never mind");
        game.Host.Tap(List.scroller!);
        Assert.Equal((false, 3), (chat.inputField.IsOpen, game.Sent(WSCommand.CHAT_PUBLIC).Count));
    }

    [Fact]
    public void A_channel_shows_its_newest_fifty_and_scrolls_to_new_ones_unless_the_player_has_scrolled_up()
    {
        game.HoldReplies();
        game.Tap("chat_tab_world");
        var history = new SubcribeChatData { arr = [.. Enumerable.Range(1, 80).Select(i => new SubcribeChatItemData { t = $"{i}" })] };
        game.SendReply(WSCommand.SUBCRIBE_CHAT, Json.Write(history));
        Assert.Equal(string.Join('|', Enumerable.Range(1, 50).Reverse()), Said);

        var scroller = List.scroller!;
        for (int i = 0; i < 3; i++) Push(WorldChannel, "A line so long that it has to be broken, and then once more, to fit its bubble");
        Push(TeamChannel, "Not here");
        Settle();
        Assert.Equal((53, 52, scroller.Range.Y), (Lines.Count, scroller.EndIndex, scroller.Offset.Y));

        scroller.Offset -= new Vector2(0, 900);
        Settle();
        var read = (scroller.StartIndex, scroller.Shown[0].Transform.Position);
        Push(WorldChannel, "Later");
        Settle();
        Assert.Equal(read, (scroller.StartIndex, scroller.Shown[0].Transform.Position));
    }

    [Fact]
    public void A_channel_also_shows_what_was_said_while_the_player_was_reading_another_or_was_away()
    {
        See("chat_tab_world");
        See("chat_tab_team");
        bo.Do(new ChatReq(WorldChannel, "Hello"));
        See("chat_tab_world");
        Assert.Equal("Hello", Lines[^1].message);

        Reopen();
        game.Tap("chat_tab_world");
        chat.Object.Active = false; // the reply is still on its way
        Settle();
        game.PassTime(TimeSpan.FromDays(1)); // others have talked by now
        Reopen();
        See("chat_tab_world");
        Assert.NotEqual("Hello", Lines[^1].message);

        void See(string channel)
        {
            game.Tap(channel);
            Settle();
        }
    }

    [Fact]
    public void An_open_chat_catches_up_on_what_was_said_while_the_connection_was_lost()
    {
        game.Tap("chat_tab_world");
        Settle();
        game.StopBackend();
        game.Backend.Start();
        new Mate(game, "Cem").Do(new ChatReq(WorldChannel, "Hello"));
        game.Until(() => Connection.Instance!.isConnected);
        Settle();
        Assert.Equal((ChatDataType.Global, "Hello"), ((ChatDataType)chat.selectingTabIndex, Lines[^1].message));
    }

    [Theory]
    [InlineData("<b>{0}</b> chat_button_help", 1, "<b>{0}</b> chat_button_help")]
    [InlineData("a\0b\r\nc\u202Ed\u2028", 1, "abcd")]
    [InlineData("e\u0301\u0301\u0301\u0301\u0301\u0301", 1, "e\u0301\u0301\u0301")]
    [InlineData("W", 10_000, null)]
    [InlineData("👩‍👩‍👧", 10_000, null)]
    [InlineData("語", 10_000, null)]
    public void What_others_write_is_capped_and_stays_plain_inside_its_row(string words, int times, string? shown)
    {
        string text = string.Concat(Enumerable.Repeat(words, times));
        Push(TeamChannel, text, name: text);
        Settle();
        var view = View(MsgType.Text);
        Assert.Equal(shown ?? text[..(MessageEntry.MaxTextLength * words.Length)], view.messageTxt.Text);
        Assert.InRange(Letters.Count(view.playerNameTxts[0].Text), 1, PlainName.MaxLength);
        var row = (RectTransform)view.Transform.Parent!;
        foreach (var label in view.Object.AllBelow<Label>())
        {
            Assert.True(label.IsLegible, label.Text);
            foreach (var corner in new[] { label.Rect.Min, label.Rect.Max })
            {
                var inRow = row.ToLocal(label.Rect.ToWorld(new(corner, 0))).AsVector2();
                Assert.Equal(Vector2.Clamp(inRow, row.Min, row.Max), inRow);
            }
        }
    }

    [Theory]
    [InlineData(90, "messageitem_text_minuteago", "1")]
    [InlineData(4 * 3600 - 60, "messageitem_text_hourago", "3")]
    [InlineData(53 * 3600, "messageitem_text_timeago", "2")]
    [InlineData(-5, "messageitem_text_secondsago", "-5")]
    public void A_message_shows_its_age(int seconds, string key, string number)
    {
        List.AddMessage(new() { time = MessageItem.GetCurrentTimeMilliseconds() - seconds * 1000L });
        var age = View(MsgType.Text).txtchange;
        Assert.Equal((key, number), (age.key, age.replaceValueFirst));
    }

    [Fact]
    public void The_leader_answers_requests_in_the_chat_and_is_told_about_withdrawn_ones()
    {
        Applicant("Cem");
        var dora = Applicant("Dora");
        Reopen();
        dora.Do(new CancelJoinClanReq(Lines.Single(line => line.playerId == dora.Id).recordId));
        foreach (var view in List.msgItems.Where(view => view.msgData.msgType == MsgType.JoinClan).ToArray())
            if (view.msgData.playerId == dora.Id) view.OnConfirmJoinRequest();
            else view.OnCancelJoinRequest();
        Team.ReadClanInfo();
        Settle();
        Assert.Equal(["text_popup_text_othercanceledrequest"], game.Toasts());
        Assert.DoesNotContain(Lines, line => line.msgType == MsgType.JoinClan);
        Assert.Equal(2, Team.MemberNum);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void Loading_ends_when_the_connection_is_lost_and_nothing_is_sent_later(int replies, bool hasHistory)
    {
        game.HoldReplies();
        Reopen();
        if (replies > 0) game.SendReply(WSCommand.SUBCRIBE_CHAT, """{"ty":2,"arr":[{"t":"Old"}]}""");
        if (replies > 0) Push(TeamChannel, "Meanwhile");
        game.StopBackend();
        Settle();
        Assert.Equal((false, hasHistory), (List.loadingIcon!.Active, chat.clanChatLoaded));
        Write("Anybody?");
        game.Tap("chat_button_ask");
        Assert.Equal(hasHistory ? "Old|Meanwhile" : "", Said);

        game.Backend.World.Switches.Release();
        game.Backend.Start();
        game.Run(7);
        Assert.Empty(game.Sent(WSCommand.CHAT_PUBLIC).Concat(game.Sent(WSCommand.ASK_LIVE)));
        game.Tap("chat_button_ask");
        Settle();
        Assert.True(Team.helpClicked);
        game.Tap("chat_button_write");
        Assert.Equal("Anybody?", chat.inputField.Field.Text);
    }

    [Fact]
    public void Messages_that_a_silent_server_never_accepted_return_to_the_field_one_after_another()
    {
        game.HoldReplies();
        Write("Anybody?");
        Write("Hello?");
        game.Run(2 * RequestGate.TimeoutSeconds + 1);
        game.Backend.World.Switches.Release();
        foreach (string unsent in new[] { "Anybody?", "Hello?" })
        {
            game.Press(Key.Enter);
            Assert.Equal(unsent, chat.inputField.Field.Text);
            game.Press(Key.Enter);
            game.Run(1.1f);
        }
        Assert.Equal("Anybody?|Hello?", Said);
    }

    [Fact]
    public void An_unfinished_message_waits_in_its_channel_until_it_is_sent()
    {
        foreach (var leave in (Action[])[() => game.Press(Key.Escape), () => game.Tap("chat_tab_world"), Reopen])
        {
            game.Tap("chat_button_write");
            game.Paste("ha");
            leave();
            game.Tap("chat_button_write");
            Assert.Equal(chat.selectingTabIndex == (int)ChatDataType.Clan, chat.inputField.Field.Text != "");
            game.Tap("chat_tab_team");
            Settle();
        }
        Write("!");
        Settle();
        game.Tap("chat_button_write");
        Assert.Equal(("hahaha!", ""), (Said, chat.inputField.Field.Text));
    }

    [Fact]
    public void A_message_shows_in_the_channel_it_was_written_for_even_if_its_reply_is_late()
    {
        game.Tap("chat_tab_world");
        game.Tap("chat_tab_team");
        Settle();
        game.HoldReplies();
        Write("Team!");
        game.Tap("chat_tab_world");
        game.SendReply(WSCommand.CHAT_PUBLIC);
        Assert.DoesNotContain("Team!", Said);
        game.Tap("chat_tab_team");
        Settle();
        Assert.Equal("Team!", Said);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_removed_member_is_told_when_they_write_to_the_team_or_ask_it_for_lives(bool writes)
    {
        Team.ChangeLeader(bo.Id, null);
        Settle();
        bo.Do(new KickMemberReq(PlayerStatus.Instance.Id));
        if (writes) Write("Hello?");
        else game.Tap("chat_button_ask");
        Settle();
        Assert.Equal((false, ""), (Team.clanJoined, Said));
        Assert.Equal(["text_popup_internet_invalid"], game.Toasts());
    }

    [Fact]
    public void Without_a_team_only_the_other_channels_are_open()
    {
        Team.KickMember(bo.Id, null);
        Team.DeleteClan(null);
        Settle();
        Reopen();
        Assert.Equal((true, false, false), (chat.clanJoinNotiObj.Active, chat.chatBtn.Object.Active, chat.helpBtn.Object.Active));
        game.Tap("chat_tab_country");
        Settle();
        Write("Hello");
        Assert.Equal((false, false, "Hello"), (chat.clanJoinNotiObj.Active, chat.helpBtn.Object.Active, Lines[^1].message));
    }

    void Write(string words)
    {
        game.Tap("chat_button_write");
        game.Paste(words);
        game.Tap(chat.inputField.Send);
        game.Run(0.1f);
    }

    void Push(int channel, string text, string name = "Bo") =>
        game.SendReply(WSCommand.NEW_CHAT_PUBLIC, Json.Write(new NewPublicMessageDataRes { ty = channel, t = text, k = bo.Id, n = name }));
}
