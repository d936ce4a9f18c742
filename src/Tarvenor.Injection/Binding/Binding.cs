namespace Tarvenor.Injection;

/// <summary>The binding of a key: a factory and, for a singleton, the created object.</summary>
sealed class Binding
{
    /// <summary>Class, factory method or value.</summary>
    public required object Source { get; init; }
    public Func<Binder, object>? Make { get; init; }
    public bool IsShared { get; init; }

    public object? Instance;
    public bool IsFilled;
    public bool IsBeingMade;
    /// <summary>The number of singletons when creation began. Re-entering with the same number means an endless cycle.</summary>
    public int SharedBefore;

    /// <summary>Values are compared by reference, whatever their own `Equals` does.</summary>
    public bool IsSame(Binding other) => this == other || Make != null && other.Make != null && Source.Equals(other.Source) && IsShared == other.IsShared;
}
