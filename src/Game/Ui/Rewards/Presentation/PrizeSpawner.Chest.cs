namespace Velkora.Game.Ui;

public enum ChestState { None, Spawned, Opened }

// Presenting prizes in a chest. It falls in and waits for a tap, then bursts open, and the prizes leap out.
partial class PrizeSpawner
{
    public static class ChestAnimation
    {
        public const string APPEAR = "box_reward_collect", OPEN = "box_reward_open_click";
    }

    /// <summary>Holds the wooden, the silver and the golden chest, in this order.</summary>
    public required Transform chests;

    /// <summary>The mouth of the open chest.</summary>
    public required Transform chestSpawnPosition;

    /// <summary>The durations and scales with which a prize leaps out.</summary>
    public float chestItemMoveTime = 0.5f, chestItemScaleTime = 0.2f, chestItemStartScale = 0.1f, chestItemEndScale = FullScale;
    public Ease chestItemScaleType = Ease.InOutBack, chestItemMoveType = Ease.OutBack;

    /// <summary>The delay between the tap and the first prize, and the minimum delay between two prizes, in seconds.</summary>
    public float spawnChestItemDelay = 0.5f, chestItemOffset = 0.12f;

    public ChestState chestState { get; private set; }

    public SceneObject GetChest(int index) => chests.Children[index].Object;
    public SceneObject? GetCurrentActiveChest() => chests.Children.FirstOrDefault(chest => chest.Object.IsLive)?.Object;
    public SceneObject GetChestBasedOnPrizeNum(int prizeNum) => GetChest(prizeNum < 2 ? 0 : prizeNum < 4 ? 1 : 2);

    public void SpawnChestPrize(PrizeData[] prizeDatas, bool showTransparent)
    {
        transparentImage!.Enabled = showTransparent;
        SpawnChestPrize(prizeDatas, ChestType.None);
    }

    /// <summary>Presents prizes in a chest. To be told when it ends, call <see cref="SpawnerBase.RegisterSpawnFinish"/> first.</summary>
    /// <param name="chestType">The chest to show. Without one, more prizes come in a finer chest.</param>
    public void SpawnChestPrize(PrizeData[] prizeDatas, ChestType chestType = ChestType.None)
    {
        EnableBlockRaycast(true);
        if (!Begin(prizeDatas)) return;
        chestState = ChestState.Spawned;
        BringChest(chestType switch
        {
            ChestType.Brown => GetChest(0),
            ChestType.Silver => GetChest(1),
            ChestType.None => GetChestBasedOnPrizeNum(prizeDatas.Length),
            _ => GetChest(2),
        });
        SetPositionBetween(spawnLayout.Transform, titleTxt.Transform, chestSpawnPosition);
        foreach (var (prize, slot) in prizeDatas.Zip(spawnLayout.For(prizeDatas.Length))) AddPrize(prize, slot).Active = false;
    }

    public void PlayChestAnimation(SceneObject chest, string animationName, Action? onCompleted = null)
    {
        var animator = chest.Get<Animator>()!;
        if (animator.Play(animationName)) Runtime.Tweens.After(animator.Current!.Length, onCompleted.SafeInvoke, chest);
    }

    public void HideAllChest()
    {
        foreach (var chest in chests.Children)
            if (chest.Object.IsLive) HideObject(chest.Object, Ease.InBack, 0.2f, 0.3f);
    }

    void BringChest(SceneObject chest)
    {
        var animator = chest.Get<Animator>()!;
        animator.Rebind();
        (chest.Active, chest.Transform.LocalScale, chest.Get<CanvasGroup>()!.Alpha) = (true, Vector3.One, 1);
        Block("ChestShow");
        Runtime.Tweens.After(ChestMotions.LandsAt, SpawnChestFX.OnChestLand, chest);
        PlayChestAnimation(chest, ChestAnimation.APPEAR, () =>
        {
            Unblock("ChestShow");
            if (chestState != ChestState.Spawned) return;
            animator.Play(ChestMotions.Ready);
            ShowHelp(TapToClaim);
        });
    }

    void OpenChest()
    {
        chestState = ChestState.Opened;
        MenuEvent.ChestPrizeOpen.SafeInvoke();
        PlayChestAnimation(GetCurrentActiveChest()!, ChestAnimation.OPEN);
        Thud();
        Block("ShowClick");
        StartRoutine(ShowWords());
        StartRoutine(LetPrizesOut());
    }

    IEnumerator ShowWords()
    {
        yield return Wait.RealSeconds(spawnChestItemDelay);
        Appear(titleTxt.Object, TitleScale, 1);
        ShowHelp(TapToContinue, () => Unblock("ShowClick"));
    }

    IEnumerator LetPrizesOut()
    {
        yield return Wait.Seconds(spawnChestItemDelay);
        AudioAssistant.PlaySound("RewardClaim");
        Bursts.Play(Bursts.Confetti, chestSpawnPosition);
        PlayAppearParticle(chestSpawnPosition, scale: 5);
        foreach (var item in spawnedObjects.ConvertAll(prize => prize.Object))
        {
            var slot = item.Transform.Position;
            (item.Active, item.Transform.Position) = (true, chestSpawnPosition.Position);
            VibrateManager.HapticVerySoft();
            AudioAssistant.PlaySound("SmallPrizeAppear");
            ScaleFromTo(item, chestItemStartScale, chestItemEndScale, chestItemScaleTime, chestItemScaleType);
            item.Transform.MoveTo(slot, chestItemMoveTime).Ease(chestItemMoveType).Then(() => StartFloating(item));
            yield return Gap(chestItemOffset);
        }
        ClaimReady = true;
    }
}
