using Velkora.Game.Home;
using static Velkora.Game.Events.EventStatus;

namespace Velkora.Game.Events;

/// <summary>The league's icon, with the player's rank. It shows from the join on.</summary>
public sealed class RoyalLeagueInfo : InfoBase
{
    const int MostCrownsFlying = 5;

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

    public void OnClick()
    {
        if (HomeManager.Instance is { } home) home.PlayHomeAnimation(OpenBoard, reverse: false, HomeManager.ShortDelay);
        else OpenBoard();

        static void OpenBoard() => RoyalLeagueLeaderboardPopup.Instance!.ShowPopup();
    }

    public override void PlayResultAnimation(int number, Action? onComplete)
    {
        if (IsDestroyed || spawnPosition == null || SpawnerManager.Instance is not { } spawners)
        {
            onComplete.SafeInvoke();
            return;
        }
        var spawner = spawners.GetSpawnerInstance<EventItemSpawner>();
        spawner.SetPositionAndTarget(spawnPosition.Position, Transform);
        spawner.SpawnEventItem(EventItemID.Cup, Math.Clamp(number, 1, MostCrownsFlying), number, scale: 0.8f, Bounce, onComplete);

        void Bounce() => EffectManager.Instance!.PlayClickEffect(Object, withParticle: true);
    }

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

    void OnRankChangeCallback() => rankTxt?.Text = royalLeagueStatus is { rank: > 0 and var rank } ? $"{rank}" : "-";
}
