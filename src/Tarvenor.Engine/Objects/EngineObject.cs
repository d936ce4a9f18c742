namespace Tarvenor.Engine;

/// <summary>Base class for everything that can be destroyed while references to it exist: objects, components and assets.</summary>
public abstract class EngineObject
{
    static int s_lastId;

    internal ObjectState State;

    public int InstanceId { get; } = Interlocked.Increment(ref s_lastId);
    public virtual string Name { get; set; } = "";

    public override string ToString() => $"{Name} ({GetType().Name})";

    internal bool Is(ObjectState any) => (State & any) != 0;
    internal void Mark(ObjectState state, bool on) => State = on ? State | state : State & ~state;
    internal void MustExist()
    {
        if (Is(ObjectState.Destroyed)) throw new ObjectDestroyedException(Name);
    }

    /// <summary>Called when an asset is destroyed, to release unmanaged resources.</summary>
    internal virtual void Freed() { }
}
