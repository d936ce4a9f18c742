namespace Tarvenor.Engine;

/// The size that a fitter sets along one axis.
public enum SizeFit
{
    /// Does not change the size.
    Free,
    Min,
    Preferred,
}
