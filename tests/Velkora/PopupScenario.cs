using SDL;
using Velkora.Game;
using static SDL.SDL3;
using static Velkora.Tests.Scenarios;

namespace Velkora.Tests;

/// <summary>A standalone program: a window with one popup, which writes to the terminal what the player does to it.</summary>
sealed class PopupScenario : BasePopup
{
    public static void Run() => Open(new RuntimeOptions { Device = new SystemClock() }, play: TouchByPen, build: () =>
    {
        AppScene.Build();
        Runtime.Current.Assets.AddTemplate("Scenario", () => Build().Object);
        PopupManager.Instance!.popupTemplateRefs.Insert(0, new() { id = PopupID.FeedbackPopup, asset = new("Scenario") });
        PopupManager.CreateNewInstance<PopupScenario>(PopupID.FeedbackPopup)!.Show(hideCompletedCallback: () =>
        {
            Report("closed");
            Runtime.Current.Application.Quit();
        });
    });

    /// <summary>Sends the touch events that the system reports for a pen on the first row, in addition to its mouse events.</summary>
    static IEnumerator TouchByPen()
    {
        yield return Wait.RealSeconds(0.8f);
        Touch(SDL_EventType.SDL_EVENT_FINGER_DOWN);
        yield return null;
        Touch(SDL_EventType.SDL_EVENT_FINGER_UP);
    }

    static unsafe void Touch(SDL_EventType what)
    {
        var happened = new SDL_Event { tfinger = new() { type = what, touchID = SDL_PEN_TOUCHID, x = 0.5f, y = 435 / 960f } };
        SDL_PushEvent(&happened);
    }

    static PopupScenario Build()
    {
        var frame = new Page("");
        var field = frame.Root.AddField(place: Place.At(100, 400, 880, 104));
        var send = frame.Root.AddButton(ButtonLook.Green, icon: "send", place: Place.At(100, 600, 880, 140));
        send.Clicked.Add(() => Report($"sends {field.Text}"));
        var list = frame.Root.Add(Place.At(100, 800, 880, 700), new ScrollView());
        list.Content.Object.Add(new Column { Stretches = true, Spacing = 60 });
        for (int i = 0; i < 20; i++)
        {
            string row = $"row {i}";
            list.Content.AddButton(ButtonLook.Plain).Clicked.Add(() => Report(row));
        }
        return frame.Finish(new PopupScenario());
    }
}
