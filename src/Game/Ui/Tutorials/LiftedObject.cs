namespace Velkora.Game.Ui;

/// <summary>Something that lies over a tutorial's dim layer for a while, and where it belongs.</summary>
sealed record LiftedObject(Transform Thing, Transform? Parent, int Index)
{
    public static LiftedObject Lift(Transform thing, Transform onto)
    {
        var lifted = new LiftedObject(thing, thing.Parent, thing.SiblingIndex);
        thing.SetParent(onto);
        return lifted;
    }

    /// <summary>What has lost its place meanwhile ends as that did.</summary>
    public void PutBack()
    {
        if (Thing.Object.IsDestroyed) return;
        if (Parent is not { Object.IsDestroyed: false })
        {
            Thing.Object.Destroy();
            return;
        }
        Thing.SetParent(Parent);
        Thing.SiblingIndex = Index;
    }
}
