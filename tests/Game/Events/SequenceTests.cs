using Velkora.Game.Events;

namespace Velkora.Game.Tests.Events;

public sealed class SequenceTests : IDisposable
{
    readonly RunningGame game = RunningGame.Start(level: 30);
    readonly List<string> log = [];

    static SequenceManager Runner => SequenceManager.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Steps_play_by_priority_and_the_parallel_ones_of_a_group_first() => Assert.Equal(
        "p( q( )q )p a( )a b( )b c( )c d( )d",
        Play(Step("d", 100), Step("a", 80), Step("c", 90), Step("b", 80),
            new TestStep(log, "p", 80, SeqType.Parallel, 0.3f), new TestStep(log, "q", 80, SeqType.Parallel)));

    [Fact]
    public void A_change_of_scenes_completes_every_remaining_step_once()
    {
        Runner.StartSequence([Step("a", 1), Step("b", 1), Step("c", 2)]);
        game.Until(() => log.Contains("b("));
        SceneLoader.Instance!.LoadScene(SceneName.GameScene);
        Assert.False(Runner.IsPlayingSequence);
        Assert.Equal("a( )a b( )b )c d( )d", Play(Step("d", 2)));
    }

    [Theory]
    [InlineData(SeqType.Parallel, true, ")a )b")]
    [InlineData(SeqType.Parallel, false, "a( b( )b")]
    [InlineData(SeqType.WaitToFinish, false, "a( b( )b")]
    public void A_step_that_fails_blocks_neither_the_screen_nor_the_sequence(SeqType type, bool atOnce, string expected)
    {
        ClickPreventer.Instance!.Show();
        var broken = new TestStep(log, "a", 1, type) { FailsAtOnce = atOnce, FailsLate = !atOnce };
        Assert.Equal(expected, Play(broken, Step("b", 2)));
        Assert.False(ClickPreventer.Instance.image.Active);
        Assert.Single(game.Host.Lines, line => line.Error is InvalidOperationException);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_event_is_started_and_introduced_at_its_level_unless_it_was_joined_elsewhere(bool hasJoined)
    {
        var status = TestEventStatus.Register();
        if (hasJoined) status.Running(EventStatus.EventState.Joined, 3600);
        Assert.Null(EventPopupSequenceBuilder.BuildStartSequence(status));
        EventPopupSequenceBuilder.BuildUnlockSequence(status); // two steps may wait with the same popup
        Runner.StartSequence(EventPopupSequenceBuilder.BuildUnlockSequence(status)!);
        game.Run(1);
        Assert.Equal(!hasJoined, game.Shows<RoyalLeagueStartPopup>() && status.IsStarting && Runner.IsPlayingSequence);
        game.Press(Key.Escape);
        game.Until(() => !Runner.IsPlayingSequence);
        Assert.True(status.UnlockShowed);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_popup_blocks_the_screen_until_its_tutorial_begins_or_it_is_gone(bool stays)
    {
        var (status, popup, tutorials) = (TestEventStatus.Register(), RoyalLeagueStartPopup.Instance!, WQTutorialManager.Instance!);
        tutorials.tutData = new() { dataList = [new() { tutID = TutID.SurvivalBattleIntro, steps = [new() { skipable = true }] }] };
        popup.SetStatus(status);
        popup.Show();
        popup.CheckTutorial(TutID.SurvivalBattleIntro);
        Assert.Single(ClickPreventer.Instance!.Object.AllBelow<TouchArea>());
        if (!stays) popup.Kill();
        game.Run(1);
        Assert.Equal(stays, tutorials.IsShowing);
        Assert.Empty(ClickPreventer.Instance.Object.AllBelow<TouchArea>());
    }

    [Fact]
    public void After_a_win_all_mandatory_popups_appear_and_the_highest_exclusive_one()
    {
        foreach (var (name, rank, holds) in new[] { ("low", 1, true), ("high", 5, true), ("same", 5, true), ("not", 9, false) })
            EventClaimSequenceBuilder.RegisterExclusivePopup(rank, _ => holds, _ => Step(name, 1));
        EventClaimSequenceBuilder.RegisterMandatoryPopup(result => result.coin > 0, _ => Step("must", 1));
        Assert.Equal("must( )must high( )high", Play([.. new EventClaimSequenceBuilder(new(coin: 5), null).BuildPopupSequences()]));
    }

    TestStep Step(string name, int priority) => new(log, name, priority);

    string Play(params SeqAction[] steps)
    {
        Runner.StartSequence([.. steps]);
        game.Until(() => !Runner.IsPlayingSequence);
        game.Run(0.1f);
        return string.Join(' ', log);
    }
}
