namespace Velkora.Game.Events;

/// <summary>The Book of Treasure's page, with the current stage's progress above a list of all stages.</summary>
public sealed class BookOfTreasurePopup : EventPopup<BookOfTreasurePopup>
{
    public const string Title = "bookstreasure_popup_text_title";

    /// <summary>The number of completed stages to show above the current one when the page opens.</summary>
    const int StagesAbove = 2;

    public required BoTProgressCtrl bookProgress;
    public required BoTItemManager bookManager;

    BookOfTreasureStatus bookStatus => (BookOfTreasureStatus)status!;

    public static BookOfTreasurePopup Build()
    {
        var page = new EventPage(Title);
        var cover = page.Root.AddShape(PanelLook.Violet.Plate, Place.Fill(14, 470, 14, -120)).Rect;
        var sheet = cover.AddShape(PanelLook.Violet.Sheet, Place.Fill(22, 22, 22, 0)).Rect;
        var list = sheet.AddList(new BoTItemManager { itemTemplate = BoTItem.Build }, Place.Fill(0, 0, 0, 120));
        (list.scroller!.Spacing, list.scroller.Padding) = (0, new(0, 24));
        return page.Frame.Finish(new BookOfTreasurePopup
        {
            bookProgress = BoTProgressCtrl.Build(page.Root, 72, Place.Top(72, 180, 316, 230)),
            bookManager = list,
            btnInfo = page.Info,
        }.WithTimeLabel(page.Time));
    }

    public void Show(BookOfTreasureStatus status)
    {
        ShowPopup(status, null, null);
        bookProgress.SetProgress(status);
        LoadBookOfTreasureData();
    }

    public void LoadBookOfTreasureData()
    {
        bookManager.SetData([.. BookOfTreasureStatus.dataSet.Select((_, stage) => new BoTItemData(stage, bookStatus.currentStage))]);
        bookManager.scroller!.JumpTo(Math.Max(0, bookStatus.currentStage - StagesAbove), 0).Finish();
    }

    public override void Hide()
    {
        base.Hide();
        SlideHomeIn();
    }

    protected override void OnInfoClick() => BookOfTreasureStartPopup.Instance!.ShowPopup(bookStatus, null, null);
}
