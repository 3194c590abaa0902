namespace Velkora.Game.Events;

/// <summary>What the league's popups have in common.</summary>
static class LeaguePopups
{
    public const string Title = "league_popup_text_title", OfflineMessage = "text_popup_text_plscheckinternet";

    /// <summary>Adds the league's shield between two medals.</summary>
    public static RectTransform AddLeagueShowcase(this RectTransform parent)
    {
        var showcase = parent.AddShowcase("league", ShowcaseLook.Royal, height: 450, size: 390).Rect;
        showcase.AddPicture("medal-2", 190, Place.Middle(190, 190, x: -270, y: 50));
        showcase.AddPicture("medal-3", 190, Place.Middle(190, 190, x: 270, y: 50));
        return showcase;
    }
}
