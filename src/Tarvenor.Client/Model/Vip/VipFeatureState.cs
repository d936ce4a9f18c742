namespace Tarvenor.Model.Vip;

/// How the list of a VIP level marks a bonus.
public enum VipFeatureState
{
    None = 0,
    /// Comes with the next level.
    Locked = 1,
    New = 2,
    Improved = 3,
}
