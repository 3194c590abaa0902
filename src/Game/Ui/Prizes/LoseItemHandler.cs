namespace Velkora.Game.Ui;

/// <summary>The parts of a panel that shows what the player is about to lose.</summary>
public sealed class LoseItemHandler : Component
{
    public const int MaxItemCount = 3;

    public required Label titleTxt;
    public List<SceneObject> loseItemObjs = [];
}
