using System.Globalization;

namespace Velkora.Game.Ui;

/// <summary>
/// Makes coins pop up around a point, hang there for a moment and fly to their counter, which counts them as they land. The
/// number of coins doesn't depend on the amount: each stands for an equal share, and the last one for the rest.
/// </summary>
public sealed partial class CoinSpawner : SpawnerBase
{
    /// <summary>The scale to which a coin swells before it flies.</summary>
    const float SwollenScale = 1.677235f;

    const int ToastSize = 100, PiggyCoins = 4;
    const float FadeSeconds = 0.2f, ThrowSeconds = 0.3f, PiggyDelay = 0.2f, PiggySeconds = 0.5f;

    /// <summary>The number of coins in a burst.</summary>
    public int particleCoinNum = 10;

    /// <summary>The clip that makes a coin spin.</summary>
    public string coinAnimation = FlyingCoin.Spin;

    /// <summary>How long the coins sink while they hang there, in seconds.</summary>
    public float timeToFall = 1;
    public Ease fallType = Ease.InBack;

    /// <summary>How far below the spawner's centre the coins sink, at least and at most, in world units.</summary>
    public float fallDistanceMin = 0.1f, fallDistanceMax = 1;

    /// <summary>The delay between a coin's appearance and its flight, in seconds of real time.</summary>
    public float delayAfterFall = 0.5f;

    /// <summary>The minimum and maximum delay between two coins, in seconds.</summary>
    public float minOffset = 0.05f, maxOffset = 0.2f;

    /// <summary>How far the coins are spread over the spawner's rectangle. 1 reaches to its upper and lower edges.</summary>
    public float radiusSpawn = 2;

    /// <summary>A coin's scale when it appears, and when it lands.</summary>
    public float startScale = 0.8f, endScale = 0.8f;

    /// <summary>How long a coin takes to swell, and to shrink again as it flies, in seconds.</summary>
    public float timeScale = 0.35f;

    /// <summary>The counter that the coins fly to.</summary>
    public CoinInfo? coinInfo;

    /// <summary>
    /// Raised with the value of each coin that lands, except in the piggy bank. Listeners stay registered from one use to the next.
    /// </summary>
    public Event<int> OnCoinAnimationFinished { get; } = new();

    RectTransform Rect => (RectTransform)Transform;

    public static CoinSpawner Build()
    {
        var root = new SceneObject("CoinSpawner", transform: new RectTransform(Place.Middle(840, 230)));
        return root.Add(new CoinSpawner
        {
            spawnObj = FlyingCoin.Build,
            minOffset = 0.03f,
            maxOffset = 0.06f,
            moveTime = 0.62f,
            moveType = Motions.In,
            endScale = 1.1f,
        });
    }

    /// <summary>Flies coins to a counter.</summary>
    /// <param name="spawnCoin">Builds a different kind of coin.</param>
    /// <param name="fallDown">Whether the coins hang there for a moment before they fly.</param>
    /// <param name="onAnimationFinishCallback">Called when the last one has landed.</param>
    public void SpawnCoin(int coinNum, CoinInfo coinInfo, Func<SceneObject>? spawnCoin = null, bool fallDown = true,
        Action? onAnimationFinishCallback = null)
    {
        this.coinInfo = coinInfo;
        SetTarget(coinInfo.coinSpawnTarget);
        SpawnCoin(coinNum, spawnCoin, fallDown, onAnimationFinishCallback);
    }

    /// <summary>Flies coins to the counter and target that are already set.</summary>
    public void SpawnCoin(int coinNum, Func<SceneObject>? spawnCoin, bool fallDown, Action? onAnimationFinishCallback)
    {
        int coins = particleCoinNum, value = coinNum / coins, landed = 0;
        EnableBlockRaycast(true);
        TextPopup.Show($"{coinNum:N0}", Transform, ToastSize, "+");
        StartRoutine(Burst(coins, spawnCoin, fallDown, fallDown ? delayAfterFall : 0, moveTime, Land));

        void Land()
        {
            if (++landed < coins)
            {
                OnCoinAnimationFinished.SafeInvoke(value);
                Counter?.IncreaseCoinNum(value);
                return;
            }
            int rest = coinNum - value * (coins - 1);
            Counter?.IncreaseCoinNum(rest);
            Counter?.OnAnimationFinished();
            onAnimationFinishCallback.SafeInvoke();
            OnCoinAnimationFinished.SafeInvoke(rest);
            End();
        }
    }

