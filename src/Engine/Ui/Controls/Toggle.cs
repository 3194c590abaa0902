namespace Velkora.Engine.Ui.Controls;

/// <summary>A button that is on or off.</summary>
public class Toggle : Button
{
    /// <summary>The player or the code has switched it.</summary>
    public Event<bool> Changed { get; } = new();

    /// <summary>Of those that share a list, just one is on, and only another one can put it off.</summary>
    public List<Toggle>? Group { get; set { field?.Remove(this); field = value; value?.Add(this); } }

    public bool IsChecked
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (value)
                foreach (var other in Group ?? [])
                    if (other != this) other.IsChecked = false;
            Changed.Invoke(value);
        }
    }

    public override void OnPointerClick(Pointer pointer)
    {
        if (IsInteractable && !(IsChecked && Group != null)) IsChecked = !IsChecked;
        base.OnPointerClick(pointer);
    }
}
