namespace Velkora.Engine.Drawing;

/// <summary>Makes a picture of what stands on the stage.</summary>
public interface IRenderer
{
    void Draw(Runtime runtime);
}
