namespace Velkora.Game.Ui;

/// <summary>The coin counter. It follows the player's balance, except while coins are flying to it.</summary>
public sealed partial class CoinInfo : FieldCleaner
{
    const float BounceSeconds = 0.1f, BounceScale = 1.12f, FadeSeconds = 0.2f;

    Vector3 originScale;
    float lastParticleTime = float.NegativeInfinity;

    public required Label coinNumTxt;

    /// <summary>The button that leads to the shop, as a group that can fade.</summary>
    public required CanvasGroup addIcon;

    /// <summary>Where flying coins land.</summary>
    public required Transform coinSpawnTarget;

    /// <summary>Builds the flash that is shown when a coin lands.</summary>
    public Func<SceneObject>? coinFx;

    /// <summary>Whether the counter shows the player's balance as soon as it starts.</summary>
    public bool autoSet;

    /// <summary>Whether the counter only shows what it is told, and doesn't follow the player's balance.</summary>
    public bool notAutoUpdate;

    /// <summary>True while coins are flying to the counter, which then counts them as they land.</summary>
    public bool StopUpdate;

    /// <summary>The minimum time between two flashes, in seconds.</summary>
    public float particleCooldown = 0.15f;

    /// <summary>The number that is shown.</summary>
    public int coinNum { get; private set; }

    public static CoinInfo Build(RectTransform parent, Place? place = null, bool autoSet = true)
    {
        var counter = parent.AddCounter("coin", place: place);
        counter.Object.Add(new Canvas()); // it bounces often
        var info = counter.Object.Add(new CoinInfo
        {
            coinNumTxt = counter.Text,
            addIcon = counter.PlusButton!.Object.Add(new CanvasGroup()),
            coinSpawnTarget = counter.Icon.Transform,
            coinFx = Bursts.Stars,
            autoSet = autoSet,
        });
        ((SingleTouchButton)counter.PlusButton).btnID = ButtonID.Shop;
        counter.PlusButton.Clicked.Add(info.ShowShop);
        return info;
    }

    public void SetInfo(int coinNum)
    {
        Show(coinNum);
        if (!notAutoUpdate) Listen(PlayerStatus.Instance.OnVariableChange, Follow);
    }

    /// <summary>Adds coins that have just landed.</summary>
    public void IncreaseCoinNum(int incNum)
    {
        Show(coinNum + incNum);
        AnimateClickOn();
    }

    /// <summary>Called when the last coin has landed, so that the counter follows the player's balance again.</summary>
    public void OnAnimationFinished() => StopUpdate = false;

    public void ActiveAddButton(bool active)
    {
        Runtime.Tweens.Kill(addIcon);
        if (active) addIcon.Alpha = 1;
        else addIcon.FadeTo(0, FadeSeconds).Ease(Ease.InOutBack);
    }

    protected override void OnCreate() => originScale = Transform.LocalScale;

    protected override void OnStart()
    {
        if (autoSet) SetInfo(PlayerStatus.Instance.Coin);
    }

    void Follow()
    {
        if (!StopUpdate) Show(PlayerStatus.Instance.Coin);
    }

    void Show(int count)
    {
        coinNum = count;
        coinNumTxt.WriteNumber(count);
    }

    /// <summary>Bounces, and flashes unless it has just done so. While coins pour in, the counter stays large.</summary>
    void AnimateClickOn()
    {
        Runtime.Tweens.Kill(Object);
        EffectManager.Instance!.PlayClickEffect(Object, originScale, BounceSeconds, BounceScale);
        if (coinFx == null || Runtime.Clock.Time - lastParticleTime < particleCooldown) return;
        lastParticleTime = (float)Runtime.Clock.Time;
        Bursts.Play(coinFx, coinSpawnTarget);
    }
}
