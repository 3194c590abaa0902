using Velkora.Game.Home;

namespace Velkora.Game.Events;

/// <summary>The home screen icon for the daily login.</summary>
public sealed class DailyRewardInfo : AnimatedHomeIcon
{
    const string Idle = "Idle", Collect = "Collect";

    public required SceneObject alertIcon;
    public required LocalizedText title_text;

    protected override string IdleClip => Idle;

    static DailyLoginStatus Status => DailyLoginStatus.Instance;

    /// <summary>Whether a daily prize is waiting, or the golden chest, which is claimed separately.</summary>
    static bool IsPrizeDue => Status.IsRewardDue || Status.GoldenChestAt(AsynDateTime.LocalNow).IsClaimable;

    public static DailyRewardInfo Build(RectTransform column)
    {
        var icon = new HomeIcon(column, "calendar");
        var info = icon.Root.Object.Add(new DailyRewardInfo
        {
            Animator = Animate(icon, Sway(Idle, icon.Picture.Transform), Shake(Collect, icon.Picture.Transform)),
            alertIcon = icon.Alert,
            title_text = icon.Text.Get<LocalizedText>()!,
        });
        icon.Button.TrackedAs(ButtonID.DailyReward).Clicked.Add(info.OpenDailyPopup);
        return info;
    }

    /// <summary>Shows the icon once the daily login unlocks. The server can hide it, for everyone or after a player's first days.</summary>
    public void SetInfo(DailyLoginStatus status)
    {
        Object.Active = status.IsUnlocked;
        if (FirebaseRemote.IsFetchSuccess) UpdateVisibility();
        Listen(FirebaseRemote.OnFetchSuccess, UpdateVisibility);
        Listen(AsynDateTime.Instance.OnTick, _ => CheckClaimPrize()); // home may stay open for days

        void UpdateVisibility() => Object.Active =
            status.IsUnlocked && FirebaseRemote.IsDailyRewardsOpen() && WQAnalytic.DayFromStart <= FirebaseRemote.DailyRewardDayMax;
    }

    public void EnableDailyReward() => Object.Active = true;

    public void CheckClaimPrize()
    {
        alertIcon.Active = IsPrizeDue;
        title_text.Show("daily_popup_text_day", $"{Status.DueDay + 1}");
    }

    public void OpenDailyPopup() =>
        HomeManager.MakeRoomFor(() => PopupManager.CreateNewInstance<DailyLoginPopup>(PopupID.DailyLoginPopup)!.ShowPopup(this));

    protected override void OnEnable()
    {
        base.OnEnable();
        CheckClaimPrize();
    }

    protected override string ChooseCollectClip(RandomSource random) => IsPrizeDue ? Collect : Idle;
}
