namespace Velkora.Game.LevelFlow;

/// <summary>
/// An icon that pulses while the game is offline, once the player has reached the level that needs a connection. Tapping it offers to try
/// again.
/// </summary>
public sealed class InternetChecker : Component
{
    const float CheckSeconds = 5;

    public required Image imgNointernet;
    public required Button btnInfo;

    public static InternetChecker Build(RectTransform parent, Place place)
    {
        var root = parent.Add(place, nameof(InternetChecker));
        var sign = root.AddPicture("wifi-off", 0, Place.Fill());
        LoopingAnimation.EnsureCanvas(sign.Object);
        sign.Object.Active = false;
        var button = sign.Rect.Add(Place.Fill(), new SingleTouchButton());
        return root.Object.Add(new InternetChecker { imgNointernet = sign, btnInfo = button });
    }

    public static void OnInfoClick() => InternetRetryPopup.ShowPopup(null);

    public void PlayYoloAnimation()
    {
        StopAnimation();
        imgNointernet.Transform.ScaleTo(1.2f, 0.5f).Ease(Motions.Sine).YoYo();
    }

    protected override void OnCreate() => btnInfo.Clicked.Add(OnInfoClick);

    protected override void OnStart()
    {
        if (FirebaseRemote.ForceInternet) StartRoutine(CheckInternetConnection());
    }

    IEnumerator CheckInternetConnection()
    {
        while (true)
        {
            imgNointernet.Object.Active = !Connection.IsNetworkOpen;
            if (imgNointernet.Object.Active) PlayYoloAnimation();
            else StopAnimation();
            yield return Wait.Seconds(CheckSeconds);
        }
    }

    void StopAnimation()
    {
        Runtime.Tweens.Kill(imgNointernet.Object);
        imgNointernet.Transform.LocalScale = Vector3.One;
    }
}
