using Velkora.Game.Events;

namespace Velkora.Game.LevelFlow;

partial class WinPopup
{
    const float OfferHeight = 396;

    /// <summary>How far the coin is above the middle of the award, to leave room for the number.</summary>
    const float CoinLift = 40;

    static readonly (float Factor, ButtonLook Look)[] factors =
        [(2, ButtonLook.Blue), (3, ButtonLook.Gold), (5, ButtonLook.Red), (3, ButtonLook.Gold), (2, ButtonLook.Blue)];

    public static WinPopup Build()
    {
        var frame = new Celebration("level_button_home", "win_popup_text_title");
        var (body, front) = (frame.Body, (RectTransform)frame.Body.Parent!);
        body.Place = Place.Fill(60, 370, 60, StreakRest + WinStreakPopup.Height + 20);
        (body.Object.Get<Column>()!.Alignment, body.Object.Get<Column>()!.Spacing) = (Spot.Middle, 24);
        var award = AddAward(body, out var amount);
        var offer = AddOffer(body, out var pointer, out var watch);
        var events = WinEventItemManager.Build(body);
        var counter = AddCounter(front);
        var continueButton = front.AddButton(ButtonLook.Blue, "win_popup_button_continue", place: Place.On(Spot.Bottom, 560, 140, y: 84));
        var popup = frame.Finish(new WinPopup
        {
            txtLevel = frame.LineAboveTitle,
            txtCoin = amount,
            coinGroup = award,
            coinInfo = counter,
            AdsGroup = offer.Object,
            pointerMovement = pointer,
            btnAds = watch,
            btnContinue = continueButton.TrackedAs(ButtonID.Next),
            eventManager = events,
            winStreakPopup = AddStreak(front, counter),
            txtPoint = front.AddLabel("", Lettering.Golden with { Size = 170 }, Place.Middle(500, 220)),
            light = frame.Light,
            fxFlare = award.Add(Place.Middle(y: -CoinLift), CelebrationEffects.Glitter(radius: 170)),
            fxFireworks = Fireworks.Build(front, Place.On(Spot.Top, 0, 0, y: 520)),
            fxPaperConfetti = CelebrationEffects.AddConfettiRain(front),
            fxPoppers = [AddPopper(front, -1), AddPopper(front, 1)],
            stateChangeManager = frame.Root.Object.Add<StateChangeManager>(),
            muteSound = true,
        });
        LoopingAnimation.EnsureCanvas(popup.txtPoint.Object);
        popup.fxParticles = [popup.fxFlare, popup.fxPaperConfetti, .. popup.fxPoppers, .. popup.fxFireworks.Rockets];
        popup.stateChangeManager.When("HasBanner").Call(() => body.LocalScale = new(0.88f));
        popup.stateChangeManager.When("NoBanner").Call(() => body.LocalScale = Vector3.One);
        popup.showAnimationClip = Fanfare(frame, popup);
        popup.Get<Animator>()!.Add(popup.showAnimationClip);
        return popup;
    }

    /// <summary>
    /// Builds the opening animation. The text is stamped on, the light opens, the coin spins in, and the buttons come last. Each part is
    /// painted when it first appears, so no two large ones start at the same time.
    /// </summary>
    static Clip Fanfare(Celebration frame, WinPopup popup)
    {
        var (level, title, award) = (Moving(frame.LineAboveTitle), Moving(frame.Title), Moving(popup.coinGroup.Object));
        var (offer, continueButton) = (Moving(popup.AdsGroup), Moving(popup.btnContinue));
        return new Clip("Fanfare", 0.95f)
            .Fade(frame.Root.Object.Get<CanvasGroup>()!, Ease.Linear, (0, 0), (0.18f, 1))
            .Scale(frame.Light, Motions.Out, (0.22f, 0.2f), (0.95f, 1))
            .Fade(Moving(frame.Light.Object), Ease.Linear, (0.22f, 0), (0.32f, 1))
            .Fade(Moving(frame.Confetti.Object), Ease.Linear, (0.3f, 0), (0.36f, 1))
            .Shift(frame.LineAboveTitle.Rect, Motions.Overshoot, (0.05f, new(0, 200)), (0.4f, Vector2.Zero))
            .Fade(level, Ease.Linear, (0.05f, 0), (0.2f, 1))
            .Scale(title.Transform, Motions.Overshoot, (0.16f, 2.4f), (0.5f, 1))
            .Turn(title.Transform, Motions.Overshoot, (0.16f, 12), (0.5f, 0))
            .Fade(title, Ease.Linear, (0.16f, 0), (0.28f, 1))
            .Scale(award.Transform, Motions.Overshoot, (0.38f, 0.1f), (0.8f, 1))
            .Turn(award.Transform, Motions.Overshoot, (0.38f, -70), (0.8f, 0))
            .Fade(award, Ease.Linear, (0.38f, 0), (0.46f, 1))
            .Scale(offer.Transform, Motions.Overshoot, (0.6f, 0.7f), (0.9f, 1))
            .Fade(offer, Ease.Linear, (0.6f, 0), (0.72f, 1))
            .Shift((RectTransform)continueButton.Transform, Motions.Out, (0.7f, new(0, -80)), (0.95f, Vector2.Zero))
            .Fade(continueButton, Ease.Linear, (0.7f, 0), (0.85f, 1));

        static CanvasGroup Moving(IOwner part)
        {
            LoopingAnimation.EnsureCanvas(part.Transform.Object);
            return part.Transform.Object.Add<CanvasGroup>();
        }
    }

