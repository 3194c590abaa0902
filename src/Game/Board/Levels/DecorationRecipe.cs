namespace Velkora.Game.Board;

/// <summary>
/// A decoration such as a flag or a bow. It blocks nothing, hangs on screws that also hold plates, and falls when the last of them is
/// removed.
/// </summary>
public class DecorationRecipe
{
    public PartRecipe[] parts = [];

    /// <summary>The colours for its bare wood. Each attempt picks one.</summary>
    public Tint[] tints = [];

    /// <summary>The indices of the screws that hold it.</summary>
    public int[] screws = [];
}