    /// <summary>Flies four coins to the piggy bank, whose label counts them until it is full.</summary>
    public void SpawnCoinPiggy(int coinNum, Label textCoin, Func<SceneObject>? spawnCoin, bool fallDown, Action? onAnimationFinishCallback)
    {
        int value = coinNum / PiggyCoins, landed = 0;
        _ = int.TryParse(textCoin.Text, NumberStyles.Number, CultureInfo.CurrentCulture, out int before);
        EnableBlockRaycast(true);
        TextPopup.Show($"+{coinNum:N0}", Transform, ToastSize);
        StartRoutine(Burst(PiggyCoins, spawnCoin, fallDown, PiggyDelay, PiggySeconds, Land));

        void Land()
        {
            bool isLast = ++landed == PiggyCoins;
            textCoin.WriteNumber(Math.Min(before + (isLast ? coinNum : landed * value), PiggyCapacity));
            if (!isLast)
            {
                Counter?.IncreaseCoinNum(value);
                return;
            }
            onAnimationFinishCallback.SafeInvoke();
            End();
        }
    }

    /// <summary>Plays particles where the coins land.</summary>
    public void PlayParticles(Func<SceneObject> particles)
    {
        if (targetPosition?.Parent is { } parent) Bursts.Play(particles, parent);
    }

    public override void OnDespawn()
    {
        base.OnDespawn();
        coinInfo = null;
    }

    /// <summary>The counter, unless it has been destroyed while coins were flying. They land all the same.</summary>
    CoinInfo? Counter => coinInfo is { IsDestroyed: false } ? coinInfo : null;

    void End()
    {
        RestoreOriginalPosition();
        OnFinishSpawn();
    }

    IEnumerator Burst(int coins, Func<SceneObject>? template, bool fallDown, float delay, float flightSeconds, Action land)
    {
        for (; coins > 0; coins--)
        {
            AudioAssistant.PlaySound("CoinSpawn");
            var place = new Vector3(GetCustomRandomPosition(Rect, radiusSpawn), 0);
            var coin = AddItem(template ?? spawnObj, fallDown ? Vector3.Zero : place, startScale);
            Show(coin);
            if (fallDown) coin.Transform.MoveLocalTo(place, ThrowSeconds).Ease(Motions.Out).Then(() => Sink(coin));
            Runtime.Tweens.After(delay, () => Fly(coin, flightSeconds, land), coin).InRealTime();
            yield return Wait.Seconds(Runtime.CosmeticRandom.Range(minOffset, maxOffset));
        }
    }

    /// <summary>Makes a coin swell and spin. Each starts its spin at a different point.</summary>
    void Show(SceneObject coin)
    {
        coin.Transform.ScaleTo(SwollenScale, timeScale).Ease(Motions.Overshoot);
        if (coin.Get<Animator>() is { } animator) animator.Play(coinAnimation, Runtime.CosmeticRandom.Value);
        if (coin.Get<CanvasGroup>() is not { } group) return;
        group.Alpha = 0;
        group.FadeTo(1, FadeSeconds);
    }

    void Sink(SceneObject coin)
    {
        float end = Transform.Position.Y - Runtime.CosmeticRandom.Range(fallDistanceMin, fallDistanceMax);
        var place = coin.Transform;
        Runtime.Tweens.Value(place.Position.Y, end, timeToFall, y => place.Position = place.Position with { Y = y }, coin).Ease(fallType);
    }

    void Fly(SceneObject coin, float seconds, Action land)
    {
        Runtime.Tweens.Kill(coin);
        if (coin.Get<CanvasGroup>() is { } group)
        {
            Runtime.Tweens.Kill(group);
            group.Alpha = 1;
        }
        coin.Transform.ScaleTo(endScale, timeScale);
        coin.Transform.FlyTo(PlaceOf(targetPosition, coin), seconds).Ease(moveType).Then(() =>
        {
            RemoveItem(coin);
            AudioAssistant.PlaySound("CoinCollect");
            VibrateManager.HapticVerySoft();
            land();
        });
    }
}
