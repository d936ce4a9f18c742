namespace Tarvenor.Ui.Data.Cities;

/// <summary>The obelisk's energy, which pays for the city's shield and for a teleport to somewhere.</summary>
public interface IObeliskDataProvider
{
    /// <summary>Seconds until it is full; the largest number if it makes no energy.</summary>
    int GetReadyInSec();
    bool IsShieldActive();
    bool IsReadyForRandomTeleport();
    bool IsReadyForShielding();
    /// <summary>Below 0 once it is over.</summary>
    int GetShieldDurationInSec();
    double GetAvailableEnergy();
    int GetEnergyCapacity();
    int GetShieldCost();
    /// <summary>Of a shield that is raised now.</summary>
    int GetTotalShieldDurationInSec();
    int GetRandomTeleportCost();
}
