namespace Velkora.Game.Events;

/// <summary>The large pig of the popup. It grows with its coins, swallows the new ones, and rattles when it is full.</summary>
public sealed class Pig : Component
{
    const string Trotting = "Trot", Rattling = "Rattle", Gulping = "Gulp", Bursting = "Burst";
    const float Size = 380, EmptyScale = 0.8f, CoinSize = 104, FallSeconds = 0.22f;
    const int CoinsADrop = 40, MostDrops = 6;

    /// <summary>Where a coin begins to fall, and the slot, seen from the pig's middle.</summary>
    static readonly Vector2 above = new(10, 300), slot = new(10, 110);

    Routine? show;

    public required Animator animator;
    public required Image coin;

    public bool IsFull { get; set; }

    /// <summary>From 0 to 1.</summary>
    public float Filling { set => Transform.LocalScale = new(float.Lerp(EmptyScale, 1, value)); }

    public static Pig Build(RectTransform parent, float x, float y)
    {
        var root = parent.Add(Place.Middle(Size, Size, x, y), nameof(Pig));
        var coin = root.AddPicture("coin", CoinSize);
        coin.Object.Add<Canvas>();
        coin.Object.Active = false;
        var body = root.AddPicture("piggy-bank", Size).Object.Add<Canvas>().Rect;
        var animator = body.Object.Add(new Animator(
            PigMotions.Trot(Trotting, body), PigMotions.Rattle(Rattling, body),
            PigMotions.Gulp(Gulping, body), PigMotions.Burst(Bursting, body)));
        root.LocalScale = new(EmptyScale);
        return root.Object.Add(new Pig { animator = animator, coin = coin });
    }

    /// <summary>Coins jingle in, the more the more are new.</summary>
    public void Swallow(int coins) => Play(Drop(Math.Min(MostDrops, (coins + CoinsADrop - 1) / CoinsADrop)));

    public void Burst() => Play(Shatter());

    void Play(IEnumerator steps)
    {
        show?.Stop();
        coin.Object.Active = false;
        show = StartRoutine(steps);
    }

    IEnumerator Drop(int count)
    {
        Rest();
        for (int i = 0; i < count; i++)
        {
            (coin.Object.Active, coin.Rect.AnchoredPosition) = (true, above);
            yield return coin.Rect.SlideTo(slot, FallSeconds).Ease(Motions.In).InRealTime();
            coin.Object.Active = false;
            AudioAssistant.PlaySound("CoinCollect");
            VibrateManager.HapticVerySoft();
            animator.Play(Gulping);
        }
        yield return RestAfterClip();
    }

    IEnumerator Shatter()
    {
        animator.Play(Bursting);
        AudioAssistant.PlaySound("RewardClaim");
        Bursts.Play(Bursts.Confetti, Transform);
        return RestAfterClip();
    }

    IEnumerator RestAfterClip()
    {
        yield return Wait.Until(() => !animator.IsPlaying || animator.Current!.Loops);
        Rest();
    }

    void Rest() => animator.Play(IsFull ? Rattling : Trotting);
}
