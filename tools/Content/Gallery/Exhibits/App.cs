namespace Velkora.Content.Gallery;

static class AppExhibits
{
    [Exhibit("loading")]
    public static void Loading(Stand stand)
    {
        var scene = stand.Game.Runtime.Scenes.Active;
        var cover = LoadingCover.Build();
        cover.ShowsProgress = true;
        scene.Add(cover.Object).Active = true;
    }
}
