namespace Velkora.Game.LevelFlow;

/// <summary>Where the game shows ads, to whom, and how often.</summary>
public sealed class CountryAdsConfig : RemoteAsset<AllCountryAdsConfig>
{
    public AllCountryAdsConfig allCountryAdsConfig = new();

    public static CountryAdsConfig Instance => ResourceManager.Get<CountryAdsConfig>();

    protected override ref AllCountryAdsConfig Record => ref allCountryAdsConfig;

    /// <summary>The rules that apply to this player. Without any, the placement has no ads.</summary>
    public AdsParameter? this[AdLocation id] =>
        (FirebaseRemote.allCountryAdsConfig ?? allCountryAdsConfig).c?.Find(placement => placement.Id == id)?.For(PlayerStatus.Instance);

    public override void Generate()
    {
        allCountryAdsConfig.Validate();
        base.Generate();
    }
}

public sealed class AllCountryAdsConfig : IChecked
{
    /// <summary>The placements that must have rules. The banner's are optional.</summary>
    static readonly AdLocation[] placed =
        [AdLocation.AddMove, AdLocation.BoosterInGame, AdLocation.AddLive, AdLocation.X2GoldWin, AdLocation.InterstitalAds];

    public bool s;
    public List<CoutryAdsConfig>? c = [];

    /// <summary>Whether an interstitial may appear before a retry. Only the server can turn this on.</summary>
    public bool ShowAfterLose => s;
    public List<CoutryAdsConfig>? CoutryAdsConfigs => c;

    public void Validate() => c?.ForEach(placement => placement.Validate());

    public IEnumerable<string> Faults() =>
        from id in placed
        where c?.Find(placement => placement.Id == id)?.DefaultConfigs is not { Count: > 0 }
        select $"c: {id} has no rules";
}

/// <summary>All the rules for one placement.</summary>
public sealed class CoutryAdsConfig : IChecked
{
    public AdLocation i;
    public List<AdsParameter>? d = [];
    public List<CountryAdsParameter>? c = [];

    public AdLocation Id => i;
    public List<AdsParameter>? DefaultConfigs => d;
    public List<CountryAdsParameter>? CountryAdsConfigs => c;

    public AdsParameter? For(PlayerStatus player)
    {
        var own = player.Country == "" ? null : c?.Find(country => country.countryCodes?.Contains(player.Country) == true);
        return AdsParameter.Choose(own?.AdsConfigs, player) ?? AdsParameter.Choose(d, player);
    }

    public void Validate()
    {
        d?.ForEach(set => set.Validate());
        c?.ForEach(country => country.Validate());
    }

    public IEnumerable<string> Faults()
    {
        if (Id == AdLocation.InterstitalAds && d?.Exists(set => set.Enable && (set.MaxPerDay < 1 || set.CoolDown < 1)) == true)
            yield return "d: without m and c, an ad comes after every level";
    }
}

/// <summary>The rules that replace the default ones in some countries.</summary>
public sealed class CountryAdsParameter
{
    public List<string>? c = [];
    public List<AdsParameter>? a = [];

    public List<string>? countryCodes => c;
    public List<AdsParameter>? AdsConfigs => a;

    public List<CodeInfo> GetCountryName() => CountryHardModeConfig.Instance.countryNameCode;

    public void Validate() => a?.ForEach(set => set.Validate());
}
