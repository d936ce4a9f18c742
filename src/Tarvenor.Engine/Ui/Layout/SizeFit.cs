namespace Tarvenor.Engine;

/// <summary>The size that a fitter sets along one axis.</summary>
public enum SizeFit
{
    /// <summary>Does not change the size.</summary>
    Free,
    Min,
    Preferred,
}
