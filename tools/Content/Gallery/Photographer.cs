using SkiaSharp;
using Velkora.Game;

namespace Velkora.Content.Gallery;

/// <summary>Runs a game without a display, shows things in it one by one, and takes their pictures.</summary>
sealed class Photographer : IDisposable
{
    /// <summary>Long enough for everything to have arrived.</summary>
    public const float Patience = 1.65f;

    readonly HeadlessHost host = new(content: Sources.Content.Folder);
    readonly (int Width, int Height) size;

    public Photographer(LanguageSetting language, (int Width, int Height) size)
    {
        this.size = size;
        host.Resize(size.Width, size.Height);
        AppScene.Build();
        LocalizationManager.Instance.ChangeLaguage(language);
        SceneLoader.Instance!.LoadScene(SceneName.GameScene);
        for (int i = 0; i < 600 && SceneLoader.Instance.IsLoading; i++) host.Step();
        host.Run(Patience);
        host.Runtime.Log.Written += line =>
        {
            if (line.Level < LogLevel.Warning) return;
            Faults++;
            Console.WriteLine(line.Text);
        };
    }

    /// <summary>What went wrong while the pictures were taken.</summary>
    public int Faults { get; private set; }

    public SKBitmap Take(Action<Stand> show)
    {
        var stand = new Stand(host);
        show(stand);
        host.Run(Patience);
        var picture = host.Picture(size.Width, size.Height);
        stand.Clear();
        return picture;
    }

    public void Dispose() => host.Dispose();
}
