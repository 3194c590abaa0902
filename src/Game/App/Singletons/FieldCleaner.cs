using System.Reflection;

namespace Velkora.Game.App;

/// <summary>Lets go of all that its fields hold when it is destroyed.</summary>
public abstract class FieldCleaner : Component
{
    protected override void OnDestroy() => FieldCleanerUtil.FieldCleaner(this);
}

public static class FieldCleanerUtil
{
    /// <summary>Empties every field of the object. Where one refuses, it and those after it stay as they are.</summary>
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
