namespace Velkora.Game.LevelFlow;

partial class WinStreakPopup
{
    public const float Height = 200;

    /// <summary>Builds the panel. Its width comes from its column or from the given place.</summary>
    /// <param name="isLoss">Whether the bar blinks red.</param>
    public static WinStreakPopup Build(RectTransform parent, bool isLoss, Place? place = null, bool hasFlameAbove = false)
    {
        var panel = parent.AddShape(Plates.Track, place ?? Place.Middle(0, Height)).Rect;
        panel.Object.Add(new Sizing { Height = Height });
        float size = hasFlameAbove ? 250 : 190;
        var flamePlace = hasFlameAbove ? Place.On(Spot.Top, size, size, y: -size) : Place.On(Spot.Left, size, size, x: 2, y: -4);
        var flame = panel.AddPicture("flame", size, flamePlace);
        LoopingAnimation.EnsureCanvas(flame.Object);
        var lettering = Lettering.Outlined(80, 9, 6, 2).On(PanelLook.Orange.Edge);
        var bar = StreakBar.Build(panel, Place.Top(StreakBar.Height, left: hasFlameAbove ? 60 : 206, top: 64, right: 80), isLoss);
        var rewards = WinStreakRewardConfig.Instance.RewardStreaks;
        var popup = new WinStreakPopup
        {
            rewardStreakStateChange = panel.Object.Add<StateChangeManager>(),
            slideStreak = bar,
            flame = flame,
            txtStreak = flame.Rect.AddLabel("", lettering, Place.Middle(130, 100, y: size * 0.19f)),
            txtRewards = [],
            rewardCoinTransforms = new Transform[rewards.Count],
        };
        for (int step = 1; step <= TopStep; step++)
        {
            int tier = rewards.FindIndex(reward => reward.streak == step);
            var stop = bar.AddStop(popup.FillAt(step), tier < 0 ? 44 : 104);
            if (tier >= 0) popup.AddReward(stop, tier, rewards[tier]);
        }
        return panel.Object.Add(popup);
    }

    static string IconOf(RewardStreak reward, int tier) => reward.rewardItem switch
    {
        ItemID.Coin => tier == 0 ? "coin" : "coins-pile",
        ItemID.DrillBooster => "drill",
        ItemID.MagnetBooster => "magnet",
        _ => "hammer",
    };

    void AddReward(RectTransform stop, int tier, RewardStreak reward)
    {
        rewardCoinTransforms[tier] = stop;
        stop.AddPicture(IconOf(reward, tier), 80);
        txtRewards.Add(stop.AddLabel($"x{reward.number}", Lettering.Label, Place.Middle(150, 50, y: 86)));
        var corner = Place.On(Spot.TopRight, 48, 48, -14, -14);
        var tick = stop.AddTick(48, corner);
        var warning = stop.AddPicture("warning", 48, corner);
        tick.Object.Active = warning.Object.Active = false;
        for (int claim = 0; claim <= BoosterClaim; claim++)
            if (claim > tier)
            {
                rewardStreakStateChange.When($"Reward{claim}").Show(tick).Hide(warning);
                rewardStreakStateChange.When($"Lost{claim}").Show(warning).Hide(tick);
            }
            else rewardStreakStateChange.When($"Reward{claim}|Lost{claim}").Hide(tick, warning);
    }
}
