using Velkora.Protocol;

namespace Velkora.Game.Player;

/// <summary>The boosters that the player owns. New players start with one of each.</summary>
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

    /// <summary>Returns the price of another booster in coins, after this many purchases in the same level.</summary>
    public int GetBoosterCost(ItemID id, int buyCount) => BoosterConfig.Instance[id]?[buyCount]?.Cost ?? 0;

    /// <summary>Returns whether the player can watch an ad instead of paying.</summary>
    public bool GetBoosterAllowAds(ItemID id, int buyCount) => BoosterConfig.Instance[id]?[buyCount]?.AllowAds ?? false;

    public override void OnLoaded()
    {
        base.OnLoaded();
        AddMissing();
    }

    public override void PushServer(OnHttpResponseCallback? onResponseCallback = null) => PushSection(fault: null, save =>
        save.BoosterData.UpdatePowerUpData(
            this[ItemID.DrillBooster], this[ItemID.BroomBooster], this[ItemID.MagnetBooster], this[ItemID.HammerBooster], powerup: 0));

    /// <summary>
    /// Restores the boosters from the cloud save, which uses other names for them: its hammers, for example, are drills here.
    /// </summary>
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
