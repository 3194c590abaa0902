namespace Velkora.Game.Board;

/// <summary>
/// Controls the camera. It frames the whole model, follows the player's zoom, and shakes a little when a full box closes or the
/// hammer strikes. Each level begins with an intro in which the model turns once; until it is over, nothing can be touched.
/// </summary>
public sealed partial class CameraController : Singleton<CameraController>, ILateUpdate
{
    /// <summary>The vertical position of the model's centre above a banner, as a share of the screen height from the top.</summary>
    const float ScreenYWithBanner = 0.514f;

    /// <summary>The factor by which a banner moves the camera away, because the model must still stay clear of the free spots.</summary>
    const float DistanceWithBanner = 1.26f;

    /// <summary>How quickly the view follows the zoom, and the factor by which the camera is farther away during the intro.</summary>
    const float ZoomPace = 14, IntroDistance = 1.12f;

    static readonly Quaternion turn = Quaternion.CreateFromAxisAngle(Vector3.UnitX, -float.DegreesToRadians(FirstView.Pitch));

    float zoom = FirstView.Zoom, screenY = FirstView.ScreenY, distance = 8, introFactor = IntroDistance, bannerFactor = 1;

    /// <summary>How far the visible centre of the model is above the point that it rotates around.</summary>
    float height;

    /// <summary>The strength and speed of the current shake, or 0 without one.</summary>
    float amplitudeGain, frequencyGain;

    public required Camera mainCamera { get; init; }

    /// <summary>The field of view in degrees, fully zoomed in and fully zoomed out.</summary>
    public const float minCamFov = 15, maxCamFov = 50;

    // The timing of the intro, in seconds.
    public float initialDelay = 0.5f, camRotateDuration = 1.2f, camDelay = 0.2f, blendTime = 0.2f;
    public Ease camRotateEase = Ease.InOutSine;

    // The shake: its strength, its speed, and its duration in seconds.
    public float intensity = 0.02f, frequency = 70, duration = 0.16f;

    /// <summary>Whether the intro is over, so that the player may begin.</summary>
    public bool CameraIntroCompleted { get; private set; }

    /// <summary>Whether the field of view follows changes of the zoom. During the intro, they have to wait.</summary>
    public bool ZoomEnable { get; set; } = true;

    /// <summary>Returns the field of view in degrees for a zoom from 0 (far) to 1 (near).</summary>
    public static float FieldOfView(float zoom) => minCamFov + (1 - zoom) * (maxCamFov - minCamFov);

    /// <summary>Returns the zoom, from 0 (far) to 1 (near).</summary>
    public float GetZoom() => zoom;

    public void SetZoom(float zoomValue) => zoom = Math.Clamp(zoomValue, 0, 1);

    /// <summary>Makes room for a banner below the model, or takes the room back.</summary>
    public void RepositionCamera(bool isShowingBanner) =>
        (screenY, bannerFactor) = isShowingBanner ? (ScreenYWithBanner, DistanceWithBanner) : (FirstView.ScreenY, 1);

    public void ShakeCamera() => StartRoutine(Shake());

    public void LateUpdate()
    {
        if (ZoomEnable) FollowZoom(1 - MathF.Exp(-ZoomPace * Runtime.Clock.Delta));
        Place();
    }

    protected override void OnStart()
    {
        if (ScrewGameManager.Instance is { levelLoaded: true }) OnLevelLoaded();
        else Listen(Project.OnLevelLoaded, OnLevelLoaded);
        FollowBanner();
        Place();
    }

    void OnLevelLoaded()
    {
        var board = ScrewGameManager.Instance!;
        (distance, height) = Frame(board.levelData!);
        zoom = board.levelData!.initialZoomValue is >= 0 and var wanted ? wanted : FirstView.Zoom;
        FollowZoom(1);
        StartRoutine(PlayIntro(board.levelRigidBody));
    }

    IEnumerator PlayIntro(Body model)
    {
        yield return Wait.Seconds(initialDelay);
        var start = model.Transform.Rotation;
        yield return Runtime.Tweens.Value(0, MathF.Tau, camRotateDuration, TurnBy, this).Ease(camRotateEase);
        yield return Wait.Seconds(camDelay);
        yield return Runtime.Tweens.Value(IntroDistance, 1, blendTime, share => introFactor = share, this);
        CameraIntroCompleted = true;

        void TurnBy(float angle) => model.TurnTo(Quaternion.CreateFromAxisAngle(Vector3.UnitY, angle) * start);
    }

    IEnumerator Shake()
    {
        (amplitudeGain, frequencyGain) = (intensity, frequency);
        yield return Wait.Seconds(duration);
        (amplitudeGain, frequencyGain) = (0, 0);
    }

    /// <param name="share">How much of the remaining difference to close, from 0 to 1.</param>
    void FollowZoom(float share)
    {
        float wanted = FieldOfView(zoom), left = wanted - mainCamera.FieldOfView;
        mainCamera.FieldOfView = MathF.Abs(left) < 0.01f ? wanted : mainCamera.FieldOfView + left * share;
    }

    void Place()
    {
        float away = distance * introFactor * bannerFactor, lift = (2 * screenY - 1) * mainCamera.HalfHeight(away);
        var place = mainCamera.Transform;
        place.LocalRotation = turn;
        place.LocalPosition = Vector3.Transform(new Vector3(0, height + lift, away) + ShakeOffset(), turn);
    }

    Vector3 ShakeOffset()
    {
        if (amplitudeGain == 0) return Vector3.Zero;
        float time = (float)(Runtime.Clock.Time % 1000) * frequencyGain;
        return new Vector3(MathF.Sin(time * 1.3f), MathF.Sin(time), 0) * amplitudeGain;
    }

    static FirstView Frame(LevelData level) => FirstView.Of(
        from collider in level.Object.AllBelow<Collider>()
        where collider.Object.Layer == BoardLayer.Piece
        from point in collider.Points
        select collider.Transform.ToWorld(point));
}
