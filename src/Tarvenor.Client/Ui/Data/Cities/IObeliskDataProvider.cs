namespace Tarvenor.Ui.Data.Cities;

/// The obelisk's energy, which pays for the city's shield and for a teleport to somewhere.
public interface IObeliskDataProvider
{
    /// Seconds until it is full; the largest number if it makes no energy.
    int GetReadyInSec();
    bool IsShieldActive();
    bool IsReadyForRandomTeleport();
    bool IsReadyForShielding();
    /// Below 0 once it is over.
    int GetShieldDurationInSec();
    double GetAvailableEnergy();
    int GetEnergyCapacity();
    int GetShieldCost();
    /// Of a shield that is raised now.
    int GetTotalShieldDurationInSec();
    int GetRandomTeleportCost();
}
