namespace Velkora.Game.Board;

/// <summary>
/// A button of the booster bar. It uses its booster, or offers to sell one when none is left. Until the booster is unlocked, the
/// button shows the level that unlocks it.
/// </summary>
public sealed partial class BoosterButton : Component
{
    public const float Size = 184;

    /// <summary>How much the opacity of the arrow changes per second while it fades in or out.</summary>
    const float ArrowPace = 100 / 255f;

    Tween? highLightLoop;

    public required ItemID boosterID { get; init; }
    public required SingleTouchButton Button { get; init; }
    public required CanvasGroup activeState { get; init; }
    public required SceneObject lockState { get; init; }
    public required SceneObject addBoosterIcon { get; init; }
    public required Label boosterCountText { get; init; }
    public required LocalizedText localLvText { get; init; }
    public required CanvasGroup arrow { get; init; }

    public bool IsUnlock { get; private set; }

    public bool IsHightlighting => highLightLoop is { IsDone: false };

    int Count => BoosterStatus.Instance[boosterID];

    bool IsTaught => TutorialManager.TaughtBooster == boosterID;

    public static BoosterButton Build(RectTransform bar, ItemID booster, Place place)
    {
        var (root, round) = (bar.Add(place, $"{booster}"), ButtonSize.Round(Size));
        var active = root.Add(Place.Fill(), "Active");
        active.Object.Add(new Canvas());
        var button = active.AddButton(ButtonLook.Violet, icon: NameOf(booster)!, size: round, place: Place.Fill());
        var more = active.AddShape(ButtonLook.Green.Plate(ButtonSize.Round(66)), Place.On(Spot.BottomRight, 66, 66, -12, -14));
        more.Rect.AddPicture("plus", 44);

        var locked = root.AddShape(ButtonLook.Disabled.Plate(round), Place.Fill()).Rect;
        locked.AddPicture(NameOf(booster)!, round.Icon).Tint = Color.White.WithAlpha(0.3f);
        locked.AddLock(76, Place.On(Spot.Top, 76, 76, y: 34));
        var level = locked.AddPill(place: Place.On(Spot.Bottom, 148, 48, y: -14));

        var arrow = root.Add(Place.On(Spot.Top, 0, 0, y: -70), "Above").AddShape(new Arrow(), Place.Middle(112, 96));
        arrow.Object.Add(new Canvas());
        return root.Object.Add(new BoosterButton
        {
            boosterID = booster,
            Button = button.TrackedAs(ButtonID.Activate),
            activeState = active.Object.Add(new CanvasGroup()),
            lockState = locked.Object,
            addBoosterIcon = more.Object,
            boosterCountText = active.AddBadge("", Plates.Count, Place.On(Spot.BottomRight, 54, 54, -8, -10)),
            localLvText = level.Object.Add(new LocalizedText()),
            arrow = arrow.Object.Add(new CanvasGroup { Alpha = 0 }),
        });
    }

    /// <summary>Uses the booster, or offers to sell one. In a lesson, only the booster being taught can be used, and it is free.</summary>
    public void OnClickBoosterButton()
    {
        if (TutorialManager.TaughtBooster != ItemID.None && !IsTaught) return;
        Project.OnBoosterButtonClick.SafeInvoke(boosterID);
        var board = ScrewGameManager.Instance!;
        if (Count > 0 || IsTaught)
            // The board runs this routine, because the hammer hides this button, which would stop it.
            board.StartRoutine(board.ActiveBooster(boosterID, isUsed => { if (isUsed) Use(board); }));
        else if (Runtime.Pointers.IsSecondClick) return; // the first click used the last one
        else if (boosterID != ItemID.DrillBooster || board.freeSpotsController.HasMore) Offer(board.GetBoosterBought(boosterID), () =>
        {
            board.AddBoosterBought(boosterID);
            RefreshCountText();
        });
    }

    public void RefreshCountText() => SetCountText(Count + (IsTaught ? 1 : 0));

    public void UpdateBoosterCount() => RefreshCountText();

    public void SetCountText(int count)
    {
        boosterCountText.WriteNumber(count);
        boosterCountText.Transform.Parent!.Object.Active = count > 0;
        addBoosterIcon.Active = count <= 0;
    }

    /// <summary>Shows a bouncing arrow above the button.</summary>
    public void HighLight()
    {
        if (!IsUnlock) return;
        FadeArrow(1);
        arrow.Transform.LocalPosition = Vector3.Zero;
        highLightLoop = arrow.Transform.MoveLocalTo(new(0, 30, 0), 0.2f).Ease(Ease.OutQuad).YoYo();
    }

    public void UnHighLight() => FadeArrow(0).Then(() => arrow.Transform.LocalPosition = Vector3.Zero);

    protected override void OnStart()
    {
        IsUnlock = BoosterStatus.Instance.GetBoosterData(boosterID).isUnlock;
        (activeState.Object.Active, lockState.Active) = (IsUnlock, !IsUnlock);
        Button.SetInteractable(IsUnlock);
        Listen(Button.Clicked, OnClickBoosterButton);
        RefreshCountText();
        var config = BoosterConfig.Instance[boosterID];
        localLvText.key = config == null ? "designPopup_text_item_comingsoon" : "level_button_home";
        localLvText.replaceValueFirst = $"{config?.unlockLevel}";
        localLvText.OnLanguageChange();
    }

    /// <summary>Returns the name of the booster's icon, which analytics also use.</summary>
    static string? NameOf(ItemID booster) => booster switch
    {
        ItemID.DrillBooster => "drill",
        ItemID.BroomBooster => "broom",
        ItemID.MagnetBooster => "magnet",
        ItemID.HammerBooster => "hammer",
        _ => null,
    };

    /// <summary>Pays for the booster. This happens before its effect begins, because that may win the level.</summary>
    void Use(ScrewGameManager board)
    {
        DataPersistent.RunInTransaction(() =>
        {
            Project.OnBoosterUse.SafeInvoke(boosterID);
            if (IsTaught) TutorialManager.Instance!.boosterTut = ItemID.None;
            else BoosterStatus.Instance[boosterID]--;
            board.PutAtStake();
        });
        if (NameOf(boosterID) is { } name)
            WQAnalytic.DataBucketResourceSpend(WQAnalytic.ResourceType.booster, name, 1, "use_booster", "use", Count);
        RefreshCountText();
    }

    Tween FadeArrow(float alpha)
    {
        highLightLoop?.Kill();
        Runtime.Tweens.Kill(arrow);
        return arrow.FadeTo(alpha, MathF.Abs(alpha - arrow.Alpha) / ArrowPace).Ease(Ease.Linear);
    }
}
