using Velkora.Protocol;

namespace Velkora.Game.Events;

/// <summary>The season's part of the cloud save. The coin bank stays on the device.</summary>
partial class SeasonPassStatus
{
    public override void PushServer(OnHttpResponseCallback? onResponseCallback = null) => PushSection("SeasonPassStatus PushServer", save =>
    {
        WriteServerData(save.SeasonPassData);
        string claims = $"{Claims(freeStatus)}|{Claims(vipStatus)}";
        save.SeasonPassData.UpdateSeasonPassData(acquiredKey, currentSeasonNumber, claims, goldenPassActivated);
    });

    public override void ReadServer(Action? OnReadDone = null) =>
        ReadSection("SeasonPassStatus ReadServer", save => ApplyServerData(save.SeasonPassData));

    /// <summary>"0.1.4."</summary>
    static string Claims(PrizeState[] track) =>
        string.Concat(track.Index().Where(prize => prize.Item == PrizeState.Claimed).Select(prize => $"{prize.Index}."));

    void ApplyServerData(SeasonPassServerData section)
    {
        // What was claimed here in another season mustn't count in that one.
        if (section.EndTime != EndTime.GetElapsedTime(TimeType.Minute)) ResetSeason();
        ReadServerData(section);
        ResetProgress();
        (currentSeasonNumber, acquiredKey, goldenPassActivated) = (section.Stage, section.KeyNumber, section.VipActivated);
        Lives.MaxLife = goldenPassActivated ? MaxLivesCount : LifeObj.DefaultMaxLives;
        foreach (var (claims, track) in section.ClaimedSequence.Split('|').Zip([freeStatus, vipStatus])) ApplyClaims(claims, track);
        UpdateSeasonData();
        ResetTempBankKey();
    }

    /// <summary>A text that names nothing leaves the track as it is.</summary>
    static void ApplyClaims(string claims, PrizeState[] track)
    {
        if (claims == "") return;
        Array.Fill(track, PrizeState.Locked);
        foreach (string piece in claims.Split('.'))
            if (int.TryParse(piece, out int stage) && stage >= 0 && stage < track.Length) track[stage] = PrizeState.Claimed;
    }
}
