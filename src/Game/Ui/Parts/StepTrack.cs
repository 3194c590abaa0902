namespace Velkora.Game.Ui.Parts;

/// <summary>A way of several steps, some with a prize. What is reached turns gold.</summary>
public sealed class StepTrack : Component
{
    const float Line = 18, Small = 50, Large = 90;

    static readonly Rimmed open = new(new(Color.Hex("#46338F"), 50) { Upper = new(6, Palette.Night.WithAlpha(0.45f)) }, new(5, Color.Hex("#8F7BE0")));
    static readonly Plate reached = new(new Shade(Palette.Gold, Palette.GoldLow), 50)
        { Lip = new(7, Palette.GoldLip), Edge = new(5, Palette.GoldEdge), Upper = new(5, Color.White.WithAlpha(0.6f)) };

    readonly List<Shape> steps = [];
    Shape? way;

    public int Reached
    {
        get;
        set
        {
            field = value;
            for (int i = 0; i < steps.Count; i++) steps[i].Look = i < value ? reached : open;
            way?.Rect.AnchorMax = new(value > 0 ? At(value - 1) : At(0), 0.5f);
            way?.Enabled = value > 1;
        }
    }

    /// <param name="prizes">What lies on each step: the name of a picture, or nothing.</param>
    internal void Build(ReadOnlySpan<string> prizes)
    {
        var rect = (RectTransform)Transform;
        for (int i = 0; i < prizes.Length; i++) steps.Add(null!);
        rect.AddShape(new Plate(Color.Hex("#8F7BE0"), Line / 2), Between(At(0), At(prizes.Length - 1)));
        way = rect.AddShape(new Plate(Color.Hex("#FFC62B"), Line / 2), Between(At(0), At(0)));
        for (int i = 0; i < prizes.Length; i++)
        {
            float size = prizes[i] == "" ? Small : prizes.Length > 6 ? Large * 0.84f : Large;
            var place = Place.Middle(size, size) with { AnchorMin = new(At(i), 0.5f), AnchorMax = new(At(i), 0.5f) };
            steps[i] = rect.AddShape(open, place);
            if (prizes[i] != "") steps[i].Rect.AddPicture(prizes[i], size * 0.74f);
        }
        Reached = 0;
    }

    float At(int step) => (step + 0.68f) / (steps.Count + 0.36f);

    static Place Between(float from, float to) => Place.Middle(0, Line) with { AnchorMin = new(from, 0.5f), AnchorMax = new(to, 0.5f) };
}

public static class StepTracks
{
    /// <param name="prizes">For each step the name of a picture, or nothing.</param>
    public static StepTrack AddStepTrack(this RectTransform parent, params ReadOnlySpan<string> prizes)
    {
        const float Height = 150;
        var plate = parent.AddShape(Plates.Track, Place.Middle(0, Height));
        plate.Object.Add(new Sizing { Height = Height });
        var track = plate.Object.Add(new StepTrack());
        track.Build(prizes);
        return track;
    }
}
