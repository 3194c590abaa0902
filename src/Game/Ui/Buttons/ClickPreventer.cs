namespace Velkora.Game.Ui;

/// <summary>
/// Blocks all touches while something runs that mustn't be interrupted. Each ID has a blocker of its
/// own, so ending one doesn't end the others.
/// </summary>
public sealed class ClickPreventer : Singleton<ClickPreventer>
{
    readonly Dictionary<string, SceneObject> blockList = [];

    /// <summary>The blocker shared by all callers that pass no ID.</summary>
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

    /// <summary>Returns a routine that blocks all touches for the given number of seconds.</summary>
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
