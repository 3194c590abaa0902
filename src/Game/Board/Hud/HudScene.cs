namespace Velkora.Game.Board;

/// <summary>Builds the HUD around the board.</summary>
static class HudScene
{
    static readonly ItemID[] boosters = [ItemID.DrillBooster, ItemID.BroomBooster, ItemID.MagnetBooster, ItemID.HammerBooster];

    public static UIManager Build(Scene scene, ScrewGameManager board)
    {
        var strips = (RectTransform)board.freeSpotsController.Transform.Parent!;
        var safeArea = scene.AddCanvas("Bottom", new Canvas { Order = BoardOrder.Strips }).Add(Place.Fill(), "SafeArea");
        var bar = safeArea.Add(Place.Bottom(BoosterButton.Size, bottom: 70), "Boosters");
        bar.Object.Add(new Canvas());

        var view = scene.AddCanvas("Top", new Canvas { Order = BoardOrder.TopRow });
        var row = view.Add(Place.Top(180), "Row");
        row.Object.Add(new Canvas());
        var level = row.AddText("level_button_home", Lettering.Title, Place.On(Spot.Top, 400, 90, y: 42));
        var pause = AddSquare(row, ButtonLook.Violet, "pause", Place.On(Spot.TopRight, 116, 116, 44, 40));
        pause.Shortcut = Key.Escape;
        var counter = view.AddCounter("screw", hasPlusButton: false, overhang: 12, place: Place.At(44, 54, 270, Counter.Height));
        UIManager.AddOfflineSign(strips, Place.On(Spot.TopRight, 116, 116, 36, 590));

        var arrival = new Clip("ui_in", 0.5f)
            .Shift(row, Motions.Out, (0, new(0, 120)), (0.5f, Vector2.Zero))
            .Shift(bar, Motions.Overshoot, (0, new(0, -260)), (0.5f, Vector2.Zero));
        return view.Object.Add(new UIManager
        {
            edges = [view.Object.Add(new CanvasGroup()), safeArea.Object.Add(new CanvasGroup())],
            objScrewCount = counter,
            localLevelText = level.Get<LocalizedText>()!,
            levelStateManager = AddMarks(row, level),
            pauseButton = pause.TrackedAs(ButtonID.Setting),
            removeAdsPopupButton = AddSquare(strips, ButtonLook.Gold, "no-ads", Place.At(36, 590, 116, 116)).TrackedAs(ButtonID.RemoveAds),
            boxController = board.boxes[0].Transform.Parent!.Object.Add(new BoxController()),
            bottomPanel = bar.Object,
            boosterButtons = [.. boosters.Select((booster, i) => BoosterButton.Build(bar, booster, PlaceInBar(i)))],
            rectSafeAreas = [safeArea],
            canvasGroups = [.. ((RectTransform[])[strips, row, bar]).Select(part => part.Object.Add(new CanvasGroup()))],
            animOverlayCanvas = view.Object.Add(new Animator(arrival) { InRealTime = false }),
            transScrewStart = view.Add(Place.Middle(), "CounterStart"),
            imgTransparent = Dimmer.Build(scene, BoardOrder.Dimmer, darkness: 0.8f, takesTouches: true),
            imgTopTransparent = Dimmer.Build(scene, BoardOrder.Dimmer, darkness: 0.7f, takesTouches: true),
            warningObj = AddWarning(board.freeSpotsController.Panel),
        });
    }

    static Place PlaceInBar(int button) => Place.At(58 + 260 * button, 0, BoosterButton.Size, BoosterButton.Size);

    static SingleTouchButton AddSquare(RectTransform parent, ButtonLook look, string icon, Place place) =>
        parent.AddButton(look, icon: icon, size: ButtonSize.Square, place: place);

    /// <summary>Adds the marks of a hard level: its number is red, with a grim face beside it.</summary>
    static StateChangeManager AddMarks(RectTransform row, Label level)
    {
        var beside = Place.On(Spot.Top, 110, 110, x: 270, y: 36);
        var (hard, superHard) = (row.AddPicture("hard", 110, beside), row.AddPicture("super-hard", 110, beside));
        var marks = row.Object.Add(new StateChangeManager());
        marks.When(nameof(LevelMark.Normal)).Hide(hard, superHard).Style(level, Lettering.Title);
        marks.When(nameof(LevelMark.Hard)).Show(hard).Hide(superHard).Style(level, Lettering.Title.On(ButtonLook.Red.Lip));
        marks.When(nameof(LevelMark.SuperHard)).Show(superHard).Hide(hard).Style(level, Lettering.Title.On(ButtonLook.Red.Edge));
        return marks;
    }

    static Animator AddWarning(RectTransform panel)
    {
        var ring = panel.AddShape(new Plate(Color.Clear, 72) { Edge = new(10, ButtonLook.Red.Bottom) }, Place.Fill(-2, -2, -2, -12));
        ring.Object.Add(new Canvas());
        var light = ring.Object.Add(new CanvasGroup { Alpha = 0 });
        var idle = new Clip("warning_idle", 0.75f) { Loops = true }.Fade(light, Motions.Sine, (0, 0.3f), (0.375f, 1), (0.75f, 0.3f));
        var off = new Clip("warning_off", 0.25f).Fade(light, Ease.Linear, (0, 0.3f), (0.25f, 0));
        return ring.Object.Add(new Animator(idle, off) { InRealTime = false });
    }
}
