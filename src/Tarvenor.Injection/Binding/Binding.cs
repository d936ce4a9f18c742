namespace Tarvenor.Injection;

/// What stands behind a key: how its object is made or, once it is shared, the object itself.
sealed class Binding
{
    /// Class, factory method or value.
    public required object Source { get; init; }
    public Func<Binder, object>? Make { get; init; }
    public bool IsShared { get; init; }

    public object? Instance;
    public bool IsFilled;
    public bool IsBeingMade;
    /// How many shared objects there were when the making began. Whoever comes back here without a new one runs in a circle.
    public int SharedBefore;

    /// Two values are the same only if they are one object, whatever their own idea of equality is.
    public bool IsSame(Binding other) => this == other || Make != null && other.Make != null && Source.Equals(other.Source) && IsShared == other.IsShared;
}
