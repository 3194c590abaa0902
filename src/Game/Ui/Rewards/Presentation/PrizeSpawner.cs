namespace Velkora.Game.Ui;

/// <summary>
/// Presents prizes on the whole screen, by themselves or in a chest. A tap sends each to where it belongs. Like every spawner, it
/// gives the player nothing: pay the prizes before it starts, or remember them and pay when it has finished.
/// </summary>
public sealed partial class PrizeSpawner : SpawnerBase, IPointerClick
{
    public const string Congratulations = "prizespawn_popup_text_title_congratu";

    const string Claimed = "prizespawn_popup_text_title_claimed";
    const string TapToClaim = "prizespawn_popup_text_taptoclaim", TapToContinue = "prizespawn_popup_text_taptocontinue";
    const float DimSeconds = 0.2f, TitleScale = 0.6f, HelpScale = 0.3f;

    readonly List<SpawnPrize> spawnedObjects = [];

    /// <summary>The IDs under which touches are being blocked.</summary>
    readonly HashSet<string> blocks = [];

    /// <summary>The initial <see cref="endScale"/>, which is restored after each presentation.</summary>
    float originEndScale;

    bool hasOwnTitle;

    /// <summary>A prize's scale when it appears, while it waits, and when it lands.</summary>
    public float startScale = 0.6f, endScale = FullScale, endMoveScale = 1;

    /// <summary>The minimum delay between two prizes that appear, and between two that leave, in seconds.</summary>
    public float offsetAppear = 0.12f, offsetMove = 0.05f;

    /// <summary>How far the prizes float up, in world units, and how long that takes, in seconds.</summary>
    public float chestItemFloatHeight = 0.09f, chestItemFloatDuration = 1;

    public required PrizeSlots spawnLayout;
    public required Label titleTxt, helpTxt;

    /// <summary>The light behind the prizes.</summary>
    public required CanvasGroup backlight;

    /// <summary>Whether a tap claims the prizes now.</summary>
    public bool ClaimReady { get; private set; }

    public IReadOnlyList<SpawnPrize> SpawnedPrizes => spawnedObjects;

    public static void SetPositionBetween(Transform obj, Transform objA, Transform objB) =>
        obj.Position = (objA.Position + objB.Position) / 2;

    /// <summary>Sets the title, given as a text key or as the words themselves.</summary>
    public void SetTitleText(string text)
    {
        titleTxt.Write(text);
        hasOwnTitle = true;
    }

    public void SetEndScale(float newEndScale) => endScale = newEndScale;
    public void SpawnPrize(PrizeData prizeData, Action? onAnimationFinished = null) => SpawnPrizes([prizeData], onAnimationFinished);

    /// <summary>Shows the prizes one by one, and waits for a tap. Without any prizes, it ends at once and doesn't call back.</summary>
    public void SpawnPrizes(PrizeData[] prizeData, Action? onAnimationFinished = null)
    {
        ReplaceSpawnFinish(onAnimationFinished);
        if (!Begin(prizeData)) return;
        SetPositionBetween(spawnLayout.Transform, titleTxt.Transform, helpTxt.Transform);
        if (!hasOwnTitle) titleTxt.Write(Congratulations); // the usual title says "claimed", but that comes with the tap
        Appear(titleTxt.Object, TitleScale, 1);
        StartRoutine(Steps());

        IEnumerator Steps()
        {
            yield return PlaceAll(prizeData, item =>
            {
                Thud();
                PlayAppearParticle(item.Transform.Parent!, item.Transform.Position);
                Appear(item, startScale, endScale, () => StartFloating(item));
            });
            ShowHelp(TapToClaim, () => ClaimReady = true);
        }
    }

    /// <summary>Shows the prizes without any words or taps: they leave as soon as all of them are there.</summary>
    public void SpawnPrizeOneTime(PrizeData[] prizeData, Action? onAnimationFinished = null)
    {
        int appeared = 0;
        ReplaceSpawnFinish(onAnimationFinished);
        if (prizeData.Length == 0) Runtime.Log.Warning("Không có Prize để spawn");
        if (!Begin(prizeData)) return;
        StartRoutine(PlaceAll(prizeData, item => Appear(item, startScale, endScale, () =>
        {
            StartFloating(item);
            if (++appeared == prizeData.Length) Claim();
        })));
    }

