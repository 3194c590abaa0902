namespace Velkora.Game.Ui;

/// <summary>The items that events count.</summary>
public enum EventItemID { Key, Book, Cup, Boat, Energy, Coin, Badge, LuckySpin, Wheel, Drone }

/// <summary>Makes a handful of event items pop up, drop a little, and jump onto the event's icon one after the other.</summary>
public sealed partial class EventItemSpawner : SpawnerBase
{
    /// <summary>The pictures, in the order of <see cref="EventItemID"/>.</summary>
    static readonly string[] pictures = ["key", "book", "crown", "flag", "flame", "coin", "medal-1", "ticket", "star", "screw"];

    string blockID = "";

    /// <summary>Distances in world units. The screen is 10 units high.</summary>
    public float jumpHeight = 0.9f, fallDistance = 0.25f;
    public float fallTime = 1;
    public Ease fallType = Motions.Sine, jumpType = Ease.InSine;

    /// <summary>The delay between two items, in seconds.</summary>
    public float keySpawnOffset = 0.2f;

    public int textSize = 50;
    public required Label numTxt;
    public required Transform spawnTransform;

    public static EventItemSpawner Build()
    {
        var root = new RectTransform(Place.Middle(240, 120));
        new SceneObject(nameof(EventItemSpawner), transform: root).Add(new Canvas { TakesTouches = false });
        return root.Object.Add(new EventItemSpawner
        {
            spawnObj = BuildItem,
            spawnTransform = root.Add(Place.Fill(), "Items"),
            numTxt = root.AddLabel("", Lettering.Title, Place.Middle(400, 110, y: -90)),
            textSize = 76,
            fallTime = 0.25f,
            moveTime = 0.55f,
            keySpawnOffset = 0.12f,
        });
    }

    /// <param name="number">The number of items that fly.</param>
    /// <param name="realNumber">The number that they stand for, or 0 if each stands for itself.</param>
    /// <param name="onItemAnimationComplete">Called for each item that lands.</param>
    public void SpawnEventItem(
        EventItemID eventItemID, int number, int realNumber, float scale, Action? onItemAnimationComplete, Action? onAnimationComplete)
    {
        int landed = 0;
        blockID = $"Claim_{eventItemID}";
        if (!MayBeSkipped) ClickPreventer.Instance!.Show(blockID);
        ReplaceSpawnFinish(onAnimationComplete);
        if (number <= 0)
        {
            OnFinishSpawn();
            return;
        }
        ShowTextNum(realNumber != 0 ? realNumber : number);
        StartRoutine(Steps());

        IEnumerator Steps()
        {
            for (int i = 0; i < number; i++)
            {
                var item = AddItem(spawnObj, new(GetRandomPosition((RectTransform)Transform, 1), 0), scale, spawnTransform);
                item.Get<GameObjectChange>()!.ChangeState((int)eventItemID);
                AudioAssistant.PlaySound("SmallPrizeAppear");
                Appear(item, 0.8f * scale, scale, () => JumpToPosition(item, () => Land(item)));
                yield return Wait.Seconds(keySpawnOffset);
            }
        }

        void Land(SceneObject item)
        {
            AudioAssistant.PlaySound("SmallPrizeOnLand");
            VibrateManager.HapticVerySoft();
            RemoveItem(item);
            onItemAnimationComplete.SafeInvoke();
            if (++landed == number) OnFinishSpawn();
        }
    }

    public void ShowTextNum(int number)
    {
        (numTxt.Text, numTxt.Style) = ($"+{number}", numTxt.Style with { Size = textSize });
        numTxt.Object.Active = true;
    }

    /// <summary>Ends the animation immediately. Items still in the air disappear, and aren't reported as landed.</summary>
    public void SkipSpawn()
    {
        StopRoutines();
        foreach (var item in spawnTransform.Children.ToArray()) item.Object.DestroyNow();
        OnFinishSpawn();
    }

    public void JumpToPosition(SceneObject go, Action? onJumpCompleted) =>
        go.Transform.MoveTo(go.Transform.Position - Vector3.UnitY * fallDistance, fallTime).Ease(fallType).Then(() =>
            go.Transform.JumpTo(PlaceOf(targetPosition, go), jumpHeight, moveTime).Ease(jumpType).Then(onJumpCompleted.SafeInvoke));

    public override void OnSpawn() => numTxt.Object.Active = false;

    protected override void OnFinishSpawn()
    {
        ClickPreventer.Instance!.Hide(blockID);
        base.OnFinishSpawn();
    }

    static SceneObject BuildItem()
    {
        var item = new RectTransform();
        new SceneObject("Item", transform: item).Add<Canvas>();
        item.Object.Add(new GameObjectChange { gameObjects = [.. pictures.Select(name => item.AddPicture(name, 150).Object)] });
        return item.Object;
    }
}
