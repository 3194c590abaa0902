namespace Velkora.Content.Gallery;

/// <summary>The place where one thing is shown.</summary>
sealed class Stand(HeadlessHost host)
{
    readonly List<Button> held = [];
    readonly List<SceneObject> things = [];

    /// <summary>An empty layer over the game.</summary>
    public RectTransform AddLayer()
    {
        var layer = new RectTransform();
        new SceneObject("Stand", transform: layer).Add(new Canvas { Order = 900, FillsWindow = true });
        Add(layer.Object);
        return layer;
    }

    /// <summary>The same with a ground that hides the game.</summary>
    public RectTransform AddPage((float At, Color Color)[]? ground = null)
    {
        var layer = AddLayer();
        layer.AddShape(new PageGround(ground ?? Grounds.Page), Place.Fill());
        return layer.Add(Place.View);
    }

    public void Add(SceneObject thing)
    {
        things.Add(thing);
        host.Runtime.Scenes.Active.Add(thing);
        thing.Active = true;
    }

    /// <summary>Holds buttons down with one finger each.</summary>
    public void Press(IEnumerable<Button> buttons)
    {
        host.Step();
        foreach (var button in buttons)
        {
            host.Runtime.Input.Feed(new PointerEvent(held.Count, PointerPhase.Down, button.WindowCenter));
            held.Add(button);
        }
    }

    public void Clear()
    {
        for (int i = 0; i < held.Count; i++) host.Runtime.Input.Feed(new PointerEvent(i, PointerPhase.Cancel, default));
        PopupManager.Instance!.CloseAllPopup(false);
        SpawnerManager.Instance!.RemoveAllSpaweners();
        foreach (var thing in things) thing.Destroy();
        host.Run(0.3f);
    }
}
