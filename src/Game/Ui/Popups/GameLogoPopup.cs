namespace Velkora.Game.Ui;

/// <summary>Shows the game's name with a burst of confetti.</summary>
public sealed class GameLogoPopup : BasePopup
{
    public string logoShowAudio = "PrizeAppear", fireworkAudios = "RewardClaim";

    /// <summary>Has the clips "on" and "off".</summary>
    public required Animator logo;
    public required CanvasGroup logoGroup;
    public required ParticleEmitter fxFirework;
    public float delayAfterExplosion = 1, logoFadeDuration = 0.5f;

    public static GameLogoPopup Build()
    {
        var root = new RectTransform(Place.Fill());
        new SceneObject(nameof(GameLogoPopup), transform: root).Add<Canvas>();
        var name = root.AddShape(new Logo(), Place.Middle(Logo.Width, Logo.Height));
        name.Object.Add<Canvas>();
        var firework = Bursts.Confetti().Get<ParticleEmitter>()!;
        firework.StartsByItself = false;
        firework.Transform.SetParent(root, keepWorld: false);
        var on = new Clip("on", 0.8f).Scale(name.Transform, Ease.OutElastic, (0, 0.1f), (0.8f, 1));
        var off = new Clip("off", 0.1f).Scale(name.Transform, Motions.In, (0, 1), (0.1f, 0.1f));
        return root.Object.Add(new GameLogoPopup
        {
            logo = name.Object.Add(new Animator(on, off)),
            logoGroup = name.Object.Add<CanvasGroup>(),
            fxFirework = firework,
        });
    }

    /// <summary>Shows the popup, and stops the music for it.</summary>
    public void Show()
    {
        Show(onFinished: null);
        AudioAssistant.Instance!.MusicOn = false;
        AudioAssistant.PlaySound(logoShowAudio);
    }

    public void Show(Action? onFinished)
    {
        Show(overlay: true);
        StartRoutine(Celebrate(onFinished));
    }

    IEnumerator Celebrate(Action? onFinished)
    {
        logoGroup.Alpha = 1;
        fxFirework.Play();
        AudioAssistant.PlaySound(fireworkAudios);
        if (logo.Play("on")) yield return Wait.Seconds(logo.Current!.Length + delayAfterExplosion);
        yield return logoGroup.FadeTo(0, logoFadeDuration);
        logo.Play("off");
        fxFirework.Stop();
        Hide();
        onFinished.SafeInvoke();
    }
}
