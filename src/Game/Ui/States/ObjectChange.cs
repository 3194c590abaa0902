namespace Velkora.Game.Ui;

/// <summary>Shows one of several objects, or none if the index has no object.</summary>
public sealed class ObjectChange : StateChange
{
    public List<SceneObject> objs = [];

    public override void ChangeState(int index)
    {
        base.ChangeState(index);
        for (int i = 0; i < objs.Count; i++) objs[i].Active = i == index;
    }
}
