namespace Velkora.Game.Ui;

// Flying claimed prizes to their places on the home screen. Anywhere else, they fade where they are.
partial class PrizeSpawner
{
    const float UndimSeconds = 0.4f, FadeSeconds = 0.2f, LandingFlash = 1.5f, FullLifeScale = 3;

    LifeInfo? lifeInfo;

    public static bool ContainsLivePrize(PrizeID prizeID) => prizeID.NameContains("Live");

    /// <summary>Sets the counter that continues when lives have landed, instead of the home screen's.</summary>
    public void SetLifeInfo(LifeInfo? lifeInfo) => this.lifeInfo = lifeInfo;

    /// <summary>Flies a heart to the counter, which fills up the lives when it lands.</summary>
    public void SpawnFullLive(LifeInfo lifeInfo, Action? onComplete)
    {
        var target = targetPosition = lifeInfo.liveSpawnTarget;
        EnableBlockRaycast(true);
        ReplaceSpawnFinish(onComplete);
        var heart = AddItem(spawnObj, Vector3.Zero, startScale);
        heart.Get<SpawnPrize>()!.SetData(PrizeID._15MinuteLive, 0);
        Appear(heart, startScale, endScale = FullLifeScale, () =>
        {
            heart.Transform.ScaleTo(endMoveScale, moveTime);
            heart.Transform.FlyTo(PlaceOf(target, heart), moveTime).Ease(Ease.InBack).Then(Land);
        });

        void Land()
        {
            EffectManager.Instance!.PlayClickEffect(target.Object, withParticle: true);
            RemoveItem(heart);
            lifeInfo.SetFullLife();
            OnFinishSpawn();
        }
    }

    void Claim()
    {
        ClaimReady = false;
        MenuEvent.ChestPrizeClaim.SafeInvoke();
        Dim(false, UndimSeconds);
        foreach (var words in new[] { titleTxt.Object, helpTxt.Object })
            if (words.Active) HideObject(words);
        HideAllChest();
        StartRoutine(SendAll());
    }

    IEnumerator SendAll()
    {
        int flying = spawnedObjects.Count;
        Block("PrizeMove");
        foreach (var prize in Enumerable.Reverse(spawnedObjects).ToArray())
        {
            Runtime.Tweens.Kill(prize.Object); // it stops floating
            if (prize.PrizeID == PrizeID.Coin) SendCoins(prize, OnPrizeDone);
            else Send(prize, OnPrizeDone);
            yield return Gap(offsetMove);
        }

        void OnPrizeDone()
        {
            if (--flying == 0) OnFinishSpawn();
        }
    }

    void SendCoins(SpawnPrize prize, Action onDone)
    {
        if (HomeTargets.Coins is not { } counter)
        {
            FadeAway(prize.Object, onDone);
            return;
        }
        HideObject(prize.Object, () => RemoveItem(prize.Object));
        var coins = SpawnerManager.Instance!.GetSpawnerInstance<CoinSpawner>();
        coins.SetPosition(prize.Transform.Position);
        coins.SpawnCoin(prize.PrizeNum, counter, onAnimationFinishCallback: onDone);
    }

    void Send(SpawnPrize prize, Action onDone)
    {
        bool isLives = ContainsLivePrize(prize.PrizeID);
        var item = prize.Object;
        if ((targetPosition ?? (isLives ? HomeTargets.Lives?.liveSpawnTarget : HomeTargets.Play)) is not { } target)
        {
            FadeAway(item, onDone);
            return;
        }
        item.Transform.ScaleTo(endMoveScale, moveTime).Ease(moveType);
        MoveToPosition(item, Land, useBezierCurve: isLives, target);

        void Land()
        {
            Thud();
            if (!target.Object.IsDestroyed)
            {
                Bursts.Play(appearParticle!, SpawnerManager.Instance!.Transform, at: target.Position, scale: LandingFlash);
                EffectManager.Instance!.PlayClickEffect(target.Object);
            }
            RemoveItem(item);
            if (isLives) (lifeInfo ?? HomeLives)?.StopUpdate = false;
            onDone();
        }
    }

    void FadeAway(SceneObject item, Action onDone) => EffectManager.Instance!.PlayFadeOutEffect(item, FadeSeconds, Ease.InBack, () =>
    {
        RemoveItem(item);
        onDone();
    });
}
