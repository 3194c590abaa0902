using System.Globalization;
using Velkora.Services.Ads;
using Velkora.Services.Attribution;

namespace Velkora.Game.LevelFlow;

/// <summary>Reports the progress of each ad, and the revenue from ads and purchases, to the attribution service.</summary>
public sealed class AppsFlyerManager : Singleton<AppsFlyerManager>
{
    public const string
        af_inters_logicgame = "af_inters_logic",
        af_inters_successfullyloaded = "af_inters_api_called",
        af_inters_displayed = "af_inters_displayed ", // the trailing space is part of the name
        af_rewarded_logicgame = "af_rewarded_logic",
        af_rewarded_successfullyloaded = "af_rewarded_api_called",
        af_rewarded_displayed = "af_rewarded_displayed",
        af_purchase = "af_purchase";

    /// <summary>The share of a price that remains after store fees and taxes.</summary>
    const float NetShare = 0.63f;

    static IAttribution Service => ExternalServices.Instance.Attribution;

    public static void on_af_inters_logicgame() => Send(af_inters_logicgame);
    public static void on_af_inters_successfullyloaded() => Send(af_inters_successfullyloaded);
    public static void on_af_inters_displayed() => Send(af_inters_displayed);
    public static void on_af_rewarded_logicgame() => Send(af_rewarded_logicgame);
    public static void on_af_rewarded_successfullyloaded() => Send(af_rewarded_successfullyloaded);
    public static void on_af_rewarded_displayed() => Send(af_rewarded_displayed);

    public static void on_ad_revenue(string adUnitId, AdInfo ad)
    {
        string platform = ExternalServices.Instance.Ads.Platform;
        Service.LogAdRevenue(new(ad.NetworkName, platform, "USD", ad.Revenue), new Dictionary<string, string>
        {
            ["ad_platform"] = platform,
            ["ad_source"] = ad.NetworkName,
            ["ad_unit_name"] = ad.UnitId,
            ["ad_format"] = ad.Format,
            ["placement"] = ad.Placement,
            ["value"] = $"{ad.Revenue}",
            ["currency"] = "USD",
        });
    }

    public static void on_af_purchase(decimal af_revenue, string af_currency, int af_quantity, string af_content_id) =>
        Service.Send(af_purchase, new Dictionary<string, string>
        {
            ["af_revenue"] = ((float)af_revenue * NetShare).ToString(CultureInfo.InvariantCulture),
            ["af_currency"] = af_currency,
            ["af_quantity"] = $"{af_quantity}",
            ["af_content_id"] = af_content_id,
        });

    public void LogInstance() => WQLogger.Log($"{Service}");

    /// <summary>Starts the attribution service. Leave a real service's debug log off, because it would reveal the key.</summary>
    protected override void OnStart()
    {
        Service.CustomerUserId = PlayerStatus.Instance.Id;
        Listen(Service.Responded, OnRequestResponse);
        Service.Start(ServiceKeys.AttributionKey, ServiceKeys.AttributionApp);
    }

    static void Send(string name) => Service.Send(name, new Dictionary<string, string>());

    static void OnRequestResponse(int code, string error) =>
        WQLogger.Log($"{nameof(OnRequestResponse)} status code: {code}, error: {error}");
}
