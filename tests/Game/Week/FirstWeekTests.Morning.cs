using Velkora.Game.Events;
using Velkora.Game.Home;
using Velkora.Game.LevelFlow;

namespace Velkora.Game.Tests.Week;

// Monday until noon, and a little longer: levels 1 to 16.
partial class FirstWeekTests
{
    void Starts_for_the_first_time()
    {
        AwaitLevel();
        Assert.Equal((1, null), (Me.Level, HomeManager.Existing));
        Assert.Equal("tut_gamescene_gamelogic_001", Guide.CurrentMessageKey);
        game.Host.Tap(Guide.HandPosition!.Value);
        game.Until(() => Guide.CurrentMessageKey == "tut_gamescene_gamelogic_002");
        game.Drag(from: new(100, 700), to: new(160, 700));
        game.Until(() => Guide.CurrentMessageKey == "tut_gamescene_gamelogic_003");

        game.UntilOnline();
        Assert.Equal(1, game.Backend.World.Profiles.Find(Me.Id)!.Level);
        Assert.Contains(File.ReadLines(Path.Combine(game.DataFolder, "events.jsonl")), line => line.Contains("\"level_start\""));
    }

    void Wins_four_levels_and_comes_home()
    {
        while (Me.Level < 4) WinScrewByScrew();
        Assert.Equal(100 + 25 + (25 + 20) + (25 + 20), Me.Coin);

        TapIcon<PiggyBankInfo>();
        ReadTutorial(pages: 2);
        Close<PiggyBankPopup>();
        Play();
        WinScrewByScrew();

        ClaimLoginDay(1, coins: 100);
    }

    void Makes_the_game_their_own()
    {
        Tap(game.Runtime.Scenes.Find<TopBar>()!.Settings);
        Tap(AwaitPopup<SettingPopup>().switchMusic.Button);
        Tap("setting_popup_button_redeem");
        Type(AwaitPopup<RedeemPopup>().txtInputCode, "welcome50");
        Tap("redeem_popup_button_redeem");
        TakePrizes(coins: 50);

        Tap(game.Runtime.Scenes.Find<UserInfo>()!.avatarBtn);
        Tap("profile_popup_button_edit");
        Tap(AwaitPopup<EditAvatarPopup>().picker.avatarGroup.Children[3].Object.Get<Button>()!);
        Tap("avatar_popup_button_rename");
        Type(AwaitPopup<InputNamePopup>().inputField, "Robin");
        Tap("name_popup_button_ok", "avatar_popup_button_save");
        Close<EditProfilePopup>();

        Restart();
        Assert.Equal((5, "Robin", 3, false), (Me.Level, Me.PlayerName, Me.FrameAvatar, SettingOptions.Instance.MusicOn));
        Assert.Equal("text_popup_redeem_already_used", RedeemCodes.Find("WELCOME50").Refusal);
    }

    void Learns_the_boosters_and_collects()
    {
        WinUpTo(6);
        LearnBooster(ItemID.DrillBooster);
        WinUpTo(10);
        LearnBooster(ItemID.BroomBooster);
        WinUpTo(11);
        Close<DailyTaskPopup>();
        Play();
        WinUpTo(12);
        AwaitPopup<HardWarningPopup>();
        Win(watchesAd: true);
        LearnBooster(ItemID.MagnetBooster);
        WinUpTo(15);
        LearnBooster(ItemID.HammerBooster);
        Win();
        Close<SurvivalBattleJoinPopup>();

        TapIcon<PiggyBankInfo>();
        var bank = AwaitPopup<PiggyBankPopup>();
        purse.Earn(11 * 50 + 100, bank.goldNumTxt);
        Buy(bank.breakPiggyBtn, "0.99");
        Close<PiggyBankPopup>();

        WaitUntil(monday.AddHours(12));
        TapIcon<DailyRewardInfo>();
        Tap(AwaitPopup<DailyLoginPopup>().rewardInfoPopup.Get<Button>()!);
        TakePrizes(coins: 50);

        ClaimTask("Win 3 levels", coins: 50);
    }

    /// <summary>A player who has bought something pays less for a box.</summary>
    void Loses_in_every_way()
    {
        game.PassTime(TimeSpan.FromMinutes(16)); // the unlimited lives from the golden chest
        Play();
        AwaitLevel();
        Tap(Board.boxes[2].Look.Button);
        purse.Pay(400, AwaitPopup<BoosterBuyPopup>().price.coinButton);
        Tap("booster_popup_button_buy");
        game.Until(() => Board.GetLockedBoxCount() == 1);

        RunOutOfSpace();
        Tap("price_button_free");
        WatchAd();
        RunOutOfSpace();
        GiveUp();
        Tap("info_popup_button_retry");
        Assert.Equal(4, Lives.Number);

        TapAScrew();
        LeaveLevel();
        Close<SurvivalBattleJoinPopup>();
        Assert.Equal(3, Lives.Number);

        Play();
        TapAScrew();
        Restart();
        Assert.Equal(2, Lives.Number);

        while (Lives.Number > 0)
        {
            RunOutOfSpace();
            GiveUp();
            Tap("info_popup_button_retry");
        }
        purse.Pay(180, AwaitPopup<MoreLivePopup>().objBuyGroup.coinButton);
        Tap("lives_popup_button_refill");
        Close<LevelFailedPopup>();
        Close<SurvivalBattleJoinPopup>();
        Assert.Equal(5, Lives.Number);

        ClaimTask("Use 2 boosters", coins: 60);
        ClaimTask("Spend 500 coins", coins: 80);
    }
}
