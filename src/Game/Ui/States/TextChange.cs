namespace Velkora.Game.Ui;

/// <summary>Writes a text in one of several ways. Of each kind, a number that has no entry changes nothing.</summary>
public sealed class TextChange : StateChange
{
    public required Label text;

    /// <summary>Only their sizes count.</summary>
    public TextStyle[] fontAssets = [];

    /// <summary>Fill and outline, whatever the size.</summary>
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
