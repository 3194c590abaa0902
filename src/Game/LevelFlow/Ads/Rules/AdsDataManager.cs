namespace Velkora.Game.LevelFlow;

/// <summary>Stores the ad views of every placement, and resets them at midnight UTC.</summary>
public sealed class AdsDataManager : SecuredDataSave<AdsDataManager>, I_DataSave
{
    public const string NewDayTimerKey = $"{nameof(AdsDataManager)}NewDay";

    public List<AdsData> adsDatas = [];
    [Stored] string nextDayStr = "";

    /// <summary>
    /// Raised every second with the time left until midnight UTC. <see cref="NewDayTimerOnTimeOut"/> follows at midnight.
    /// </summary>
    public Event<string> NewDayTimerOnTick { get; } = new();
    public Event NewDayTimerOnTimeOut { get; } = new();

    public double NextDayRemainSeconds => Math.Max(0, (NextDay - AsynDateTime.GoogleNow).TotalSeconds);

    /// <summary>When the current day ends. If the stored time is unreadable, it ends now.</summary>
    public DateTime NextDay
    {
        get
        {
            if (StoredTime.Read(nextDayStr) == null) NextDay = AsynDateTime.GoogleNow;
            return StoredTime.Read(nextDayStr)!.Value;
        }
        set
        {
            nextDayStr = StoredTime.Write(value);
            RegisterNextDayTimer();
            Save();
        }
    }

    public AdsData this[AdLocation id]
    {
        get
        {
            if (adsDatas.Find(data => data.id == id) is { } known) return known;
            adsDatas.Add(new(id));
            Save();
            return adsDatas[^1];
        }
    }

    public override void OnLoaded()
    {
        if (FirebaseRemote.IsFetchSuccess) OnFirebaseFetchSuccess();
        else FirebaseRemote.OnFetchSuccess.AddOnce(OnFirebaseFetchSuccess);
    }

    public void OnReplaced()
    {
        FirebaseRemote.OnFetchSuccess.Remove(OnFirebaseFetchSuccess);
        NewDayTimerOnTimeOut.Clear();
    }

    public void OnFirebaseFetchSuccess()
    {
        foreach (var data in adsDatas.ToArray()) data.RegisterNextShowTimer();
        var now = AsynDateTime.GoogleNow;
        if (NextDay < now || NextDay > now.AddDays(1)) OnNewDayEnd(); // the device's clock may have been wrong
        else RegisterNextDayTimer();
    }

    /// <summary>Updates every placement after a win, because the new level may have unlocked some.</summary>
    public void UpdateStates()
    {
        foreach (var data in adsDatas.ToArray()) data.UpdateState();
    }

    public void OnNewDayEnd()
    {
        foreach (var data in adsDatas.ToArray()) data.OnNewDay();
        NextDay = AsynDateTime.GoogleNow.Date.AddDays(1);
    }

    public void RegisterNextDayTimer()
    {
        NewDayTimerOnTimeOut.AddOnce(OnNewDayEnd);
        TimeTicker.Register(NewDayTimerKey, NextDay, NewDayTimerOnTick, NewDayTimerOnTimeOut);
    }
}
