namespace Velkora.Game.Ui;

/// <summary>Shows a picture with its colours or without.</summary>
public sealed class MaterialChange : Component
{
    public required Graphic image;

    /// <summary>Which of the states are grey.</summary>
    public bool[] materials = [];

    public void ChangeMaterial(int index) => image.IsGray = materials[index];
}
