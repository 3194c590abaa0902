namespace Velkora.Game.Ui;

/// <summary>Shows a picture in colour or in grey.</summary>
public sealed class MaterialChange : Component
{
    public required Graphic image;

    /// <summary>For each state, whether the picture is grey.</summary>
    public bool[] materials = [];

    public void ChangeMaterial(int index) => image.IsGray = materials[index];
}
