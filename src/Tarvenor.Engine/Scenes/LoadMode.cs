namespace Tarvenor.Engine;

public enum LoadMode
{
    /// <summary>Replaces all scenes except the permanent ones.</summary>
    Single,
    Additive,
}
