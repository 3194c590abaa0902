using Velkora.Game.Home;

namespace Velkora.Game.Events;

/// <summary>Shows opponents appearing around the player one by one, then leads on to the board. All are known before it opens.</summary>
public sealed class SurvivalBattleFindPopup : InstantiateSingletonPopup<SurvivalBattleFindPopup>
{
    const int MaxPlayers = SurvivalBattleStatus.MaxPlayer, RingSlots = 9;
    const float RingY = -68, RingRadius = 378;

    public required Button btnContinue;
    public required Label txtFoundPlayerCount;

    /// <summary>The avatars of the players. The first is the player's own.</summary>
    public required List<AvatarIcon> playerIcons;

    public required ParticleEmitter fxFullPlayer;

    /// <summary>The delay between the first avatar and the second, in seconds. The later ones appear a little faster.</summary>
    public float playerShowOffset = 0.3f;

    public float continueTxtAppearDuration = 0.5f;

    public int playerCount
    {
        get;
        set
        {
            field = Math.Min(value, MaxPlayers);
            txtFoundPlayerCount.Text = $"{field}/{MaxPlayers}";
        }
    }

    public static SurvivalBattleFindPopup Build()
    {
        var frame = new BareFrame(new Plate(Palette.Night.WithAlpha(0.6f), 0));
        frame.Root.AddRays(strength: 0.2f, place: Place.Middle(1520, 1520, y: RingY));
        var front = frame.AddFront();
        front.AddText("survival_findpopup_text_title", Lettering.Title, Place.Middle(960, 84, y: -770));
        var count = front.AddLabel("", Lettering.Display with { Size = 136 }, Place.Middle(700, 170, y: -640));
        LoopingAnimation.EnsureCanvas(count.Object);
        var faces = Enumerable.Range(0, 1 + RingSlots).Select(slot => AddFace(front, slot)).ToList();
        front.Add(Place.Middle(1080, 1100, y: RingY)).AddSparkles();
        var below = Place.Middle(640, 184, y: 582);
        var popup = new SurvivalBattleFindPopup
        {
            btnContinue = front.AddButton(ButtonLook.Green, "start_popup_button_continue", size: ButtonSize.Large, place: below),
            txtFoundPlayerCount = count,
            playerIcons = faces,
            fxFullPlayer = CelebrationEffects.AddRocket(front, Palette.Gold, Place.Middle(y: -640)),
        };
        popup.AddFxParticle(popup.fxFullPlayer);
        popup.btnContinue.Clicked.Add(popup.OnContinue);
        return frame.Finish(popup);
    }

    public static void Open(List<PlayerInfo> opponents) =>
        PopupManager.CreateNewInstance<SurvivalBattleFindPopup>(PopupID.SurvivalBattleFindPopup)?.Show(opponents);

    public void Show(List<PlayerInfo> playerInfoList)
    {
        playerIcons[0].SetAvatar(PlayerStatus.Instance.FrameAvatar);
        // The player takes the place of the first opponent, who isn't shown here.
        foreach (var (icon, opponent) in playerIcons.Zip(playerInfoList).Skip(1)) icon.SetAvatar(opponent.avatarId);
        Show();
    }

    public void Show()
    {
        (playerCount, btnContinue.Object.Active) = (0, false);
        foreach (var icon in playerIcons) icon.Object.Active = false;
        Show(overlay: true, showCompletedCallback: FindPlayers);
    }

    public void FindPlayers() => StartRoutine(Reveal());

    public Tween PlayerTextAnim() => txtFoundPlayerCount.Transform.ScaleTo(0.9f, 0.2f).YoYo();

    public void OnFindDone() => btnContinue.Object.PopIn(continueTxtAppearDuration);

    public void OnContinue()
    {
        if (!isShowed) return;
        Hide();
        var home = HomeManager.Instance;
        SurvivalBattlePopup.Open(SurvivalBattlePopup.State.None, home != null ? "home_screen" : "win_screen", "user_click");
        home?.PlayHomeOutAnimation(); // must come last: it ends the greeting, and the board would then skip its tutorial
    }

    static AvatarIcon AddFace(RectTransform parent, int slot)
    {
        var (sin, cos) = MathF.SinCos(MathF.Tau * (slot - 1) / RingSlots);
        var (size, radius) = slot == 0 ? (332f, 0f) : (196f, RingRadius);
        var face = parent.AddAvatar(size, Place.Middle(size, size, radius * sin, RingY - radius * cos));
        LoopingAnimation.EnsureCanvas(face.Object);
        face.SetAvatar(slot, 0);
        return face;
    }

    IEnumerator Reveal()
    {
        var pulse = PlayerTextAnim();
        foreach (var (slot, icon) in playerIcons.Index())
        {
            icon.Object.PopIn(0.25f);
            VibrateManager.HapticVerySoft();
            playerCount = (Runtime.CosmeticRandom.Range(slot == 0 ? 0 : -5, 4) + MaxPlayers * slot) / playerIcons.Count;
            yield return Wait.Seconds(playerShowOffset - 0.01f * slot);
            AudioAssistant.PlaySound("SmallPrizeOnLand");
        }
        pulse.Kill();
        playerCount = MaxPlayers;
        fxFullPlayer.Play();
        OnFindDone();
        txtFoundPlayerCount.Transform.LocalScale = new(0.9f);
        yield return txtFoundPlayerCount.Transform.ScaleTo(1, 0.2f);
        AudioAssistant.PlaySound("PrizeOnLand");
        VibrateManager.HapticVerySoft();
    }
}
