namespace Velkora.Game.Ui;

/// <summary>
/// Keeps all fingers off the screen while something runs that mustn't be disturbed. Whoever gives a reason ends his own
/// blocking alone.
/// </summary>
public sealed class ClickPreventer : Singleton<ClickPreventer>
{
    readonly Dictionary<string, SceneObject> blockList = [];

    /// <summary>The blocker that all share who give no reason.</summary>
    public required SceneObject image;

    public static ClickPreventer Build()
    {
        var root = new SceneObject("ClickPreventer", transform: new RectTransform());
        var canvas = root.Add(new Canvas { Order = ScreenOrder.Blockers, FillsWindow = true });
        return root.Add(new ClickPreventer { image = AddBlocker(canvas.Rect, "Shared", isOn: false) });
    }

    public void Show() => image.Active = true;

    public void Hide() => image.Active = false;

    public void Show(string id)
    {
        if (!blockList.ContainsKey(id)) blockList[id] = AddBlocker((RectTransform)Transform, id, isOn: true);
    }

    public void Hide(string id)
    {
        if (blockList.Remove(id, out var blocker)) blocker.DestroyNow();
    }

    public void HideAll()
    {
        Hide();
        foreach (var blocker in blockList.Values) blocker.Destroy();
        blockList.Clear();
    }

    /// <summary>Steps for a routine.</summary>
    public IEnumerator ShowInDuration(float duration)
    {
        Show();
        yield return WaitForSecondsCache.Get(duration);
        Hide();
    }

    public void ShowInDuration(string id, float duration)
    {
        StartRoutine(Steps());

        IEnumerator Steps()
        {
            Show(id);
            yield return WaitForSecondsCache.Get(duration);
            Hide(id);
        }
    }

    static SceneObject AddBlocker(RectTransform parent, string id, bool isOn)
    {
        var blocker = parent.Add(Place.Fill(), new TouchArea()).Object;
        (blocker.Name, blocker.Active) = (id, isOn);
        return blocker;
    }
}
