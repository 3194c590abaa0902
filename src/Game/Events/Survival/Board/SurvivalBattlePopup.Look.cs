namespace Velkora.Game.Events;

// How the board is built.
partial class SurvivalBattlePopup
{
    const string TapToContinue = "prizespawn_popup_text_taptocontinue";

    public static SurvivalBattlePopup Build()
    {
        var frame = new BareFrame(new LavaBackground());
        frame.Root.Object.Get<Canvas>()!.IsOpaque = true;
        var outside = frame.Background.Rect.Add(Place.Fill(), new SingleTouchButton { Shortcut = Key.Escape });
        var land = LavaLand.Build(frame);
        var lands = Enumerable.Range(0, LavaParts.Columns.Length).Reverse().Select(index => OilLand.Build(land, index)).Reverse().ToList();
        var chest = AddChest(lands[^1]);
        var spurt = AddSpurt(land);
        var air = land.Add(Place.Middle(), "Air");
        var player = SurvialBattlePlayer.Build(air, MyColor.RED, isOwn: true);

        var front = frame.AddFront();
        front.AddText(Title, Lettering.Title, Place.Top(84, 320, 56, 320));
        var (stages, players) = (AddCounter(front, "trophy", -185), AddCounter(front, "people", 245));
        var (normal, failed) = (front.Add(Place.Fill(), "Normal"), front.Add(Place.Fill(), "Failed"));
        var description = AddPane(normal).AddText("", Lettering.Label);
        var time = normal.AddPill("", "clock", 64, Place.On(Spot.TopRight, 130, 64, 36, 66));
        var popup = new SurvivalBattlePopup
        {
            btnOutsideDetect = outside,
            btnInfo = normal.AddButton(ButtonLook.Violet, icon: "info", size: ButtonSize.Square, place: Place.At(36, 40, 116, 116)),
            oilLands = lands,
            playerJumpLayer = air,
            player = player,
            otherPlayers = [.. LavaParts.Crowd.Select(place => SurvialBattlePlayer.Build(air, place.Coat, isOwn: false))],
            marker = AddMarker(player),
            punkTarget = spurt,
            punkAni = spurt.Get<Animator>()!,
            fireworkFx = CelebrationEffects.AddRocket(land, Palette.Gold, LavaParts.Point(496, 520)),
            chest = chest,
            infoPopups = [chest, AddHint(stages, "survival_popup_hint_stages"), AddHint(players, "survival_popup_hint_players")],
            bgLevel = stages.Object,
            bgPlayer = players.Object,
            txtLevel = stages.Text,
            txtPlayerCount = players.Text,
            levelTextFx = AddBurst(stages),
            playerTextFx = AddBurst(players),
            txtDescription = description,
            txtDescriptChangeL = description.Get<LocalizedText>(),
            stateObj = front.Object.Add(new SwitchGOStateChange { states = [new("Normal", normal.Object), new("Failed", failed.Object)] }),
            fellTitle = AddFellTitle(failed),
            nextBattle = AddNextBattle(failed),
        };
        AddTutorialTargets(lands);
        popup.fxParticles = [.. frame.Root.Object.AllBelow<ParticleEmitter>(includeInactive: true)];
        frame.Finish(popup.WithTimeLabel(time));
        popup.btnClose = normal.AddCloseButton(Place.On(Spot.TopRight, 104, 104, 36, 44));
        return popup;
    }

    static Counter AddCounter(RectTransform front, string icon, float x)
    {
        var counter = front.AddCounter(icon, hasPlusButton: false, place: Place.On(Spot.Top, 290, Counter.Height, x, 190));
        counter.Text.Style = Lettering.Label with { Size = 48 };
        LoopingAnimation.EnsureCanvas(counter.Text.Object);
        return counter;
    }

    static ParticleEmitter AddBurst(Counter counter)
    {
        var stars = Bursts.Stars();
        stars.Transform.SetParent(counter.Icon.Transform, keepWorld: false);
        var burst = stars.Get<ParticleEmitter>()!;
        (burst.StartsByItself, burst.Speed) = (false, (300, 520));
        return burst;
    }

    /// <summary>Adds a pane with two lines, and returns the upper one.</summary>
    static RectTransform AddPane(RectTransform parent)
    {
        var pane = parent.AddShape(LavaParts.Glass, Place.Bottom(136, 40, 24, 40)).Rect;
        var lines = pane.AddColumn(6, place: Place.Fill(24, 8, 24, 8));
        var upper = lines.AddRow(16);
        lines.AddText(TapToContinue, Lettering.Tiny with { Size = 34, Fill = Color.Hex("#D9CCFF") });
        return upper;
    }

    static Countdown AddNextBattle(RectTransform failed)
    {
        var line = AddPane(failed);
        line.AddText("survival_popup_text_next", Lettering.Label with { Size = 44 });
        return line.AddCountdown(60);
    }

