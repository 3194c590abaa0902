namespace Velkora.Game.Ui;

/// <summary>Shows a large book with its number, which then flies to the icon or progress bar that it counts for.</summary>
public sealed class BookSpawner : SpawnerBase
{
    const float SmallScale = 1.3f, LargeScale = 2.5f;

    public static BookSpawner Build() => new SceneObject(nameof(BookSpawner), transform: new RectTransform()).Add(new BookSpawner
    {
        spawnObj = () => StageSpawnItem.Build().Object,
        appearParticle = Bursts.Stars,
        appearParticleScale = 2.5f,
        moveTime = 0.7f,
        moveType = Motions.In,
    });

    public static void FadeOutText(Label text, float duration) => text.FadeTo(0, duration);

    public void Scale(SceneObject obj, float targetScale, Ease type) => obj.Transform.ScaleTo(targetScale, moveTime).Ease(type);

    public void Spawn(StageSpawnItemId itemd, int bookNum, Action? onFinish)
    {
        EnableBlockRaycast(true);
        var item = AddItem(spawnObj, Vector3.Zero, SmallScale);
        var book = item.Get<StageSpawnItem>()!;
        book.SetData(itemd, bookNum);
        AudioAssistant.PlaySound("PrizeAppear");
        VibrateManager.HapticVerySoft();
        PlayAppearParticle(Transform, appearParticleScale, asSibling: true);
        Appear(item, SmallScale, LargeScale, () => Runtime.Tweens.After(appearDelay, Fly, item).InRealTime());

        void Fly()
        {
            Scale(item, SmallScale, Ease.InSine);
            FadeOutText(book.txtValue, moveTime / 2);
            MoveToPosition(item, Land, target: targetPosition);
        }

        void Land()
        {
            AudioAssistant.PlaySound("PrizeOnLand");
            VibrateManager.HapticVerySoft();
            RemoveItem(item);
            onFinish.SafeInvoke();
            OnFinishSpawn();
        }
    }
}
