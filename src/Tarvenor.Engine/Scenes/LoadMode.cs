namespace Tarvenor.Engine;

public enum LoadMode
{
    /// Replaces all scenes but the permanent ones.
    Single,
    Additive,
}
