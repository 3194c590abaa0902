namespace Velkora.Game.Events;

/// <summary>Covers the icon of an event that isn't unlocked yet, with a padlock, the unlock level, and a bubble that explains it.</summary>
public sealed class EventLockHandler : Component
{
    const float BubbleWidth = 460;

    EventSide currentSide;

    public required ShortInfoPopup levelInfo;

    /// <summary>The bubble, which extends towards the middle of the screen, and its text.</summary>
    public required Transform levelBG;
    public required Label txtUnlockLevel;

    /// <summary>The unlock level on the badge, and in the bubble.</summary>
    public LocalizedText? unlockLeveltxtChange, txtChangeFeature;

    public static EventLockHandler Build(RectTransform icon)
    {
        var button = icon.Add(Place.Fill(), new SingleTouchButton());
        var badge = button.Rect;
        badge.Object.Add(new Canvas());
        badge.AddLock(72, Place.On(Spot.Top, 72, 72, y: 66));
        var pill = badge.AddPill(place: Place.On(Spot.Bottom, 130, 48)).LimitPillWidth(HomeIcon.MaxPillWidth);
        var level = pill.Object.Add(new LocalizedText { key = "event_lock_text_level" });

        var content = badge.Add(Place.Middle(), "Bubble");
        content.Object.Add(new Canvas { TakesTouches = false });
        content.Object.Add<CanvasGroup>();
        content.Object.Active = false;
        var side = content.Add(Place.Middle(), "Side");
        var plate = side.AddShape(Plates.Bubble, Place.Middle(BubbleWidth, 110, x: (HomeIcon.Width + BubbleWidth) / 2 + 10, y: -20));
        var words = plate.Rect.AddText("event_lock_text_opens", Lettering.Plain(40), Place.Fill(26, 10, 26, 10));
        return badge.Object.Add(new EventLockHandler
        {
            levelInfo = badge.Object.Add(new ShortInfoPopup { content = content.Object }),
            levelBG = side,
            txtUnlockLevel = words,
            unlockLeveltxtChange = level,
            txtChangeFeature = words.Get<LocalizedText>(),
        });
    }

    public void SetUnlockLevel(int unlockLevel)
    {
        unlockLeveltxtChange?.Show(unlockLeveltxtChange.key, $"{unlockLevel}");
        txtChangeFeature?.Show(txtChangeFeature.key, $"{unlockLevel}");
    }

    public void SwitchSide(EventSide side)
    {
        if (side == currentSide) return;
        currentSide = side;
        levelBG.LocalScale *= new Vector3(-1, 1, 1);
        txtUnlockLevel.Transform.LocalScale *= new Vector3(-1, 1, 1);
    }

    public void ToogleShow()
    {
        if (Object.Active) Hide();
        else Show();
    }

    public void Show() => levelInfo.ShowContent();

    public void Hide() => levelInfo.HideContent();

    public void SetActive(bool value) => Object.Active = value;
}
