namespace Tarvenor.Core;

/// <summary>What an object pool does when it is empty, and how much it takes back.</summary>
public enum ObjectPoolType
{
    /// <summary>Makes new objects, and keeps no more of them than it was initialized with.</summary>
    FixedSize = 0,

    /// <summary>Answers null: the caller makes its own object. Takes back any number.</summary>
    Dynamic = 1,

    /// <summary>Makes new objects and takes back any number.</summary>
    AutoExpand = 2,
}
