using Velkora.Game;
using static Velkora.Tests.Trials;

namespace Velkora.Tests;

/// <summary>A program of its own: a window with one popup, which writes to the terminal what the player does to it.</summary>
sealed class PopupTrial : BasePopup
{
    public static void Run() => Open(new RuntimeOptions { Device = new SystemClock() }, build: () =>
    {
        AppScene.Build();
        Runtime.Current.Assets.AddTemplate("Trial", () => Build().Object);
        PopupManager.Instance!.popupTemplateRefs.Insert(0, new() { id = PopupID.FeedbackPopup, asset = new("Trial") });
        PopupManager.CreateNewInstance<PopupTrial>(PopupID.FeedbackPopup)!.Show(hideCompletedCallback: () =>
        {
            Tell("closed");
            Runtime.Current.Application.Quit();
        });
    });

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
}
