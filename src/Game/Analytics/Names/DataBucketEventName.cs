namespace Velkora.Game.Analytics;

public sealed partial class WQAnalytic
{
    /// <summary>The data-bucket events, which can't be switched off.</summary>
    public enum DataBucketEventName
    {
        level_start, level_end, level_exit, level_reopen,
        resource_earn, resource_spend,
        iap_show, iap_click, iap_purchase,
        ad_request, ad_impression, ad_click, ad_complete,
        loading_start, loading_finish,
        tutorial_action,
        feature_first_show, feature_open, feature_close,
        button_click, screen_go, screen_exit,
        liveops_impression, liveops_enter, liveops_action, liveops_finish,
    }
}
