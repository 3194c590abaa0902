namespace Velkora.Game.LevelFlow;

/// <summary>The shop. It isn't open yet, and says so.</summary>
public static class ShopPopup
{
    public static void Open(string placement) => ShowPopup();

    public static void ShowPopup() => TextPopup.Show("designPopup_text_item_comingsoon");
}
