namespace Tarvenor.Engine;

public enum LoadMode
{
    /// Replaces all scenes except the permanent ones.
    Single,
    Additive,
}
