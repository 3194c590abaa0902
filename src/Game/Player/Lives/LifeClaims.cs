using Velkora.Protocol;

namespace Velkora.Game.Player;

/// <summary>Fetches the lives that others have sent. A reply names no life, so only one claim is ever on its way.</summary>
sealed class LifeClaims
{
    readonly HashSet<string> claimed = [];
    bool isClaiming;

    public void Fetch(Action? OnFinish) => Connection.Instance!.StartRoutine(FetchAndClaim(OnFinish), failed: () =>
    {
        isClaiming = false;
        WQAnalytic.Error("LifeObj FetchHelpedLive");
    });

    /// <summary>The caller hears of each claim that fails, or once that none has.</summary>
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
