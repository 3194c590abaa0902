namespace Velkora.Game.Ui;

/// <summary>Something that is above a tutorial's dim layer for a while, and where it belongs.</summary>
sealed record LiftedObject(Transform Thing, Transform? Parent, int Index)
{
    public static LiftedObject Lift(Transform thing, Transform onto)
    {
        var lifted = new LiftedObject(thing, thing.Parent, thing.SiblingIndex);
        thing.SetParent(onto);
        return lifted;
    }

    /// <summary>Puts the thing back where it belongs, or destroys it if its parent has been destroyed meanwhile.</summary>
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
