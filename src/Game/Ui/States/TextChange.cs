namespace Velkora.Game.Ui;

/// <summary>Shows a text in one of several styles. An index that has no entry in one of the arrays leaves that aspect unchanged.</summary>
public sealed class TextChange : StateChange
{
    public required Label text;

    /// <summary>Styles of which only the size is used.</summary>
    public TextStyle[] fontAssets = [];

    /// <summary>Styles of which the fill and the outline are used, but not the size.</summary>
    public TextStyle[] fontMaterials = [];

    public Color[] colors = [];
    public (Color Top, Color Bottom)[] gradients = [];

    public override void ChangeState(int index)
    {
        base.ChangeState(index);
        ChangeText(index);
        ChangeColor(index);
        ChangeTextMaterial(index);
        ChangeGradient(index);
    }

    public void SetText(string value) => text.Text = value;

    public void ChangeText(int index)
    {
        if (MultiTools.InRangeArray(index, fontAssets)) text.Style = text.Style with { Size = fontAssets[index].Size };
    }

    public void ChangeColor(int index)
    {
        if (MultiTools.InRangeArray(index, colors)) text.Tint = colors[index];
    }

    public void ChangeTextMaterial(int index)
    {
        if (MultiTools.InRangeArray(index, fontMaterials)) ApplySafeMaterial(fontMaterials[index]);
    }

    public void ChangeGradient(int index)
    {
        if (MultiTools.InRangeArray(index, gradients))
            text.Style = text.Style with { Fill = gradients[index].Top, FillLow = gradients[index].Bottom };
    }

    public void ApplySafeMaterial(TextStyle styleSource) => TMPMaterialStyleUtility.ApplyStyleToCurrentFont(text, styleSource);
}
