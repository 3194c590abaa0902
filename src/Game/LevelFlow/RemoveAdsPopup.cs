namespace Velkora.Game.LevelFlow;

/// <summary>Sells a game without ads. It isn't open yet, and says so.</summary>
public static class RemoveAdsPopup
{
    public static void ShowPopup() => TextPopup.Show("designPopup_text_item_comingsoon");
}
