namespace Velkora.Game.Tests.Ui;

static class Screens
{
    /// <summary>An empty screen, for whatever is tried on it.</summary>
    public static RectTransform AddScreen(this HeadlessHost host) =>
        host.Runtime.Scenes.Active.Add(new SceneObject("Screen", transform: new RectTransform())).Add(new Canvas()).Rect;
}
