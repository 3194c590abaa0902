namespace Velkora.Game.Events;

/// <summary>Tells the player that they can join the league. It has no <see cref="PopupID"/>, so it has to be built directly.</summary>
public sealed class RoyalLeagueQualifyPopup : InstantiateSingletonPopup<RoyalLeagueQualifyPopup>
{
    public static RoyalLeagueQualifyPopup Build()
    {
        var frame = new Dialog(LeaguePopups.Title, hasRays: true);
        frame.Body.AddLeagueShowcase();
        frame.AddText("league_popup_text_qualified");
        var popup = new RoyalLeagueQualifyPopup();
        frame.AddButton(ButtonLook.Green, "start_popup_button_continue", size: ButtonSize.Large).Clicked.Add(popup.OnContinueClick);
        return frame.Finish(popup);
    }

    public void ShowPopup() => Show();

    public void OnContinueClick() => Hide();

    public void HidePopup()
    {
        Hide();
        SlideHomeInIfLast();
    }

    public override void OnCloseClick() => HidePopup();
}
