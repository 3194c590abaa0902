using Velkora.Game.Home;

namespace Velkora.Game.Events;

/// <summary>The season pass's icon. It shows a red dot while prizes are waiting, and the keys from a won level fly to it.</summary>
public sealed class SeasonPassInfo : InfoBase
{
    public Func<SceneObject>? keyCollectParticle = Bursts.Stars;
    public required Transform keyTarget;

    SeasonPassStatus? seasonPassStatus => GetStatus<SeasonPassStatus>();

    public static SeasonPassInfo Build(RectTransform column)
    {
        var icon = new HomeIcon(column, "ticket");
        return icon.Finish(new SeasonPassInfo { keyTarget = icon.Picture.Transform });
    }

    public override void SetStatus(EventStatus status)
    {
        seasonPassStatus?.OnUnclaimCountChange.Remove(OnUnclaimCountChanged);
        base.SetStatus(status);
        seasonPassStatus?.OnUnclaimCountChange.Add(OnUnclaimCountChanged);
    }

    /// <summary>Shows the icon. If the latest keys haven't been shown yet, the red dot ignores what they unlocked for now.</summary>
    public override void StartEvent()
    {
        base.StartEvent();
        if (seasonPassStatus is not { } season) return;
        season.UpdateSeasonData();
        ShowAlert(season.IsStateFinished || (season.lastProgress?.unclaimedCount ?? season.UnclaimedCount) > 0);
        season.lastProgress = null;
    }

    public void OnUnclaimCountChanged() => ShowAlert(seasonPassStatus!.UnclaimedCount > 0);

    public override void PlayResultAnimation(int number, Action? onComplete) =>
        FlyIn(EventItemID.Key, number, realNumber: 0, keyTarget, OnKeyReceived, onComplete);

    public void OnKeyReceived()
    {
        if (!IsOn) return;
        EffectManager.Instance!.PlayClickEffect(Object);
        if (keyCollectParticle != null) EffectManager.Instance.PlayParticleReparent(keyCollectParticle, keyTarget, Transform);
    }

    public override void OnIconClick()
    {
        base.OnIconClick();
        HomeManager.MakeRoomFor(() => SeasonPassPopup.Instance!.ShowPopup(SeasonPassStatus.Instance, null, null));
    }

    protected override void OnDestroy()
    {
        seasonPassStatus?.OnUnclaimCountChange.Remove(OnUnclaimCountChanged);
        base.OnDestroy();
    }
}
