namespace Velkora.Game.LevelFlow;

/// <summary>What it costs to continue a lost level, and what the player gets for it.</summary>
public sealed class ContinueOnConfig : RemoteAsset<AllContinueOnConfigs>
{
    public AllContinueOnConfigs allContinueOnConfigs = new();

    public static ContinueOnConfig Instance => ResourceManager.Get<ContinueOnConfig>();

    protected override ref AllContinueOnConfigs Record => ref allContinueOnConfigs;

    /// <summary>The offers for paying players. <see cref="FirebaseRemote.IsBuyer"/> decides who is one.</summary>
    static ContinueOnConfig ForBuyers => ResourceManager.Get<ContinueOnConfig>("IapContinueOnConfig");

    /// <summary>The offer after this many continues in the same level. The last offer repeats.</summary>
    public ContinueOnConfigItem this[int retryCount]
    {
        get
        {
            var record = FirebaseRemote.IsBuyer
                ? ForBuyers.allContinueOnConfigs
                : FirebaseRemote.allContinueOnConfigs ?? allContinueOnConfigs;
            var offers = record.continueConfigList;
            return offers[Math.Min(retryCount, offers.Count - 1)];
        }
    }
}

public sealed class AllContinueOnConfigs : IChecked
{
    public List<ContinueOnConfigItem> cl = [];

    public List<ContinueOnConfigItem> continueConfigList => cl;

    public IEnumerable<string> Faults()
    {
        if (cl.Count == 0) yield return "cl: there is no offer";
        if (cl.Exists(offer => offer.c < 0)) yield return "cl: an offer costs less than nothing";
    }
}

public sealed class ContinueOnConfigItem
{
    public int c;
    public bool ad;
    public SaveWith sw;

    public int Cost => c;

    /// <summary>Whether the player can watch an ad instead.</summary>
    public bool AllowAds => ad;

    public SaveWith SaveWith => sw;
}

/// <summary>How a continue makes room on a full board.</summary>
public enum SaveWith
{
    /// <summary>Opens a locked box, or uses the broom if none is left.</summary>
    BoxThenBroom,

    /// <summary>Clears the free spots.</summary>
    Broom,

    /// <summary>Clears the free spots and adds another one.</summary>
    BroomAndDrill,
}
