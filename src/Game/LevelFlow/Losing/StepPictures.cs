namespace Velkora.Game.LevelFlow;

/// <summary>The head of a dialog that leads through steps, in the making: each has a picture, a caption and a title of its own.</summary>
public sealed class StepPictures
{
    const float Height = 550, CaptionHeight = 92;

    readonly Dialog frame;
    readonly SwitchGOStateChange pictures;

    public StepPictures(Dialog frame)
    {
        this.frame = frame;
        States = frame.Root.Object.Add<StateChangeManager>();
        States.stateChanges.Add(pictures = frame.Root.Object.Add<SwitchGOStateChange>());
    }

    /// <summary>Shows the step of a name.</summary>
    public StateChangeManager States { get; }

    /// <summary>Returns the room for the step's picture.</summary>
    public RectTransform Add(string state, string title, string caption, ShowcaseLook look)
    {
        var showcase = frame.Body.AddShowcase("heart", look, Height);
        showcase.Picture.Object.Active = false;
        showcase.Object.Active = pictures.states.Count == 0;
        pictures.states.Add(new(state, showcase.Object));
        States.When(state).Call(() => frame.Title.Write(title));

        var front = showcase.Rect.Add(Place.Fill(), "Front");
        front.Object.Add<Canvas>(); // over sparkles and rain
        front.AddText(caption, Lettering.Plain(44), Place.Bottom(CaptionHeight, 30, 6, 30));
        return front.Add(Place.Fill(24, 20, 24, CaptionHeight), "Picture");
    }
}
