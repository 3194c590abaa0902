namespace Velkora.Game.Tests.Ui;

static class Screens
{
    public static RectTransform AddScreen(this HeadlessHost host) =>
        host.Runtime.Scenes.Active.Add(new SceneObject("Screen", transform: new RectTransform())).Add(new Canvas()).Rect;
}
