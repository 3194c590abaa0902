namespace Velkora.Game.LevelFlow;

/// <summary>Reports when a shop's packs have appeared or disappeared. The callbacks run even after a failure.</summary>
public sealed class ShopPackManager : Component
{
    public List<WQItemBase> packTemplates = [], spawnPacks = [];

    public void ShowPacks(Action? onDone)
    {
        StartRoutine(Steps(), failed: onDone);

        IEnumerator Steps()
        {
            yield return null;
            onDone.SafeInvoke();
        }
    }

    public void HidePacks(Action? onDone)
    {
        StartRoutine(Steps(), failed: onDone);

        IEnumerator Steps()
        {
            foreach (var pack in spawnPacks)
            {
                pack.HideItem(withAnimation: true);
                while (pack.Object.Active) yield return null;
            }
            onDone.SafeInvoke();
        }
    }

    public void HidePacksImmediate() => spawnPacks.ForEach(pack => pack.Object.Despawn());
}