    static SceneObject AddFellTitle(RectTransform failed)
    {
        var lettering = Lettering.Display.On(Color.Hex("#7A1438")) with { Size = 136, FillLow = Color.Hex("#FFC9A0") };
        var title = failed.AddText("survival_popup_text_fell", lettering, Place.Top(170, 60, 320, 60)).Object;
        LoopingAnimation.EnsureCanvas(title);
        return title;
    }

    static TutInfoPopup AddHint(Counter counter, string key)
    {
        const float Width = 520;
        var spot = ((RectTransform)counter.Transform).Add(Place.Fill(-44, -14, 0, -14), "Hint");
        var hinge = spot.Add(Place.On(Spot.Bottom, 0, 0), new Canvas { TakesTouches = false }).Rect;
        var bubble = hinge.AddShape(Plates.Bubble, Place.Middle(Width, 150, y: 110)).Rect;
        bubble.AddTip(Plates.Bubble, Width / 2, pointsUp: true);
        var words = bubble.AddText(key, Lettering.Plain(40), Place.Fill(26, 14, 26, 14));
        words.Fit = TextFit.WrapEvenly;
        return spot.Object.Add(new TutInfoPopup { objBg = hinge, txtTut = words });
    }

    /// <summary>Adds the chest. It fidgets, and lifts its lid when the player taps it to see what's inside.</summary>
    static SurvivalTutInfoPopup AddChest(OilLand island)
    {
        const float Width = 344;
        var spot = island.look.Rect.Add(LavaParts.ChestPlace, "Chest");
        var picture = spot.AddPicture("chest-gold", 160);
        LoopingAnimation.EnsureCanvas(picture.Object);
        var (chest, shut, open) = (picture.Rect, picture.Picture!, Art.Find("chest-gold-open"));
        var motion = picture.Object.Add(new Animator(
            new Clip(SurvivalTutInfoPopup.Idle, 3) { Loops = true }
                .Turn(chest, Motions.Sine, (2.3f, 0), (2.45f, 6), (2.6f, -6), (2.8f, 3), (3, 0)),
            new Clip(SurvivalTutInfoPopup.Collect, 0.9f)
                .Scale(chest, Motions.Sine, (0, 1), (0.08f, 0.9f), (0.25f, 1.2f), (0.7f, 1.15f), (0.9f, 1))
                .Shift(chest, Motions.Sine, (0.08f, default), (0.3f, new(0, 56)), (0.7f, new(0, 50)), (0.9f, default))
                .Change(picture, (0, shut), (0.1f, open), (0.8f, shut)),
            new Clip(SurvivalTutInfoPopup.Off, 0.3f).Tint(picture, Ease.Linear, (0, Color.White), (0.3f, Color.Hex("#C9B4D9")))));

        var hinge = spot.Add(Place.On(Spot.Top, 0, 0), new Canvas { TakesTouches = false }).Rect;
        var bubble = hinge.AddBubble(Place.Middle(Width, 140, y: -150), Width / 2);
        bubble.AddPicture("coin", 84);
        var coins = bubble.AddWord("", Lettering.Plain(64));
        return spot.Object.Add(new SurvivalTutInfoPopup { objBg = hinge, txtTut = coins, character = motion });
    }

    static CanvasGroup AddSpurt(RectTransform land)
    {
        var root = land.Add(Place.Middle(), "Spurt");
        var tongue = root.AddDrawing(new SpurtLook(), 1.3f).Rect;
        LoopingAnimation.EnsureCanvas(tongue.Object);
        root.Object.Add(new Animator(new Clip(Spurt, 0.75f).Animate(Ease.Linear, Leap)));
        return root.Object.Add<CanvasGroup>();

        void Leap(float share)
        {
            float height = Math.Max(0, MathF.Sin(MathF.PI * MathF.Sqrt(share)));
            tongue.LocalScale = new(MathF.Sqrt(height), height, 1);
        }
    }

    static SceneObject AddMarker(SurvialBattlePlayer player)
    {
        var marker = player.body.AddDrawing(new MarkerLook(), y: -262).Rect;
        marker.Object.Add(new LoopingAnimation(0.55f, share => marker.Shift = new(0, 18 * share)) { Ease = Motions.Sine, IsYoYo = true });
        return marker.Object;
    }

    static void AddTutorialTargets(List<OilLand> lands)
    {
        (Index, TutUI)[] targets = [(0, TutUI.SurvivalStart), (1, TutUI.SurvivalColumn), (^1, TutUI.SurvivalPrize)];
        foreach (var (land, name) in targets)
            lands[land].surface.Object.Add(new TutItem { tutUI = name, clickToDone = false });
    }
}
