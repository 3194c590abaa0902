namespace Velkora.Engine.Ui.Elements;

/// <summary>What <see cref="Image"/> and <see cref="Shape"/> share, for those who change looks and don't care which it is.</summary>
public abstract class Graphic : Element
{
    /// <summary>Without colours, as for things that can't be had yet.</summary>
    public bool IsGray { get; set { if (field != value) { field = value; Repaint(); } } }

    /// <summary>An image takes pictures; a shape takes those and every other look. Without one it shows nothing.</summary>
    public abstract void SetLook(ILook? look);
}
