namespace Velkora.Game.Events;

/// <summary>Explains the piggy bank in three steps: its icon, and then the two halves of its popup.</summary>
public static class EventTutorial
{
    /// <summary>How long a new text stays before it can be tapped away, in seconds.</summary>
    const float MinReadingTime = 0.5f;

    static WQTutorialManager Overlay => WQTutorialManager.Instance!;

    /// <summary>Plays the tutorial. A scene change ends it, and the overlay then cleans up after itself.</summary>
    public static IEnumerator ShowTutPiggyBankUnlock()
    {
        if (EventManager.Instance?.events.OfType<PiggyBankInfo>().FirstOrDefault() is not { Object.IsLive: true } icon) yield break;
        try
        {
            PointAt(icon);
            while (!IsOver() && PiggyBankPopup.Existing is not { isShowed: true })
            {
                Overlay.ShowHand(true, icon.Transform.Position); // the window may be resized
                yield return null;
            }
            if (IsOver()) yield break;

            var popup = PiggyBankPopup.Existing!;
            Overlay.ReleaseFocusObjects();
            Overlay.ShowHand(false, default);
            Overlay.HideDialog(immediate: true);
            icon.Object.Active = false;
            yield return Wait.Until(() => IsOver() || popup.DoneShow || !popup.isShowed);
            yield return Explain(popup.upperPart, "tutmanager_popup_text_piggybank2", dialogY: -500);
            yield return Explain(popup.lowerPart, "tutmanager_popup_text_piggybank3", dialogY: 120);
        }
        finally
        {
            if (!icon.IsDestroyed) Clear(icon);
        }

        bool IsOver() => icon.IsDestroyed || !Overlay.blockRaycast.Object.Active;

        IEnumerator Explain(RectTransform part, string key, float dialogY)
        {
            if (IsOver()) yield break;
            Overlay.ShowMaskRange(part, padding: new(40, 60));
            Overlay.ShowDialog(key, new(0, dialogY));
            Overlay.ShowTapContinueCustom(true);
            yield return Wait.Seconds(MinReadingTime);
            yield return Wait.Until(() => IsOver() || IsTapped());
        }
    }

    static void PointAt(PiggyBankInfo icon)
    {
        Overlay.FocusOnObjects(icon.Object);
        Overlay.ShowDialog("tutmanager_popup_text_piggybank1", new(0, icon.Transform.LocalPosition.Y - 440));
    }

    /// <summary>Returns whether the mouse was pressed in this frame, or a finger is on the screen.</summary>
    static bool IsTapped()
    {
        var input = Runtime.Current.Input;
        return input.Events.Any(each => each.Phase == PointerPhase.Down) || input.Pressed.Keys.Any(id => id != InputState.Mouse);
    }

    static void Clear(PiggyBankInfo icon)
    {
        icon.Object.Active = true;
        if (WQTutorialManager.Existing is not { } overlay) return;
        overlay.ReleaseFocusObjects();
        overlay.HideEverything();
        overlay.EnableBlockRaycast(false);
        overlay.blockRaycast.Object.Active = false;
    }
}
