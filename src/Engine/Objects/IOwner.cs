namespace Velkora.Engine.Objects;

/// <summary>The owner of a tween: an object, or one of its components. Its tweens end when it is destroyed.</summary>
public interface IOwner
{
    Runtime Runtime { get; }
    Transform Transform { get; }
    bool IsDestroyed { get; }
    void DestroyNow();
}
