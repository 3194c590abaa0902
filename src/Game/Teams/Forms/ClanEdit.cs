using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>The form for changing the team that the player leads. It shows the team's current values each time it opens.</summary>
public sealed class ClanEdit : ClanForm
{
    int choosenIcon;

    public ITeamHost? Host { get; set; }

    protected override TeamDraft Draft => fields.Read(choosenIcon);

    public static ClanEdit Build(RectTransform content)
    {
        var form = content.Object.Add(new ClanEdit { fields = new(content, "team_button_save") });
        form.fields.btnSend.Clicked.Add(form.OnEditClanClick);
        var corner = Place.On(Spot.TopRight, 104, 104, 16, 16);
        var close = form.fields.EmblemPanel.AddButton(ButtonLook.Red, icon: "close", size: ButtonSize.Round(104), place: corner);
        close.Clicked.Add(form.CloseTab);
        return form;
    }

    public bool CheckUnchange() => Draft == new TeamDraft(Clan.ClanName, Clan.Icon, Clan.Slogan, Clan.IsPublic, Clan.RequiredLevel);

    public void CloseTab()
    {
        if (Clan.ClanJoined) Host?.SwitchToMyTeam();
    }

    public void OnEditClanClick()
    {
        if (!MaySend()) return;
        if (CheckUnchange())
        {
            TextPopup.Show("text_popup_text_plsmakechange");
            return;
        }
        var (name, icon, slogan, isPublic, level) = Draft;
        Send(new EditClanReq(name, icon, slogan, isPublic, level), "Edit Clan", "ClanEdit ClanEdit", () =>
        {
            Clan.EditClan(name, icon, slogan, isPublic, level);
            CloseTab();
        });
    }

    protected override void OnIconChosen(int index) => choosenIcon = index;

    protected override void OnEnable()
    {
        fields.ShowIcon(choosenIcon = Clan.Icon);
        (fields.clanNameInput.Text, fields.clanSloganInput.Text) = (Clan.ClanName, Clan.Slogan);
        (fields.requiredLevel.RequiredLevel, fields.teamType.IsPublic) = (Clan.RequiredLevel, Clan.IsPublic);
    }
}
