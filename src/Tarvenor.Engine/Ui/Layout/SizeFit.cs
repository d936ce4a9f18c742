namespace Tarvenor.Engine;

/// Which size a fitter takes along one axis.
public enum SizeFit
{
    /// Stays as it is.
    Free,
    Min,
    Preferred,
}
