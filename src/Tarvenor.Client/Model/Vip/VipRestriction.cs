namespace Tarvenor.Model.Vip;

/// <summary>Why something that VIPs can do is refused.</summary>
public enum VipRestriction
{
    None = 0,
    LevelTooLow = 1,
    VipNotActive = 2,
}
