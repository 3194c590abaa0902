namespace Velkora.Engine.Drawing;

/// <summary>A component whose colour and transparency can change.</summary>
public interface ITinted : IOwner
{
    Color Tint { get; set; }
}
