namespace Velkora.Engine.Ui.Controls;

/// <summary>A slider for a value from 0 to 1, or a bar that only shows progress.</summary>
public class Slider : TouchArea, IPointerDown, IDrag, IResized
{
    public Event<float> Changed { get; } = new();

    /// <summary>The child that fills the track from its start up to the value.</summary>
    public RectTransform? Filling { get; set { field = value; Show(); } }

    /// <summary>The minimum length of the filling, in layout units, so that its round ends stay intact.</summary>
    public float MinFillLength { get; set { field = value; Show(); } }

    /// <summary>The child whose anchors follow the value.</summary>
    public RectTransform? Knob { get; set { field = value; Show(); } }

    /// <summary>Whether the player can drag it. If not, it only shows the value.</summary>
    public bool IsInteractable { get; set => TakesTouches = field = value; } = true;

    public float Value
    {
        get;
        set
        {
            value = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1); // 0 / 0, for progress towards a goal of 0
            if (field == value) return;
            field = value;
            Show();
            Changed.Invoke(value);
        }
    }

    public void OnResized() => Show();
    public void OnPointerDown(Pointer pointer) => MoveTo(pointer);
    public void OnDrag(Pointer pointer) => MoveTo(pointer);

    protected override void OnEnable() => Show();

    void MoveTo(Pointer pointer) => Value = FromWindow(pointer.Position).X / Rect.Size.X;

    void Show()
    {
        if (Filling != null)
        {
            float length = Rect.Size.X, least = length > 0 ? Math.Min(1, MinFillLength / length) : 0;
            float end = Value > 0 ? Math.Max(Value, least) : 0;
            Filling.Place = Filling.Place with { AnchorMin = Vector2.Zero, AnchorMax = new(end, 1) };
            Filling.Object.Active = Value > 0;
        }
        if (Knob != null)
        {
            Vector2 min = Knob.AnchorMin, max = Knob.AnchorMax;
            Knob.Place = Knob.Place with { AnchorMin = min with { X = Value }, AnchorMax = max with { X = Value } };
        }
    }
}
