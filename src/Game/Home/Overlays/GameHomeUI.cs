namespace Velkora.Game.Home;

/// <summary>A minimal start screen within a level's own scene, with only Play and the settings. No scene of the game uses it.</summary>
public sealed class GameHomeUI : Component
{
    internal const float FadeSeconds = 0.5f;

    float pulse;
    bool isHeld;

    public required SingleTouchButton btnPlay, btnSetting;
    public required CanvasGroup canvasGroup;

    public static Event onPlayClick => Runtime.Current.Get<Clicks>().Play;

    protected override void OnCreate()
    {
        btnPlay.Clicked.Add(OnPlayClick);
        btnPlay.OnPointerDownEvent.Add(() => isHeld = true);
        btnPlay.OnPointerUpEvent.Add(() => isHeld = false);
        btnSetting.Clicked.Add(HomeManager.ShowSetting);
    }

    protected override void OnStart()
    {
        StartRoutine(Pulse(btnPlay.Transform.LocalScale));
        SceneLoader.Instance!.OnSceneLoadReadyEvent();
    }

    /// <summary>Makes the Play button pulse, one second each way. It pauses while the button is held.</summary>
    IEnumerator Pulse(Vector3 rest)
    {
        while (true)
        {
            if (!isHeld) pulse = (pulse + Runtime.Clock.Delta) % 2;
            btnPlay.Transform.LocalScale = rest * (1.1f - 0.1f * MathF.Abs(1 - pulse));
            yield return null;
        }
    }

    void OnPlayClick()
    {
        canvasGroup.FadeTo(0, FadeSeconds);
        onPlayClick.SafeInvoke();
    }

    sealed class Clicks { public readonly Event Play = new(); }
}
