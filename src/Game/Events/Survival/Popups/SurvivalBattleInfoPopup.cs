using Velkora.Game.LevelFlow;

namespace Velkora.Game.Events;

/// <summary>The rules of the survival battle.</summary>
public sealed class SurvivalBattleInfoPopup : InstantiateSingletonPopup<SurvivalBattleInfoPopup>
{
    public required LocalizedText prizeRule;

    public static SurvivalBattleInfoPopup Build()
    {
        var frame = new RulesDialog(SurvivalBattlePopup.Title,
            ("trophy", "survival_rules_text_win"), ("volcano", "survival_rules_text_lose"), ("chest-gold", "survival_rules_text_prize"));
        return frame.Finish(new SurvivalBattleInfoPopup { prizeRule = frame.Body.Object.AllBelow<LocalizedText>(true).Last() });
    }

    public void ShowPopup()
    {
        prizeRule.Show(prizeRule.key, $"{SurvivalBattleStatus.LevelCount}", $"{SurvivalBattleStatus.CoinReward:N0}");
        Show(overlay: true);
        AdsManager.Instance!.HideBannerAds();
    }

    public override void Hide() => Hide(() => AdsManager.Instance!.TryShowBannerAds(false));
}
