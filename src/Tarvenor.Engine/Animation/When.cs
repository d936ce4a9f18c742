/*
 * Stores a comparison as a test, the hash of a parameter's name and a number. The factories fill
 * these in, and `Holds` applies the test to the value that its caller passes, so triggers, bools,
 * ints and floats are all judged as floats.
 */
namespace Tarvenor.Engine;

/// <summary>A condition on an animator's parameters. A trigger is reset by the transition that it starts.</summary>
public readonly record struct When
{
    enum Kind
    {
        /// <summary>
        /// As the zero value, this is the test of `default(When)`.
        /// </summary>
        Trigger,
        Equal,
        Above,
        Below,
    }

    Kind Test { get; init; }
    internal int Parameter { get; private init; }
    float Value { get; init; }
    internal bool IsTrigger => Test == Kind.Trigger;

    public static When Trigger(string name) => new() { Test = Kind.Trigger, Parameter = Animator.Hash(name) };
    /// <summary>
    /// True is stored as 1, so a parameter value of 2 does not match it.
    /// </summary>
    public static When Is(string name, bool value) => Is(name, value ? 1 : 0);
    public static When Is(string name, int value) => new() { Test = Kind.Equal, Parameter = Animator.Hash(name), Value = value };
    public static When Above(string name, float value) => new() { Test = Kind.Above, Parameter = Animator.Hash(name), Value = value };
    public static When Below(string name, float value) => new() { Test = Kind.Below, Parameter = Animator.Hash(name), Value = value };

    /// <summary>
    /// The limits are exclusive: `Above` with 0.5 fails at exactly 0.5.
    /// </summary>
    internal bool Holds(float value) => Test switch
    {
        Kind.Trigger => value != 0,
        Kind.Equal => value == Value,
        Kind.Above => value > Value,
        _ => value < Value,
    };
}
