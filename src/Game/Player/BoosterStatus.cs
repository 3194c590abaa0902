using Velkora.Protocol;

namespace Velkora.Game.Player;

/// <summary>The boosters that the player owns: one of each to begin with.</summary>
public sealed class BoosterStatus : StatusBase
{
    static readonly ItemID[] kinds = [ItemID.DrillBooster, ItemID.BroomBooster, ItemID.MagnetBooster, ItemID.HammerBooster];

    [Stored] List<BoosterData> boosterDatas = [];

    public BoosterStatus() : base(unlockLevel: 7) => AddMissing();

    public static BoosterStatus Instance => SecuredDataSave<BoosterStatus>.Instance;

    public int this[ItemID id]
    {
        get => GetBoosterData(id).Amount;
        set
        {
            GetBoosterData(id).Amount = value;
            PlayerStatus.Instance.ReportBalance();
        }
    }

    public BoosterData GetBoosterData(ItemID id)
    {
        var booster = boosterDatas.Find(each => each.id == id);
        if (booster == null) boosterDatas.Add(booster = new(id, amount: 1));
        return booster;
    }

    public void AddBooster(ItemID id, int value) => this[id] += value;

    /// <summary>The coins for one more, after so many purchases in the same level.</summary>
    public int GetBoosterCost(ItemID id, int buyCount) => BoosterConfig.Instance[id]?[buyCount]?.Cost ?? 0;

    /// <summary>Watching an ad will do instead.</summary>
    public bool GetBoosterAllowAds(ItemID id, int buyCount) => BoosterConfig.Instance[id]?[buyCount]?.AllowAds ?? false;

    public override void OnLoaded()
    {
        base.OnLoaded();
        AddMissing();
    }

    public override void PushServer(OnHttpResponseCallback? onResponseCallback = null) => PushSection(fault: null, save =>
        save.BoosterData.UpdatePowerUpData(
            this[ItemID.DrillBooster], this[ItemID.BroomBooster], this[ItemID.MagnetBooster], this[ItemID.HammerBooster], powerup: 0));

    /// <summary>The cloud save calls them by other names, one of which is that of another booster.</summary>
    public override void ReadServer(Action? OnReadDone = null) => ReadSection(fault: null, save =>
    {
        var counts = save.BoosterData;
        this[ItemID.DrillBooster] = counts.HammerNumber;
        this[ItemID.BroomBooster] = counts.FreezeTimeNumber;
        this[ItemID.MagnetBooster] = counts.AddGridNumber;
        this[ItemID.HammerBooster] = counts.AddMoveDirectionNumber;
    });

    void AddMissing()
    {
        foreach (var kind in kinds) GetBoosterData(kind);
    }
}
