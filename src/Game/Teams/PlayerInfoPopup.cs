namespace Velkora.Game.Teams;

/// <summary>Another player's profile. There is no such screen yet, and it says so.</summary>
public static class PlayerInfoPopup
{
    public static void ShowPopup(string id) => TextPopup.Show("designPopup_text_item_comingsoon");
}