    public void OnPointerClick(Pointer pointer) => OnContinueClick();

    public void OnContinueClick()
    {
        if (chestState == ChestState.Spawned) OpenChest();
        else if (ClaimReady) Claim();
    }

    /// <summary>Pays each prize a second time after the player has watched an ad for that.</summary>
    public void OnRewardAdsSuccess(AdLocation id)
    {
        if (id != AdLocation.RewardX2) return;
        foreach (var prize in spawnedObjects.FindAll(each => !each.IsDestroyed))
        {
            UserAssistant.ClaimPrize(prize.prizeData, "X2Reward");
            prize.MultiplyPrizeData(2);
        }
    }

    public void StartFloating(SceneObject obj) =>
        obj.Transform.MoveTo(obj.Transform.Position + Vector3.UnitY * chestItemFloatHeight, chestItemFloatDuration)
            .Ease(Ease.InOutSine)
            .YoYo();

    public override void OnDespawn()
    {
        base.OnDespawn();
        Reset();
    }

    /// <summary>
    /// Resets everything before it notifies any listeners, because they may start the next presentation with this same spawner.
    /// </summary>
    protected override void OnFinishSpawn()
    {
        Reset();
        base.OnFinishSpawn();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        originEndScale = endScale;
        Reset();
    }

    protected override void OnEnable() => Project.OnRewardAdsSuccess.AddOnce(OnRewardAdsSuccess);
    protected override void OnDisable() => Project.OnRewardAdsSuccess.Remove(OnRewardAdsSuccess);

    static void Thud()
    {
        AudioAssistant.PlaySound("PrizeOnLand");
        VibrateManager.HapticVerySoft();
    }

    /// <summary>Starts a presentation. Returns false if there is nothing to show, in which case it has already ended.</summary>
    bool Begin(PrizeData[] prizes)
    {
        ClaimReady = false;
        if (prizes.Length == 0)
        {
            ReplaceSpawnFinish(null);
            OnFinishSpawn();
            return false;
        }
        Dim(true, DimSeconds);
        return true;
    }

    void Dim(bool isDim, float seconds)
    {
        ActiveTransparent(isDim, seconds);
        backlight.FadeTo(isDim && ShowTransparent && transparentImage!.Enabled ? 1 : 0, seconds);
    }

    IEnumerator PlaceAll(PrizeData[] prizes, Action<SceneObject> show)
    {
        Block("SpawnPrizes");
        foreach (var (prize, slot) in prizes.Zip(spawnLayout.For(prizes.Length)))
        {
            show(AddPrize(prize, slot));
            yield return Gap(offsetAppear);
        }
        Unblock("SpawnPrizes");
    }

    SceneObject AddPrize(PrizeData prize, Transform slot)
    {
        var item = AddItem(spawnObj, Vector3.Zero, 1, slot);
        spawnedObjects.Add(item.Get<SpawnPrize>()!);
        spawnedObjects[^1].SetData(prize);
        return item;
    }

    void ShowHelp(string key, Action? then = null)
    {
        helpTxt.Write(key);
        Appear(helpTxt.Object, HelpScale, 1, then);
    }

    Wait Gap(float min) => Wait.Seconds(Runtime.CosmeticRandom.Range(min, min + 0.1f));

    void Block(string id)
    {
        blocks.Add(id);
        ClickPreventer.Instance!.Show(id);
    }

    void Unblock(string id)
    {
        if (blocks.Remove(id)) ClickPreventer.Existing?.Hide(id);
    }

    void Reset()
    {
        foreach (string id in blocks.ToArray()) Unblock(id);
        spawnedObjects.Clear();
        (chestState, ClaimReady, lifeInfo, ShowTransparent, endScale) = (ChestState.None, false, null, true, originEndScale);
        (transparentImage!.Enabled, transparentImage.Tint, backlight.Alpha) = (true, Color.White.WithAlpha(0), 0);
        spawnLayout.Transform.LocalPosition = Vector3.Zero;
        titleTxt.Write(Claimed);
        hasOwnTitle = false;
        titleTxt.Object.Active = helpTxt.Object.Active = false;
        foreach (var chest in chests.Children) chest.Object.Active = false;
    }
}
