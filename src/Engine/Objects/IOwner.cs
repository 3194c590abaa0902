namespace Velkora.Engine.Objects;

/// <summary>What things in motion can belong to: an object or one of its components. They end with it.</summary>
public interface IOwner
{
    Runtime Runtime { get; }
    Transform Transform { get; }
    bool IsDestroyed { get; }
    void DestroyNow();
}
