using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>The tab for joining a team on the home screen. It starts with an invitation, whose button opens the search.</summary>
public sealed class JoinClanTab : TeamFinder
{
    public required Button joinClanBtn;
    public required SceneObject joinObj, findObj;

    public static JoinClanTab Build(RectTransform content)
    {
        var (card, view) = (content.AddInvitation(), content.Add(Place.Fill(), "Search"));
        view.Object.Active = false;
        var (name, search, list) = AddSearchView(view);
        var tab = content.Object.Add(new JoinClanTab
        {
            joinClanBtn = card.AddRow().AddButton(ButtonLook.Green, "team_button_find", "search", ButtonSize.Large with { Padding = 80 }),
            joinObj = card.Object,
            findObj = view.Object,
            nameInputField = name,
            clanSearchManager = list,
        });
        tab.SearchOn(search);
        tab.joinClanBtn.Clicked.Add(tab.OnJoinClick);
        return tab;
    }

    public void OnJoinClick()
    {
        (joinObj.Active, findObj.Active) = (false, true);
        OnFetchRandomClan();
    }

    protected override void FetchRandom(FetchRandomClanReq request) => Send(request, "JoinClanTab JoinClanTab_FetchRandom", ShowRandom);

    protected override void Search(SearchClanReq request)
    {
        const string Fault = "JoinClanTab JoinClanTab_Search";
        Send(request, Fault, reply =>
        {
            if (reply is SearchClanRes { d.ItemData: var teams }) ShowTeams(teams);
            else WQAnalytic.Error(Fault);
        });
    }
}
