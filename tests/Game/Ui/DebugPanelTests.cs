using Velkora.Game.Board;
using Velkora.Game.Director;
using Velkora.Game.Events;

namespace Velkora.Game.Tests.Ui;

public sealed class DebugPanelTests : IDisposable
{
    readonly RunningGame game = RunningGame.Start(level: 12, arrange: _ => DebugOptions.IsOn = true);

    DebugPanel Panel => game.Runtime.Scenes.Find<DebugPanel>()!;

    [Fact]
    public void The_panel_works_above_a_blocker_while_time_stands_still()
    {
        game.Press(Key.Escape);
        game.Run(1);
        ClickPreventer.Instance!.Show();
        int coins = PlayerStatus.Instance.Coin;
        Open("Coin");
        Tap("AddCoin");
        Assert.Equal((0, coins + 10000), (game.Runtime.Clock.Scale, PlayerStatus.Instance.Coin));

        game.Press(Key.Backspace);
        Assert.Null(Panel.Shown);
        game.Press(Key.Escape);
        Assert.Equal((false, 1), (Panel.Sheet.Active, PopupManager.Instance!.CurrentPopupNumber));
    }

    [Theory]
    [InlineData("0.2", 0.2f)]
    [InlineData("0,3", 0.3f)]
    [InlineData("7", 0.5f)]
    [InlineData("-1", 0)]
    [InlineData("soon", 0.05f)]
    [InlineData("1e99", 0.05f)]
    public void A_field_takes_a_typed_number_within_its_range_and_follows_its_owner(string typed, float expected)
    {
        Open("Vibration");
        var field = Panel.Object.GetBelow<TextField>()!;
        game.Tap(field);
        game.Runtime.Input.Feed(new KeyEvent(Key.A, WithControl: true));
        game.Runtime.Input.FeedText(typed);
        game.Press(Key.Enter);
        Assert.Equal((expected, $"{expected}"), (VibrateManager.Settings.HapticCoolDown, field.Text));

        Tap("ResetVibrationToDefault");
        Assert.Equal("0.05", field.Text);
    }

    [Fact]
    public void An_entry_without_its_scene_says_so_and_does_nothing()
    {
        Open("Game");
        Tap("WinGame");
        Tap("WinGame");
        Assert.Equal((13, "WinGame needs a level that is being played."), (PlayerStatus.Instance.Level, Panel.Status.Text));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void No_entry_fails_in_either_scene(bool isAtHome)
    {
        game.UntilOnline();
        PiggyBankStatus.Instance.UnLockEvent();
        PiggyBankStatus.Instance.StartFromCalendar();
        foreach (var category in Panel.Categories)
        {
            if (isAtHome && !SceneLoader.Instance!.IsMenuScene) game.GoHome();
            if (!isAtHome && (!BoardOptions.Level.IsMet() || ScrewGameManager.Instance!.IsGameEnd)) Replay();
            Panel.Sheet.Active = true;
            Panel.Show(category);
            foreach (var entry in category.Entries)
            {
                Panel.Run(entry, entry is DebugField field ? () => Change(field) : ((DebugButton)entry).Press);
                game.Run(0.1f);
            }
            game.Until(() => !SceneLoader.Instance!.IsLoading);
        }
        Assert.DoesNotContain(game.Host.Lines, line => line.Level == LogLevel.Exception);

        void Replay()
        {
            new DirectorOptions { lvlIndex = 12 }.PlayLevel();
            game.Until(() => SceneLoader.Instance!.IsGameScene);
        }

        static void Change(DebugField field)
        {
            if (field.Type == typeof(bool)) field.Set(true);
            else if (field.Type == typeof(string)) field.TrySetText("de");
            else field.Step(1);
        }
    }

    public void Dispose() => game.Dispose();

    void Open(string category)
    {
        game.Press(Key.F1);
        Tap(category);
    }

    void Tap(string label)
    {
        game.Tap(Panel.Object.AllBelow<Label>().First(each => each.Text == label).Object.GetAbove<Button>()!);
        game.Step();
    }
}
