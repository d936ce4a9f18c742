namespace Tarvenor.Model.Vip;

/// Why something that VIPs can do is refused.
public enum VipRestriction
{
    None = 0,
    LevelTooLow = 1,
    VipNotActive = 2,
}
