namespace Velkora.Game.Ui;

/// <summary>The coin counter. It follows the player's coins, except while others are still on their way to it.</summary>
public sealed partial class CoinInfo : FieldCleaner
{
    const float BounceSeconds = 0.1f, BounceScale = 1.12f, FadeSeconds = 0.2f;

    Vector3 originScale;
    float lastParticleTime = float.NegativeInfinity;

    public required Label coinNumTxt;

    /// <summary>The button that leads to the shop, as one picture.</summary>
    public required CanvasGroup addIcon;

    /// <summary>Where flying coins land.</summary>
    public required Transform coinSpawnTarget;

    /// <summary>Makes what flashes up when a coin lands.</summary>
    public Func<SceneObject>? coinFx;

    /// <summary>Shows the player's coins from its start on.</summary>
    public bool autoSet;

    /// <summary>Shows only what it is told.</summary>
    public bool notAutoUpdate;

    /// <summary>Coins are on their way: it counts them as they land.</summary>
    public bool StopUpdate;

    /// <summary>The seconds that must lie between two flashes.</summary>
    public float particleCooldown = 0.15f;

    /// <summary>The number that it shows.</summary>
    public int coinNum { get; private set; }

    public static CoinInfo Build(RectTransform parent, Place? place = null, bool autoSet = true)
    {
        var counter = parent.AddCounter("coin", place: place);
        counter.Object.Add(new Canvas()); // it bounces often
        var info = counter.Object.Add(new CoinInfo
        {
            coinNumTxt = counter.Text,
            addIcon = counter.More!.Object.Add(new CanvasGroup()),
            coinSpawnTarget = counter.Icon.Transform,
            coinFx = Bursts.Stars,
            autoSet = autoSet,
        });
        ((SingleTouchButton)counter.More).btnID = ButtonID.Shop;
        counter.More.Clicked.Add(info.ShowShop);
        return info;
    }

    public void SetInfo(int coinNum)
    {
        Show(coinNum);
        if (!notAutoUpdate) Listen(PlayerStatus.Instance.OnVariableChange, Follow);
    }

    /// <summary>So many coins have landed.</summary>
    public void IncreaseCoinNum(int incNum)
    {
        Show(coinNum + incNum);
        AnimateClickOn();
    }

    /// <summary>The last coin has landed.</summary>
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

    /// <summary>Bounces, and flashes unless it did so just now. While coins pour in, it stays large.</summary>
    void AnimateClickOn()
    {
        Runtime.Tweens.Kill(Object);
        EffectManager.Instance!.PlayClickEffect(Object, originScale, BounceSeconds, BounceScale);
        if (coinFx == null || Runtime.Clock.Time - lastParticleTime < particleCooldown) return;
        lastParticleTime = (float)Runtime.Clock.Time;
        Bursts.Play(coinFx, coinSpawnTarget);
    }
}
