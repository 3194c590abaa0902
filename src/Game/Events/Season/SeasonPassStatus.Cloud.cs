using Velkora.Protocol;

namespace Velkora.Game.Events;

// The season's section of the cloud save. The coin bank is only kept on the device.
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

    /// <summary>Lists the claimed stages in the form "0.1.4.".</summary>
    static string Claims(PrizeState[] track) =>
        string.Concat(track.Index().Where(prize => prize.Item == PrizeState.Claimed).Select(prize => $"{prize.Index}."));

    void ApplyServerData(SeasonPassServerData section)
    {
        // Prizes claimed here in another season must not count as claimed in the restored one.
        if (section.EndTime != EndTime.GetElapsedTime(TimeType.Minute)) ResetSeason();
        ReadServerData(section);
        ResetProgress();
        (currentSeasonNumber, acquiredKey, goldenPassActivated) = (section.Stage, section.KeyNumber, section.VipActivated);
        Lives.MaxLife = goldenPassActivated ? MaxLivesCount : LifeObj.DefaultMaxLives;
        foreach (var (claims, track) in section.ClaimedSequence.Split('|').Zip([freeStatus, vipStatus])) ApplyClaims(claims, track);
        UpdateSeasonData();
        ResetTempBankKey();
    }

    /// <summary>Marks the listed stages as claimed, and locks the others. An empty text leaves the track as it is.</summary>
    static void ApplyClaims(string claims, PrizeState[] track)
    {
        if (claims == "") return;
        Array.Fill(track, PrizeState.Locked);
        foreach (string piece in claims.Split('.'))
            if (int.TryParse(piece, out int stage) && stage >= 0 && stage < track.Length) track[stage] = PrizeState.Claimed;
    }
}