    static RectTransform AddAward(RectTransform body, out Label amount)
    {
        var award = (RectTransform)body.Add(new Sizing { Height = 400 }).Transform;
        var group = award.Add(Place.Middle(520, 400), "Award");
        group.AddShape(new Halo(Palette.Gold.WithAlpha(0.75f)), Place.Middle(640, 640, y: -CoinLift));
        group.AddPicture("coin", 320, Place.Middle(320, 320, y: -CoinLift));
        amount = group.AddLabel("", Lettering.Golden, Place.On(Spot.Bottom, 520, 140));
        return group;
    }

    static RectTransform AddOffer(RectTransform body, out MultiplierPointer pointer, out Button watch)
    {
        const float Width = 900;
        var offer = (RectTransform)body.Add(new Sizing { Height = OfferHeight }).Transform;
        var multiplier = offer.AddMultiplier("", [.. factors.Select(field => ($"x{field.Factor}", field.Look))]);
        var strip = (RectTransform)multiplier.Transform;
        strip.Place = Place.On(Spot.Top, Width, 124, y: 46);
        var place = Place.On(Spot.Bottom, 760, ButtonSize.Large.Height, y: 8);
        watch = offer.AddButton(ButtonLook.Green, "win_popup_button_claim", "film", ButtonSize.Large, place);
        watch.AddPicture("coin").Rect.Size = new(84);
        float step = Width / factors.Length;
        pointer = strip.Object.Add(new MultiplierPointer
        {
            pointerTransform = multiplier.Pointer,
            pointerSpeed = 600,
            multiplierPositions = [.. factors.Select((_, i) => strip.Add(Place.Middle(x: (i + 0.5f) * step - Width / 2), "Position"))],
            multiplierValues = [.. factors.Select(field => field.Factor)],
            coinText = watch.AddLabel(),
            resultText = multiplier.Pointer.AddLabel("", Lettering.Plain(36), Place.Middle(80, 40, y: -14)),
            moveSound = "MultiplierSweep",
            stopSound = "MultiplierStop",
            winSound = "PrizeAppear",
        });
        return offer;
    }

    /// <summary>
    /// Adds a coin counter that doesn't lead to the shop. It counts the coins of the streak and the level as they land, in either order.
    /// </summary>
    static CoinInfo AddCounter(RectTransform front)
    {
        var counter = CoinInfo.Build(front, Place.At(76, 44, 250, Counter.Height), autoSet: false);
        (counter.notAutoUpdate, counter.addIcon.Object.Active) = (true, false);
        counter.coinNumTxt.Rect.Place = Place.Fill(72, 0, 24, 0);
        return counter;
    }

    static WinStreakPopup AddStreak(RectTransform front, CoinInfo counter)
    {
        var place = Place.On(Spot.Bottom, 960, WinStreakPopup.Height) with { Pivot = new(0.5f, 0), Position = new(0, StreakRest) };
        var streak = WinStreakPopup.Build(front, isLoss: false, place);
        LoopingAnimation.EnsureCanvas(streak.Object);
        streak.coinInfo = counter;
        return streak;
    }

    static ParticleEmitter AddPopper(RectTransform front, int side)
    {
        var popper = front.Add(Place.On(Spot.Bottom, 0, 0, x: side * 560, y: 260), CelebrationEffects.Popper());
        popper.Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, side * 0.36f);
        return popper;
    }
}
