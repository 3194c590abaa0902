using System.Reflection;

namespace Velkora.Game.App;

/// <summary>Clears all its fields when it is destroyed, so that it doesn't keep other objects alive.</summary>
public abstract class FieldCleaner : Component
{
    protected override void OnDestroy() => FieldCleanerUtil.FieldCleaner(this);
}

public static class FieldCleanerUtil
{
    /// <summary>Clears every field of the object. If one can't be cleared, it and the fields after it stay as they are.</summary>
    public static void FieldCleaner(object target)
    {
        try
        {
            foreach (var field in target.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
                field.SetValue(target, null);
        }
        catch (Exception) { }
    }
}
