using Velkora.Game;

namespace Velkora.Tests;

/// <summary>A program of its own: a window with one popup, which writes to the terminal what the player does to it.</summary>
sealed class PopupTrial : BasePopup
{
    public static void Run()
    {
        var world = new RuntimeOptions { Device = new SystemClock() };
        world.Log.Written += line =>
        {
            if (line.Level == LogLevel.Exception) Tell(line.Text); // that there is no server is logged as well
        };
        using var window = new WindowHost("Popup", (540, 960), world, _ => AppScene.Build());
        window.Runtime.Assets.AddTemplate("Trial", () => Build().Object);
        PopupManager.Instance!.popupTemplateRefs.Insert(0, new() { id = PopupID.FeedbackPopup, asset = new("Trial") });
        PopupManager.CreateNewInstance<PopupTrial>(PopupID.FeedbackPopup)!.Show(hideCompletedCallback: () =>
        {
            Tell("closed");
            window.Runtime.Application.Quit();
        });
        window.Run();
    }

    static PopupTrial Build()
    {
        var frame = new Page("");
        var field = frame.Root.AddField(place: Place.At(100, 400, 880, 104));
        var send = frame.Root.AddButton(ButtonLook.Green, icon: "send", place: Place.At(100, 600, 880, 140));
        send.Clicked.Add(() => Tell($"sends {field.Text}"));
        var list = frame.Root.Add(Place.At(100, 800, 880, 700), new ScrollView());
        list.Content.Object.Add(new Column { Stretches = true, Spacing = 60 });
        for (int i = 0; i < 20; i++)
        {
            string row = $"row {i}";
            list.Content.AddButton(ButtonLook.Plain).Clicked.Add(() => Tell(row));
        }
        return frame.Finish(new PopupTrial());
    }

    static void Tell(string what) => Console.Error.WriteLine(what);
}
