using Velkora.Game.Events;
using Velkora.Services.Notifications;

namespace Velkora.Game.Tests.App;

public sealed class NotificationTests
{
    static GameNotificationsManager Manager => GameNotificationsManager.Instance!;
    static LifeObj Lives => PlayerStatus.Instance.lifeInfo;
    static IEnumerable<Notification> Pending => Manager.PendingNotifications.Select(pending => pending.Notification);
    static Notification? AboutLives => Pending.SingleOrDefault(one => one.Id == GameNotificationsManager.FullLiveID);

    [Theory]
    [InlineData(0)]
    [InlineData(5)] // each loss of focus schedules everything again and counts from 0
    public void The_player_is_notified_once_that_the_lives_are_full(int glances)
    {
        using var game = StartWithALostLife();
        for (int i = 0; i < glances; i++) LookAwayAndBack(game);
        game.Host.Minimize();
        game.PassTime(TimeSpan.FromSeconds(Lives.FullLiveRemainRestoreTime - 5));
        Assert.Empty(game.Notifications);

        game.Run(7); // the game keeps running, finds the lives full, and cancels the notification
        Assert.Equal(Lives.MaxLife, Lives.Number);
        Assert.Equal(GameNotificationsManager.FullLiveID, Assert.Single(game.Notifications).Id);
        LookAwayAndBack(game);
        game.Host.Minimize();
        game.PassTime(TimeSpan.FromHours(3));
        Assert.Single(game.Notifications);
    }

    [Theory]
    [InlineData("the player is back")]
    [InlineData("the lives were refilled")]
    [InlineData("it is switched off")]
    [InlineData("all are switched off")]
    [InlineData("it is too soon")]
    [InlineData("the game was closed")]
    public void The_player_is_not_notified_about_lives_when(string reason)
    {
        using var game = StartWithALostLife();
        LookAwayAndBack(game);
        switch (reason)
        {
            case "the lives were refilled": Lives.SetFullLive(); Assert.Null(AboutLives); break;
            case "it is switched off": SettingOptions.Instance.Full_Lives_On = false; Assert.Null(AboutLives); break;
            case "all are switched off": Manager.SetEnableNotification(false); Assert.Empty(Pending); break;
            case "it is too soon": game.PassTime(TimeSpan.FromMinutes(18.5)); break;
            case "the game was closed": game.Restart(after: TimeSpan.FromHours(1)); break;
        }
        if (reason != "the player is back") game.Host.Minimize();
        game.PassTime(TimeSpan.FromHours(1));
        Assert.Empty(game.Notifications);
    }

    [Fact]
    public void Each_message_about_the_lives_is_used_before_any_is_repeated()
    {
        using var game = StartWithALostLife();
        (PlayerStatus.Instance.PlayerName, PlayerStatus.Instance.HasRename) = ("Mira", true);
        var said = new List<string>();
        for (int i = 0; i < 8; i++)
        {
            LookAwayAndBack(game);
            said.Add($"{AboutLives!.Title} / {AboutLives.Body}");
        }
        Assert.Equal(7, said.Take(7).Distinct().Count());
        Assert.Contains("Your lives are ready to use / Mira, You can beat level 3, right?", said);
        Assert.Contains("You now have full lives / Tap here to continue Velkora 3D!", said);
        Assert.DoesNotContain(',', game.Runtime.Preferences.GetText("fullLiveMessageIdx"));
    }

    [Fact]
    public void A_player_who_has_won_every_level_gets_no_message_that_names_the_next_one()
    {
        using var game = StartWithALostLife();
        PlayerStatus.Instance.Level = PlayerStatus.HighestLevel;
        for (int i = 0; i < 7; i++)
        {
            LookAwayAndBack(game);
            Assert.DoesNotContain($"{PlayerStatus.HighestLevel}", AboutLives!.Body);
        }
    }

    [Theory]
    [InlineData(180, 120)]
    [InlineData(59, null)]
    public void Unlimited_lives_are_announced_an_hour_before_their_end(int minutes, int? due)
    {
        using var game = RunningGame.Start();
        Lives.ClearInfiniteTime();
        Lives.AddInfiniteTime(minutes * 60);
        game.Host.Minimize();
        Assert.Equal(due, (AboutLives?.DeliveryTime - game.Host.Device.UtcNow) is { } wait ? (int)Math.Round(wait.TotalMinutes) : null);
    }

    [Fact]
    public void Six_reminders_come_on_six_days_unless_they_are_switched_off()
    {
        using var game = RunningGame.Start();
        Lives.ClearInfiniteTime();
        var left = game.Host.Device.UtcNow;
        game.Host.Minimize();
        game.PassTime(TimeSpan.FromDays(6.1));
        var reminders = game.Notifications.Where(one => one.Id - GameNotificationsManager.ReminderEveryDayID is >= 0 and < 6).ToList();
        Assert.Equal([1.0, 2, 3, 4, 5, 6], reminders.Select(one => (one.DeliveryTime!.Value - left).TotalDays));
        Assert.Equal(("Hearts Fully Charged!", "Your Brain Misses You"), (reminders[0].Title, reminders[5].Title));

        game.Host.Restore();
        LookAwayAndBack(game);
        Manager.EnableRemindEveryday = false;
        Assert.DoesNotContain(Pending, one => reminders.Exists(reminder => reminder.Id == one.Id));
    }

