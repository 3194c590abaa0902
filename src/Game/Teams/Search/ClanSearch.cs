using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>
/// The team search in the <see cref="TeamPopup"/>. It starts over when it is shown, and when the player's team has been
/// deleted. Other changes leave the rows in place, because players who leave their team here want to join another one from the
/// list.
/// </summary>
public sealed class ClanSearch : TeamFinder
{
    public static ClanSearch Build(RectTransform content)
    {
        var (name, search, list) = AddSearchView(content);
        var tab = content.Object.Add(new ClanSearch { nameInputField = name, clanSearchManager = list });
        tab.SearchOn(search);
        return tab;
    }

    protected override void OnCreate() => Listen(ClanStatus.Instance.OnClanChange, change =>
    {
        if (change == ClanChangeType.ClanDelete) OnFetchRandomClan();
    });

    protected override void OnEnable()
    {
        nameInputField.Text = "";
        OnFetchRandomClan();
    }

    protected override void FetchRandom(FetchRandomClanReq request) => Load(request, "ClanCreate ClanSearch_Fetch", ShowRandom);

    protected override void Search(SearchClanReq request) => Load(request, "ClanCreate ClanSearch_Search", reply =>
    {
        if (reply is SearchClanRes { d.ItemData: { Count: > 0 } teams }) ShowTeams(teams);
        else if (reply.State == ResponeState.SUCCESS) TextPopup.Show("text_popup_text_clannotfound");
    });

    void Load(RequestBase request, string fault, OnResponseCallback handle)
    {
        clanSearchManager.ShowLoading(true);
        Send(request, fault, reply =>
        {
            clanSearchManager.ShowLoading(false);
            handle(reply);
        });
    }
}
