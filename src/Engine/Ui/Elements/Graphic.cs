namespace Velkora.Engine.Ui.Elements;

/// <summary>
/// The common base of <see cref="Image"/> and <see cref="Shape"/>, for
/// code that changes a look without caring which of the two shows it.
/// </summary>
public abstract class Graphic : Element
{
    /// <summary>Whether it is shown in greyscale, e.g. for things that aren't available yet.</summary>
    public bool IsGray { get; set { if (field != value) { field = value; Repaint(); } } }

    /// <summary>Sets the look: a picture for an image, or any look for a shape. If null, nothing is shown.</summary>
    public abstract void SetLook(ILook? look);
}
