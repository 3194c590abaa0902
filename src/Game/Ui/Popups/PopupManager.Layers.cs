namespace Velkora.Game.Ui;

// The z-order of the popups, with one dim layer directly beneath the newest.
public sealed partial class PopupManager
{
    /// <summary>The difference in sort order between two popups, which leaves room for each one's effects.</summary>
    const int OrderStep = 100;

    const float Dimmed = 0.66f, DimTime = 0.2f;

    BasePopup? topPopup;
    int defaultSortingOrder;
    Routine? fade;

    /// <summary>Whether the newest popup needs the dim layer.</summary>
    bool usingDefaultTransparent = true;

    /// <summary>The canvas around all popups.</summary>
    public required Canvas canvas;

    /// <summary>The dim layer. It also keeps touches away from whatever is behind it.</summary>
    public required CanvasGroup transparent;

    /// <summary>The open popups, in the order in which they were shown.</summary>
    public List<BasePopup> popupStacks { get; } = [];

    /// <summary>Raised when a popup opens or closes, with the number that are open now.</summary>
    public static Event<int> OnShowPopupCountChanged => Runtime.Current.Get<Counts>().Changed;

    public Event OnShowingPopupChange { get; } = new();

    /// <summary>The last popup that was fully shown, or null if one has closed since.</summary>
    public BasePopup? ShowingPopup
    {
        get;
        internal set
        {
            field = value;
            OnShowingPopupChange.SafeInvoke();
        }
    }

    public int SortingOrder => defaultSortingOrder;

    /// <summary>The sort order just below the dim layer, which is above all popups except the newest.</summary>
    public int OrderBelowNewest => OrderOf(transparent.Transform) - 1;

    public void SetSortingOrder(int order) => canvas.Order = order;

    public void ResetOrder() => canvas.Order = defaultSortingOrder;

    /// <summary>Keeps a popup above all others. It also stays open when all others are closed.</summary>
    public void AddTopPopup(BasePopup popup) => topPopup = popup;

    /// <summary>Hides the newest popup. Returns whether others are still open.</summary>
    public bool SequenceHidePopup()
    {
        if (CurrentPopupNumber == 0) transparent.Object.Active = false;
        else popupStacks[^1].Hide();
        return CurrentPopupNumber > 0;
    }

    internal int OrderOf(Transform popup) => defaultSortingOrder + OrderStep * popup.SiblingIndex;

    internal void AddPopup(BasePopup popup)
    {
        if (popupStacks.Contains(popup)) return;
        popupStacks.Add(popup);
        OnShowPopupCountChanged.SafeInvoke(popupStacks.Count);
    }

    internal void RemovePopup(BasePopup popup)
    {
        if (popupStacks.Remove(popup)) OnShowPopupCountChanged.SafeInvoke(popupStacks.Count);
    }

    /// <summary>Moves a popup to the top. The others keep their order.</summary>
    internal void MoveElementToTopStack(BasePopup popup)
    {
        int place = popupStacks.IndexOf(popup);
        if (place < 0 || place == popupStacks.Count - 1) return;
        popupStacks.RemoveAt(place);
        int newSortOrder = popupStacks[0].SortOrder();
        popupStacks.Add(popup);
        foreach (var each in popupStacks) each.ChangeSortOrder(newSortOrder++);
    }

    /// <summary>Moves the dim layer to where it belongs now.</summary>
    /// <param name="active">Whether a popup has opened, so that the layer fades in.</param>
    /// <param name="overlay">Whether the layer moves to directly beneath the newest popup.</param>
    internal void ChangeTransparentOrder(bool active, bool overlay)
    {
        if (active)
        {
            if (!transparent.Object.Active) transparent.Alpha = 0;
            transparent.Object.Active = usingDefaultTransparent;
            StopRoutines(); // this also cancels all waiting for a free screen, and a running preload
            fade = StartRoutine(FadeTo(Dimmed, DimTime, hideTransparent: false));
        }
        if (CurrentPopupNumber == 0) transparent.Object.Active = false;
        else if (overlay) transparent.Transform.SiblingIndex = CurrentPopupNumber - 1;
        UpdatePopupSortOrder();
        MenuEvent.changeTransparentCallback.SafeInvoke();
    }

    /// <summary>Fades the dim layer out if the last popup is closing.</summary>
    internal void CheckFadeOut(float time)
    {
        if (CurrentPopupNumber > 0) return;
        fade?.Stop();
        fade = StartRoutine(FadeTo(0, time, hideTransparent: true));
    }

    /// <summary>Fades out all popups but this one. Returns those that hadn't already made way for another.</summary>
    internal List<BasePopup> HideOthers(BasePopup requester) => [.. Others(requester).Where(popup => popup.StepAside())];

    internal void ShowOthers(BasePopup requester)
    {
        foreach (var popup in Others(requester))
            if (requester.hideByThis?.Contains(popup) == true) popup.ComeBack();
    }

    IEnumerable<BasePopup> Others(BasePopup popup) =>
        parent.Children.Select(child => child.Object.Get<BasePopup>()).OfType<BasePopup>().Where(each => each != popup).ToArray();

    IEnumerator FadeTo(float aValue, float aTime, bool hideTransparent)
    {
        float from = transparent.Alpha;
        for (float t = 0; t < 1;)
        {
            t = Math.Min(1, t + Runtime.Clock.RealDelta / aTime);
            transparent.Alpha = from + (aValue - from) * t;
            yield return null;
        }
        if (hideTransparent) transparent.Object.Active = false;
    }

    void UpdatePopupSortOrder()
    {
        foreach (var child in parent.Children)
        {
            var layer = child.Object.Get<Canvas>() ?? child.Object.Add<Canvas>();
            (layer.TakesTouches, layer.Order) = (child.Object.Get<BasePopup>() is not { isHiding: true }, OrderOf(child));
        }
        foreach (var popup in popupStacks) popup.UpdateFxGroup();
        if (topPopup is not { isShowed: true } || topPopup.Get<Canvas>() is not { } top) return;
        top.Order = ScreenOrder.TopPopup;
        transparent.Get<Canvas>()!.Order = ScreenOrder.TopPopup - 1;
    }

    sealed class Counts { public readonly Event<int> Changed = new(); }
}
