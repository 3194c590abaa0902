namespace Velkora.Game.Ui;

/// <summary>A track of several steps, some of which have a prize. The steps that have been reached turn gold.</summary>
public sealed class StepTrack : Component
{
    public required Shape[] Steps { get; init; }

    /// <summary>The line to the last step that has been reached.</summary>
    public required Shape ProgressLine { get; init; }

    public int StepsReached
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, Steps.Length);
            for (int i = 0; i < Steps.Length; i++) Steps[i].Look = i < field ? Plates.StepReached : Plates.Step;
            ProgressLine.Enabled = field > 1;
            if (field > 1) ProgressLine.Rect.AnchorMax = Steps[field - 1].Rect.AnchorMax;
        }
    }
}

public static class StepTracks
{
    /// <param name="prizes">The name of a picture for each step, or an empty string.</param>
    public static StepTrack AddStepTrack(this RectTransform parent, params ReadOnlySpan<string> prizes)
    {
        const float Height = 150, Line = 18, Small = 50, Large = 90;
        int count = prizes.Length;
        var track = parent.AddShape(Plates.Track, Place.Middle(0, Height)).Rect;
        track.Object.Add(new Sizing { Height = Height });
        track.AddShape(Plates.TrackLine, Between(0, count - 1));
        var progressLine = track.AddShape(Plates.TrackProgress, Between(0, 0));
        var steps = new Shape[count];
        for (int i = 0; i < count; i++)
        {
            float size = prizes[i] == "" ? Small : count > 6 ? Large * 0.84f : Large;
            steps[i] = track.AddShape(Plates.Step, Between(i, i) with { Size = new(size) });
            if (prizes[i] != "") steps[i].Rect.AddPicture(prizes[i], size * 0.74f);
        }
        return track.Object.Add(new StepTrack { Steps = steps, ProgressLine = progressLine, StepsReached = 0 });

        Place Between(int from, int to) => Place.Middle(0, Line) with { AnchorMin = At(from), AnchorMax = At(to) };
        Vector2 At(int step) => new((step + 0.68f) / (count + 0.36f), 0.5f);
    }
}
