using Velkora.Game.Teams;
using Velkora.Game.Tests.Player;
using Velkora.Protocol;

namespace Velkora.Game.Tests.Teams;

/// <summary>Two whole games against one backend, each on its own device.</summary>
public sealed class TwoGamesTests : IDisposable
{
    readonly RunningGame ann, bo;

    public TwoGamesTests()
    {
        ann = Start("Ann", arrange: null);
        bo = Start("Bo", ann.Backend.Serve);
    }

    static LifeObj Lives => PlayerStatus.Instance.lifeInfo;
    static MessageItemManager Chat => TeamPopup.Existing!.chatTab.friendMessageManager;

    public void Dispose()
    {
        bo.Dispose();
        ann.Dispose();
    }

    [Fact]
    public void One_player_founds_a_team_the_other_joins_and_they_chat_and_share_a_life_that_is_claimed_once()
    {
        SwitchTo(ann).CreateTeam(isPublic: false, waitsForOthers: false);
        int team = ClanStatus.Instance.Id;
        SwitchTo(bo).JoinTeam(team);
        SwitchTo(ann).Tap("team_button_requests");
        ann.Run(1);
        ann.Tap(JoinRequestsPopup.Existing!.Object.GetBelow<PlayerJoinRequestItem>()!.btnApprove);
        ann.Press(Key.Escape);
        SwitchTo(bo).Until(() => ClanStatus.Instance.MemberNum == 2, seconds: 0.1f);

        foreach (var game in new[] { ann, bo }) OpenChat(game);
        foreach (var (speaker, listener, heard) in new[] { (ann, bo, "Ann: Hello"), (bo, ann, "Bo: Hello") })
        {
            SwitchTo(speaker).Press(Key.Enter);
            speaker.Runtime.Input.FeedText("Hello");
            speaker.Press(Key.Enter);
            SwitchTo(listener).Step();
            Assert.Equal(heard, Chat.Datas.Cast<MessageItemData>().Select(line => $"{line.playerName}: {line.message}").Last());
        }

        SwitchTo(bo).Tap("chat_button_ask");
        bo.Run(0.2f);
        bo.Press(Key.Escape);
        SwitchTo(ann).Press(Key.Escape);
        ann.Run(1);
        OpenChat(ann);
        int coins = PlayerStatus.Instance.Coin;
        ann.Tap(Chat.msgItems.Single(view => view.msgData.recordId != "").helpBtn!);
        ann.Until(() => PlayerStatus.Instance.Coin == coins + 10);

        SwitchTo(bo).Tap("team_tab_lives");
        bo.Run(1);
        Assert.Single(bo.Sent(WSCommand.CLAIM_LIVE));
        Assert.Equal("Ann", Assert.Single(Lives.LivesList).name);

        bo.Restart();
        bo.UntilOnline();
        bo.OpenTeamPage();
        bo.Tap("team_tab_lives");
        bo.Run(1);
        Assert.Empty(bo.Sent(WSCommand.CLAIM_LIVE));
        Assert.Equal(1 + ClanStatus.Instance.HelpedBots.Count, Lives.ReceivedNum);
    }

    static RunningGame Start(string name, Action<HeadlessHost>? arrange)
    {
        var game = RunningGame.Start(50, arrange: arrange);
        game.UntilOnline();
        PlayerStatus.Instance.PlayerName = name;
        PlayerStatus.Instance.PushServer();
        game.OpenTeamPage();
        return game;
    }

    /// <summary>Switches to one of the games, which share this thread. From now on, every <c>Instance</c> belongs to this game.</summary>
    static RunningGame SwitchTo(RunningGame game)
    {
        Runtime.Current = game.Runtime;
        return game;
    }

    static void OpenChat(RunningGame game)
    {
        SwitchTo(game).Tap("team_tab_chat");
        game.Run(1);
    }
}
