namespace Velkora.Game.LevelFlow;

/// <summary>What it costs to play on in a lost level, and what is done for that.</summary>
public sealed class ContinueOnConfig : RemoteAsset<AllContinueOnConfigs>
{
    public AllContinueOnConfigs allContinueOnConfigs = new();

    public static ContinueOnConfig Instance => ResourceManager.Get<ContinueOnConfig>();

    protected override ref AllContinueOnConfigs Record => ref allContinueOnConfigs;

    /// <summary>The offers for players who have bought something late in the game.</summary>
    static ContinueOnConfig ForBuyers => ResourceManager.Get<ContinueOnConfig>("IapContinueOnConfig");

    /// <summary>The offer after so many continues in the same level. The last one goes on.</summary>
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

    /// <summary>Watching an ad will do instead.</summary>
    public bool AllowAds => ad;

    public SaveWith SaveWith => sw;
}

/// <summary>How room is made on a full board.</summary>
public enum SaveWith
{
    /// <summary>A locked box opens. Where none is left, the broom sweeps.</summary>
    BoxThenBroom,

    /// <summary>The free spots are swept clear.</summary>
    Broom,

    /// <summary>They are swept clear, and there is one more.</summary>
    BroomAndDrill,
}
