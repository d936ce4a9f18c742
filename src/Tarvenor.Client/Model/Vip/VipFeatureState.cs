namespace Tarvenor.Model.Vip;

/// <summary>How the list of a VIP level marks a bonus.</summary>
public enum VipFeatureState
{
    None = 0,
    /// <summary>Comes with the next level.</summary>
    Locked = 1,
    New = 2,
    Improved = 3,
}
