using Velkora.Protocol;

namespace Velkora.Game.Player;

// Reads and writes the player's profile on the server and their section of the cloud save.
partial class PlayerStatus
{
    public override void PushServer(OnHttpResponseCallback? onResponseCallback = null)
    {
        if (ServerDataSave.CanPushServer) ErrorReporting.Guard(() =>
        {
            PushProfile();
            WriteInto(ServerDataSave.ServerData!);
            base.PushServer();
        });
    }

    /// <summary>Restores everything from the server except the level.</summary>
    public override void ReadServer(Action? OnReadDone = null) => ErrorReporting.Guard(() =>
    {
        ApplyServerData(ServerDataSave.ProfileServerData!);
        ApplyServerData(ServerDataSave.ServerData!);
    });

    void PushProfile()
    {
        var profile = new PushProfileReq(
            PlayerName, FrameAvatar, level, TimeCompletedLevel, FirstTryWin, helpMade: 0, helpReceived: 0, Combo, firstSignInTime, Cup);
        Connection.Existing?.SendRequest(null, profile, reply =>
        {
            if (reply.State == ResponeState.SUCCESS) ServerDataSave.ServerLevel = Instance.Level;
        });
    }

    void WriteInto(ServerData save)
    {
        save.Coin = Coin;
        save.IapTotal = (int)MathF.Round(IapTotal * 100);
        save.AdsTotal = (int)Math.Round(AdsTotal * 100);
        save.PlayerInAppType = InAppType;
        save.IsRemovedAds = RemoveAds;
        save.IsSetRemovedAds = SetRemoveAds;
        save.IsStartBundleBought = StartBundleBought;
        save.AbTestServerData = new([.. RunningIds], [.. JoinedIds]) { MyGroupIDs = MyGroupIDs };
        save.EventFirstJoin = [.. EventFirstJoin];
        save.LifeData.UpdateData(
            lifeInfo.Number, lifeInfo.RestoreEndTime.GetElapsedTime(TimeType.Minute), lifeInfo.InfEndTime.GetElapsedTime(TimeType.Minute));
    }

    void ApplyServerData(ReadProfileResData profile)
    {
        PlayerName = profile.Name;
        HasRename = true;
        Country = profile.CountryCode;
        FrameAvatar = profile.Avatar;
        Cp = profile.CP;
        Cup = profile.LeagueCup;
        lifeInfo.ReceivedCount = profile.HelpReceived;
        FirstTryWin = profile.FirstTryWin;
        UpdateFirstSignIn(profile.PlayingSince);
        isWelcomeOwed = false;
    }

    void ApplyServerData(ServerData save)
    {
        RestoreAbTests(save.AbTestServerData.r, save.AbTestServerData.j);
        DataPersistent.RunAfterCommit(FirebaseRemote.Instance.OnPlayerRestored);
        coinNum = save.Coin;
        IapTotal = save.IapTotal / 100f;
        AdsTotal = save.AdsTotal / 100.0;
        RemoveAds = save.IsRemovedAds;
        SetRemoveAds = save.IsSetRemovedAds;
        StartBundleBought = save.IsStartBundleBought;
        lifeInfo.number = save.LifeData.Number;
        lifeInfo.RestoreEndTime = DateTimeUtils.ParseElapsedTime(save.LifeData.RestoreEndTime, TimeType.Minute);
        lifeInfo.InfEndTime = DateTimeUtils.ParseElapsedTime(save.LifeData.InfinityEndTime, TimeType.Minute);
    }
}
