namespace Velkora.Game.LevelFlow;

/// <summary>Builds the top of a dialog that leads through several steps, each with its own picture, caption and title.</summary>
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

    /// <summary>Switches between the steps by their names.</summary>
    public StateChangeManager States { get; }

    /// <summary>Adds a step, and returns the area for its picture.</summary>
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
