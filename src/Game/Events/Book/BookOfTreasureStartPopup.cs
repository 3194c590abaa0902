using Velkora.Game.Home;

namespace Velkora.Game.Events;

/// <summary>Explains the Book of Treasure, and lets the player start a level.</summary>
public sealed class BookOfTreasureStartPopup : EventPopup<BookOfTreasureStartPopup>
{
    const string Description = "bookstreasure_startpopup_text_descript";

    public required BookOfTreasureInfo bookInfo;
    public required Button btnContinue;

    bool CanPlay => SceneLoader.Instance!.IsMenuScene && status is { IsFinished: false };

    public static BookOfTreasureStartPopup Build()
    {
        var frame = new Dialog(BookOfTreasurePopup.Title);
        var showcase = frame.Body.AddShowcase("book", ShowcaseLook.Royal, height: 480, size: 370).Rect;
        var time = showcase.AddTimeBelow();
        var strip = (RectTransform)frame.Body.Add(new Sizing { Height = 190 }).Transform;
        var bar = BoTProgressCtrl.Build(strip, 72, Place.Bottom(72, 120, 44, 160));
        var info = new BookOfTreasureInfo { progressCtrl = bar, prizeValue = bar.prizeValue!, bookSpawnTarget = bar.Transform };
        var words = frame.AddText(Description);
        var play = frame.AddButton(ButtonLook.Green, size: ButtonSize.Large);
        var popup = new BookOfTreasureStartPopup
        {
            bookInfo = strip.Object.Add(info),
            btnContinue = play,
            txtDescriptChangeL = words.Get<LocalizedText>(),
            txtPlayButtonChangeL = play.AddText("start_popup_button_continue").Get<LocalizedText>(),
        };
        play.Clicked.Add(popup.OnContinueClick);
        return frame.Finish(popup.WithTimeLabel(time));
    }

    public override void ShowPopup(EventStatus status, Action? onShowComplete, Action? onHideComplete)
    {
        base.ShowPopup(status, onShowComplete, onHideComplete);
        var book = (BookOfTreasureStatus)status;
        txtDescriptChangeL!.Show(Description, book.IsFinished ? "" : $"{book.numberRequired - book.AcquiredNumber}");
        txtPlayButtonChangeL!.Show(CanPlay ? "startlv_popup_button_play" : "start_popup_button_continue");
        bookInfo.SetStatus(book);
    }

    public void OnContinueClick()
    {
        if (CanPlay)
        {
            PopupManager.Instance!.CloseAllPopup(keepFirstAnim: true);
            HomeManager.Instance!.StartLevel();
            return;
        }
        Hide();
        if (status is BookOfTreasureStatus { UnlockShowed: false } book) BookOfTreasurePopup.Instance!.Show(book);
    }
}
