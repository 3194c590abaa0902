namespace Velkora.Game.Teams;

/// <summary>The team tab with the lives that are waiting for the player. Fetches new ones each time it is shown.</summary>
public sealed class FreeLives : Component
{
    FreeLivesItemData?[] freeLivesDatas = [];
    bool isFetching;

    public required Label receivedLivesNumTxt;
    public required LocalizedText txtchange;
    public required FreeLivesItemManager freeLivesManager;
    public required SceneObject noLiveTxt;

    static LifeObj Lives => PlayerStatus.Instance.lifeInfo;

    public static FreeLives Build(RectTransform content)
    {
        const float HeadHeight = 190;
        var head = content.AddCard(HeadHeight, place: Place.Top(HeadHeight));
        head.AddPicture("heart", 150).Object.Add(new Sizing { MinWidth = 150 });
        var count = head.AddText("", Lettering.Plain(52));
        var below = Place.Fill(0, HeadHeight + 30, 0, 0);
        var list = content.AddList(new FreeLivesItemManager { itemTemplate = FreeLivesItem.Build }, below);
        return content.Object.Add(new FreeLives
        {
            receivedLivesNumTxt = count,
            txtchange = count.Get<LocalizedText>()!,
            freeLivesManager = list,
            noLiveTxt = list.AddEmptyInfo("people", "freelives_popup_text_none"),
        });
    }

    /// <summary>Updates the rows to match the list of lives, because each row claims the life at its own index.</summary>
    public void OnLiveChange()
    {
        if (!isFetching && freeLivesDatas.Length != Lives.ReceivedNum) LoadFreeLivesData();
        else UpdateLiveNumTxt();
    }

    public void UpdateLiveNumTxt()
    {
        int waiting = Lives.ReceivedNum;
        txtchange.Show(waiting < 2 ? "pageteam_button_livetab_info1" : "pageteam_button_livetab_info2", $"{waiting}");
        noLiveTxt.Active = waiting == 0 && !isFetching;
    }

    public void LoadFreeLivesData()
    {
        isFetching = false;
        freeLivesDatas = FreeLivesItemData.AllOf(Lives);
        freeLivesManager.SetData(freeLivesDatas);
        UpdateLiveNumTxt();
    }

    public void RemoveLiveData(int index) => freeLivesDatas[index] = null;

    protected override void OnCreate()
    {
        Listen(Lives.OnVariableChange, OnLiveChange);
        Listen(MenuEvent.OnReceivedLive, OnLiveChange);
    }

    protected override void OnEnable()
    {
        isFetching = true;
        UpdateLiveNumTxt();
        freeLivesManager.ShowLoading(true);
        Lives.FetchHelpedLive(() =>
        {
            if (!IsDestroyed) LoadFreeLivesData();
        });
    }
}
