using Velkora.Game.Home;
using Velkora.Game.Teams;

namespace Velkora.Game.LevelFlow;

/// <summary>
/// Shows the lives that teammates have sent, or invites players without a team to join one. The game shows the lives on the team page
/// instead, as <see cref="FreeLives"/>.
/// </summary>
public sealed class FreeLifePopup : InstantiateSingletonPopup<FreeLifePopup>
{
    LifeObj? lifeStatus;

    public required Label receivedNumTxt, txtUnlockLevel;
    public required FreeLivesItemManager freeLivesManager;
    public required SceneObject noLiveTxt;
    public required Button joinClanBtn;

    /// <summary>The state of the popup ("TeamJoined" or "TeamNotJoin") and of its button ("Unlock" or "Locked").</summary>
    public required StateChangeManager stateManager, btnJoinState;

    LifeObj Lives => lifeStatus ?? PlayerStatus.Instance.lifeInfo;

    public static FreeLifePopup Build()
    {
        var frame = new Dialog("freelives_popup_text_title");
        var head = frame.Body.AddShowcase("heart", height: 190);
        head.Picture.Rect.Place = Place.On(Spot.Left, 160, 160, 30);
        head.Sparkles.Active = false;
        var count = head.Picture.Rect.AddLabel("", Lettering.Title.On(PanelLook.Red.Edge), Place.Middle(110, 80, y: -4));
        head.Rect.AddText("freelives_popup_text_received", place: Place.Fill(210, 20, 30, 20));
        var room = (RectTransform)frame.Body.Add(new Sizing { Height = 640 }).Transform;
        var list = room.AddList(new FreeLivesItemManager { itemTemplate = FreeLivesItem.Build }, Place.Fill());
        var none = room.AddText("freelives_popup_text_none", Lettering.Faint(44), Place.Fill(40));

        var team = frame.Body.AddShowcase("people");
        var invitation = frame.AddText("freelives_popup_text_join");
        var join = frame.AddButton(ButtonLook.Green, "freelives_popup_button_join");
        var locked = frame.AddButton(ButtonLook.Green, icon: "lock");
        locked.IsInteractable = false;

        var (states, joinStates) = (frame.Root.Object.Add<StateChangeManager>(), frame.Body.Object.Add<StateChangeManager>());
        states.When("TeamJoined").Show(head, room.Object).Hide(team, invitation, join, locked);
        states.When("TeamNotJoin").Show(team, invitation).Hide(head, room.Object);
        joinStates.When("Unlock").Show(join).Hide(locked);
        joinStates.When("Locked").Show(locked).Hide(join);
        return frame.Finish(new FreeLifePopup
        {
            receivedNumTxt = count,
            freeLivesManager = list,
            noLiveTxt = none.Object,
            joinClanBtn = join,
            txtUnlockLevel = locked.AddText("level_button_home"),
            stateManager = states,
            btnJoinState = joinStates,
        });
    }

    public static void Open() => GetOrBuild(Build).ShowPopup(PlayerStatus.Instance.lifeInfo);

    public void ShowPopup(LifeObj lifeStatus)
    {
        this.lifeStatus = lifeStatus;
        lifeStatus.OnVariableChange.AddOnce(OnLiveChange);
        if (ClanStatus.Instance.clanJoined) ShowReceived();
        else ShowJoinTeamPrompt(ClanStatus.Instance);
        Show(overlay: true);
    }

    public void LoadFreeLivesData()
    {
        OnLiveChange();
        freeLivesManager.SetData(FreeLivesItemData.AllOf(Lives));
    }

    public void OnJoinClick()
    {
        Hide();
        HomeManager.Instance?.ActiveMenuTab(MenuTabID.Team);
        MenuTeam.Existing?.OnJoinClick();
    }

    public override void Hide()
    {
        base.Hide();
        SlideHomeInIfLast();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        joinClanBtn.Clicked.Add(OnJoinClick);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        lifeStatus?.OnVariableChange.Remove(OnLiveChange);
    }

    void ShowReceived()
    {
        stateManager.ChangeState("TeamJoined");
        LoadFreeLivesData();
        int known = Lives.ReceivedNum;
        Lives.FetchHelpedLive(() =>
        {
            if (isShowed && Lives.ReceivedNum != known) LoadFreeLivesData();
        });
    }

    void ShowJoinTeamPrompt(ClanStatus clan)
    {
        stateManager.ChangeState("TeamNotJoin");
        btnJoinState.ChangeState(clan.IsUnlocked ? "Unlock" : "Locked");
        txtUnlockLevel.Get<LocalizedText>()!.replaceValueFirst = $"{clan.unlockLevel}";
        txtUnlockLevel.Write("level_button_home");
    }

    void OnLiveChange() => (receivedNumTxt.Text, noLiveTxt.Active) = ($"{Lives.ReceivedNum}", Lives.ReceivedNum == 0);
}
