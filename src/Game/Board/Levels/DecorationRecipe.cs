namespace Velkora.Game.Board;

/// <summary>A flag, a bow: it hangs on screws that hold plates too, blocks nothing, and falls with the last of them.</summary>
public class DecorationRecipe
{
    public PartRecipe[] parts = [];

    /// <summary>Each attempt paints its bare wood in one of these.</summary>
    public Tint[] tints = [];

    /// <summary>The numbers of its screws.</summary>
    public int[] screws = [];
}
