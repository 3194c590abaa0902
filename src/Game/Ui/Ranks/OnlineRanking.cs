namespace Velkora.Game.Ui;

/// <summary>A ranking from the backend. Tapping a row offers a closer look. If the ranking can't be loaded, a notice says so.</summary>
public abstract class OnlineRanking : PanelList
{
    public SceneObject? failureNotice;

    /// <summary>Raised when the player wants to try again.</summary>
    public Event OnRetry { get; } = new();

    /// <summary>The only button of the panel that opens for a tapped row.</summary>
    protected abstract PanelButton View { get; }

    public static T Build<T>(RectTransform parent, T list, Place place, bool hasJumpButtons = false) where T : OnlineRanking
    {
        var root = (RectTransform)parent.AddList(list, place, hasPinnedRow: true, hasJumpButtons).Transform;
        var notice = root.AddColumn(36, place: Place.Middle(820));
        notice.Object.Add(new SizeFitter { Width = false });
        notice.AddPicture("wifi-off", 220);
        notice.AddBodyText("leaderboard_text_offline");
        notice.AddButton(ButtonLook.Blue, "leaderboard_button_retry", "again").Clicked.Add(list.OnRetry.Invoke);
        (list.failureNotice, notice.Object.Active) = (notice.Object, false);
        list.AddPanel(list.View);
        return list;
    }

    public void ShowWaiting()
    {
        failureNotice?.Active = false;
        ShowLoading(true);
    }

    public virtual void ShowFailure()
    {
        ShowLoading(false);
        failureNotice?.Active = true;
    }
}
