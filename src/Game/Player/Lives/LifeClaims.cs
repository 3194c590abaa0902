using Velkora.Protocol;

namespace Velkora.Game.Player;

/// <summary>
/// Claims the lives that other players have sent. Replies don't say which life they are for, so only one claim is sent at a time.
/// </summary>
sealed class LifeClaims
{
    readonly HashSet<string> claimed = [];
    bool isClaiming;

    public void Fetch(Action? OnFinish) => Connection.Instance!.StartRoutine(FetchAndClaim(OnFinish), failed: () =>
    {
        isClaiming = false;
        WQAnalytic.Error("LifeObj FetchHelpedLive");
    });

    /// <summary>
    /// Fetches the list of lives and claims them one by one. The callback runs for each request that fails, or once at the end if
    /// none has.
    /// </summary>
    IEnumerator FetchAndClaim(Action? OnFinish)
    {
        var fetch = new AwaitedReply(new FetchHelpedLiveReq(), RequestGate.TimeoutSeconds);
        while (!fetch.IsDone || isClaiming && fetch.Reply is FetchHelpedLiveRes) yield return null;
        if (fetch.Reply is not FetchHelpedLiveRes { d.ItemData: var gifts })
        {
            OnFinish.SafeInvoke();
            yield break;
        }

        isClaiming = true;
        bool hasAll = true;
        foreach (var gift in gifts.Where(gift => !claimed.Contains(gift.RecordId)))
        {
            ResponseBase? reply = null;
            RequestGate.Send(null, new ClaimLiveReq(gift.RecordId), answer => reply = answer, waitsPastTimeout: true);
            while (reply == null) yield return null;
            if (reply.State == ResponeState.SUCCESS) ErrorReporting.Guard(() => Receive(gift), "LifeObj SendRequest");
            else
            {
                hasAll = false;
                WQLogger.LogError("Claim live error!");
                OnFinish.SafeInvoke();
            }
        }
        isClaiming = false;
        if (hasAll) OnFinish.SafeInvoke();
    }

    void Receive(HelpedLiveItemDataRes gift)
    {
        claimed.Add(gift.RecordId);
        PlayerStatus.Instance.lifeInfo.AddReceivedLive(new PlayerInfo { name = gift.Name, avatarId = gift.AvatarId });
    }
}
