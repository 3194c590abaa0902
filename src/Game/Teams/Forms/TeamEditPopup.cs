namespace Velkora.Game.Teams;

/// <summary>
/// A dialog with a team's details. It only checks the level, and doesn't send anything: teams are changed with
/// <see cref="ClanEdit"/>.
/// </summary>
public sealed class TeamEditPopup : InstantiateSingletonPopup<TeamEditPopup>
{
    public required TextField clanNameInput, clanSloganInput, requireLevelInput;
    public required UI_TeamType isPublicToggle;

    public static TeamEditPopup Build()
    {
        var frame = new Dialog("team_tab_edit");
        var popup = frame.Finish(new TeamEditPopup
        {
            clanNameInput = frame.Body.AddFormLine("team_text_name").AddField("team_text_namehint"),
            clanSloganInput = frame.Body.AddFormLine("team_text_slogan").AddField("team_text_sloganhint"),
            requireLevelInput = frame.Body.AddFormLine("team_text_fromlevel").AddField(),
            isPublicToggle = UI_TeamType.Build(frame.Body.AddFormLine("team_text_type")),
        });
        frame.AddButton(ButtonLook.Green, "info_popup_button_ok").Clicked.Add(popup.OnEditTeamConfirm);
        return popup;
    }

    public static TeamEditPopup Create() => GetOrBuild(Build);

    public void OnEditTeamConfirm()
    {
        if (!int.TryParse(requireLevelInput.Text, out _)) TextPopup.Show("text_popup_text_wrongformat", Transform);
    }
}
