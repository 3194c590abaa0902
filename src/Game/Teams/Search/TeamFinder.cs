using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>
/// A field for a team's name above the teams that were found. Without a name, random teams that suit the player are shown.
/// </summary>
public abstract class TeamFinder : Component
{
    public required TextField nameInputField;
    public required ClanSearchManager clanSearchManager;

    /// <summary>Whether the player is still looking for a team. Checks the text field, because the rows may have scrolled away.</summary>
    public bool IsVisible => Runtime.Pointers.CanReach(nameInputField);

    public void OnSearchButtonClick()
    {
        if (nameInputField.Text == "") OnFetchRandomClan();
        else Search(new SearchClanReq(nameInputField.Text));
    }

    public void OnFetchRandomClan() => FetchRandom(new FetchRandomClanReq(PlayerStatus.Instance.Level));

    protected static (TextField Name, Button Search, ClanSearchManager List) AddSearchView(RectTransform view)
    {
        var row = view.AddRow(20, place: Place.Top(116, TeamTabs.Margin, 26, TeamTabs.Margin));
        var name = row.AddField("team_text_namehint");
        name.MaxLength = PlainName.MaxTeamLength;
        var search = row.AddButton(ButtonLook.Blue, icon: "search", size: ButtonSize.Square);
        return (name, search, ClanSearchManager.Build(view, Place.Fill(TeamTabs.Margin, 166, TeamTabs.Margin, 0)));
    }

    protected void SearchOn(Button button)
    {
        button.Clicked.Add(OnSearchButtonClick);
        nameInputField.Submitted.Add(_ => OnSearchButtonClick());
    }

    protected abstract void FetchRandom(FetchRandomClanReq request);
    protected abstract void Search(SearchClanReq request);

    /// <param name="fault">The name under which an error is reported.</param>
    protected void Send(RequestBase request, string fault, OnResponseCallback handle) =>
        RequestGate.Send(this, request, reply => ErrorReporting.Guard(() => handle(reply), fault));

    protected void ShowRandom(ResponseBase reply)
    {
        if (reply is FetchRandomClanRes { d.ItemDatas: var teams }) ShowTeams(teams);
        else Connection.ShowErrorText(reply.State);
    }

    protected void ShowTeams(List<ClanItemDataRes> teams) => clanSearchManager.SetData([.. teams.Select(ClanSearchItemData.From)]);
}
