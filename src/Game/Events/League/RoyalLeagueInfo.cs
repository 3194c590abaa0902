using Velkora.Game.Home;
using static Velkora.Game.Events.EventStatus;

namespace Velkora.Game.Events;

/// <summary>The league's icon, with the player's rank. It appears once the player has joined.</summary>
public sealed class RoyalLeagueInfo : InfoBase
{
    const int MaxFlyingCrowns = 5;

    public Label? rankTxt;

    RoyalLeagueStatus? royalLeagueStatus => GetStatus<RoyalLeagueStatus>();

    public static RoyalLeagueInfo Build(RectTransform column)
    {
        var icon = new HomeIcon(column, "league");
        var rank = icon.Front.AddBadge("", Plates.Count, Place.On(Spot.TopRight, 54, 54, -4, -4));
        var info = icon.Finish(new RoyalLeagueInfo { rankTxt = rank });
        icon.Button.Clicked.Add(info.OnClick);
        return info;
    }

    public override void SetStatus(EventStatus status)
    {
        royalLeagueStatus?.OnRankChange.Remove(OnRankChangeCallback);
        base.SetStatus(status);
        royalLeagueStatus?.OnRankChange.Add(OnRankChangeCallback);
        OnRankChangeCallback();
    }

    public override void StartEvent()
    {
        base.StartEvent();
        Object.Active = royalLeagueStatus is { joined: true };
    }

    public override void ShowAlert(bool value)
    {
        base.ShowAlert(value);
        rankTxt?.Transform.Parent!.Object.Active = !value;
    }

    public void OnClick() => HomeManager.MakeRoomFor(() => RoyalLeagueLeaderboardPopup.Instance!.ShowPopup());

    public override void PlayResultAnimation(int number, Action? onComplete) =>
        FlyIn(EventItemID.Cup, Math.Clamp(number, 1, MaxFlyingCrowns), number, Transform, Bounce, onComplete);

    protected override void OnStateChange(EventState state)
    {
        base.OnStateChange(state);
        if (!Status!.HasJoined) return;
        Object.Active = true;
        OnRankChangeCallback();
        EventManager.Instance?.UpdateEventPosition();
    }

    protected override void OnDestroy()
    {
        royalLeagueStatus?.OnRankChange.Remove(OnRankChangeCallback);
        base.OnDestroy();
    }

    void Bounce() => EffectManager.Instance!.PlayClickEffect(Object, withParticle: true);

    void OnRankChangeCallback() => rankTxt?.Text = royalLeagueStatus is { rank: > 0 and var rank } ? $"{rank}" : "-";
}