    [Theory]
    [InlineData(0, "e")]
    [InlineData(6, "de")]
    [InlineData(21, "cde")]
    [InlineData(0, "be", 10.36)] // the player's midnight is between b and c
    public void The_daily_limit_of_notifications_depends_on_how_often_the_player_plays(int openings, string shown, double hoursEast = 0)
    {
        using var game = RunningGame.Launch(host => host.Device.UtcOffset = TimeSpan.FromHours(hoursEast));
        PlayerStatus.Instance.returnGameTimes = [new(game.Host.Device.UtcNow.DayOfYear, 9, openings)];
        game.Step();
        Lives.ClearInfiniteTime();
        Manager.EnableRemindEveryday = false;
        foreach (char name in "abcde") Manager.SendNotification(name, $"{name}", "", game.Host.Device.UtcNow.AddMinutes(name));
        game.Host.Minimize();
        game.PassTime(TimeSpan.FromHours(3));
        Assert.Equal(shown, string.Concat(game.Notifications.Select(one => one.Title)));
    }

    [Fact]
    public void An_event_announces_its_next_ten_rounds_until_one_begins()
    {
        using var game = RunningGame.Start(level: 20); // on a Thursday
        var piggy = PiggyBankStatus.Instance;
        piggy.UnlockShowed = true;
        Manager.EnableRemindEveryday = false;
        DailyTaskStatus.Instance.UnlockShowed = false;
        LookAwayAndBack(game);
        var mondays = Enumerable.Range(0, 10).Select(week => new DateTime(2026, 1, 5, 9, 0, 0).AddDays(7 * week));
        Assert.Equal(mondays, Announcements().Select(one => one.DeliveryTime!.Value));

        piggy.StartFromCalendar();
        Assert.Empty(Announcements());

        static IEnumerable<Notification> Announcements() => Pending.Where(one => one.Title == "Event Piggy Bank started!");
    }

    [Theory]
    [InlineData(OperatingMode.NoQueue, true)]
    [InlineData(OperatingMode.Queue, true)]
    [InlineData(OperatingMode.QueueAndClear, false)]
    [InlineData(OperatingMode.QueueClearAndReschedule, true)]
    public void The_mode_decides_which_notifications_survive_the_player_s_return(OperatingMode mode, bool comes)
    {
        using var game = RunningGame.Start();
        Manager.mode = mode;
        Lives.ClearInfiniteTime();
        Manager.SendNotification(7, "Old", "", game.Host.Device.UtcNow.AddDays(8));
        Manager.SendNotification(7, "News", "", game.Host.Device.UtcNow.AddDays(9));
        LookAwayAndBack(game);
        game.Host.Minimize();
        game.PassTime(TimeSpan.FromDays(10));
        Assert.Equal(comes ? ["News"] : [], game.Notifications.Where(one => one.Id == 7).Select(one => one.Title));
    }

    [Theory]
    [InlineData(OperatingMode.NoQueue, "delivered")]
    [InlineData(OperatingMode.QueueClearAndReschedule, "expired")]
    public void A_notification_due_while_the_player_is_looking_only_goes_to_the_game(OperatingMode mode, string told)
    {
        using var game = RunningGame.Start();
        Manager.mode = mode;
        var heard = new List<string>();
        Manager.LocalNotificationDelivered.Add(_ => heard.Add("delivered"));
        Manager.LocalNotificationExpired.Add(_ => heard.Add("expired"));
        Manager.SendNotification(null, "Soon", "", game.Host.Device.UtcNow.AddSeconds(1));
        game.Run(2);
        Assert.Empty(game.Notifications);
        game.Step();
        Assert.Equal([told], heard);
        Assert.Empty(Pending);
    }

    [Fact]
    public void The_list_of_notifications_survives_a_restart_and_an_unreadable_one_does_no_harm()
    {
        using var game = StartWithALostLife();
        Manager.SendNotification(7, "News", "", game.Host.Device.UtcNow.AddDays(9));
        game.Restart();
        Assert.Contains(Pending, one => one is { Id: 7, Title: "News" });
        Assert.Equal(393941599, AboutLives!.Id); // the same in every process

        game.Restart(arrange: _ => DataFiles.Write(GameNotificationsManager.DefaultFilename, "[{"));
        Assert.Empty(Pending);
        game.Host.Minimize();
        Assert.NotNull(AboutLives);
    }

    static RunningGame StartWithALostLife()
    {
        var game = RunningGame.Start(level: 3);
        game.GoHome();
        Lives.ClearInfiniteTime();
        Lives.Number--;
        return game;
    }

    static void LookAwayAndBack(RunningGame game)
    {
        game.Host.Minimize();
        game.Host.Restore();
    }
}
