namespace Velkora.Game.Ui;

/// <summary>A ranking from the backend. A tap on a row offers a closer look. When it can't be loaded it says so instead.</summary>
public abstract class OnlineRanking : PanelList
{
    public SceneObject? failureNotice;

    /// <summary>The player wants to try again.</summary>
    public Event OnRetry { get; } = new();

    /// <summary>The one button of the panel.</summary>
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
