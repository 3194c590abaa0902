using Velkora.Game.Events;

namespace Velkora.Game.Home;

/// <summary>The weekly ranking, with its podium and the remaining time.</summary>
public sealed class WeeklyRankItemManager : UIPlayerRankManager
{
    public required Podium podium;
    public required Label timer;

    static WeeklyLeaderboardStatus Week => WeeklyLeaderboardStatus.Instance;

    /// <summary>Returns the picture of an avatar. If this version of the game doesn't have it yet, returns the last one it has.</summary>
    public static Picture? GetWeeklyAvatarSprite(int avatarFrameId)
    {
        var sprites = MenuSpriteManager.Instance!;
        int last = sprites.avatarSpriteRefs.Count - 1;
        return last < 0 ? null : sprites.GetAvatarIconSprite(Math.Clamp(avatarFrameId % MenuSpriteManager.FrameStep, 0, last));
    }

    public override void SetData(WQItemDataBase?[]? _datas)
    {
        base.SetData(_datas);
        for (int place = 0; place < podium.Faces.Length; place++)
        {
            if (_datas?.ElementAtOrDefault(place) is not RankItemData row) continue;
            podium.Faces[place].SetAvatar(row.avatarId);
            podium.Faces[place].icon.Picture = GetWeeklyAvatarSprite(row.avatarId);
            podium.Names[place].Text = PlainName.Of(row.playerName);
        }
    }

    public override void ShowFailure()
    {
        base.ShowFailure();
        podium.ShowChests();
    }

    public void ShowTime() => OnTimeTick(Week.RemainTimeStr);

    protected override void OnStart()
    {
        base.OnStart();
        Listen(Week.onTimeTick, OnTimeTick);
        ShowTime();
    }

    void OnTimeTick(string time)
    {
        if (Week.IsOver) timer.Write(EventCountdown.Finished);
        else timer.WriteTime(time);
    }
}
