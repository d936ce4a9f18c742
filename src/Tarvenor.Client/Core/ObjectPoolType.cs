namespace Tarvenor.Core;

/// What an object pool does when it is empty, and how much it takes back.
public enum ObjectPoolType
{
    /// Makes new objects, and keeps no more of them than it was initialized with.
    FixedSize = 0,

    /// Answers null: the caller makes its own object. Takes back any number.
    Dynamic = 1,

    /// Makes new objects and takes back any number.
    AutoExpand = 2,
}
