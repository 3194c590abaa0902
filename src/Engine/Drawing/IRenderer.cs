namespace Velkora.Engine.Drawing;

/// <summary>Draws everything on the stage.</summary>
public interface IRenderer
{
    void Draw(Runtime runtime);
}
