/*
 * Combines the energy in the city's stocks, the costs from the definitions and the shield's end
 * from the city model. The checks for readiness compare the energy at hand with a cost, and a cost
 * of 0 is first replaced by the obelisk's whole capacity.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Cities;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Definitions;
using Tarvenor.Ui.Data.Modifiers;

namespace Tarvenor.Ui.Data.Cities;

/// <summary>Reads the obelisk's energy and the city's shield.</summary>
public sealed class ObeliskDataProvider : IObeliskDataProvider
{
    [Inject] public ICityResourcesDataProvider CityResourceProvider { get; set; }
    [Inject] public IBuildingDataProvider BuildingDataProvider { get; set; }
    [Inject] public ServerTimeModel Time { get; set; }
    [Inject] public PlayerCityModel PlayerCityModel { get; set; }
    [Inject] public IStartupDataProvider StartupDataProvider { get; set; }

    /// <summary>
    /// Without city data the end is 0, which lies in the past for a running clock, so no shield
    /// shows as active.
    /// </summary>
    long ShieldEnd => PlayerCityModel.CityData?.ShieldActiveUntil ?? 0;

    /// <summary>
    /// The test for output above 0 also guards the division. With a maximum of 1000, 400 at hand
    /// and 0.5 a second, it takes 600 / 0.5 = 1200 seconds; fractions are cut off.
    /// </summary>
    public int GetReadyInSec() => CityResourceProvider.GetOutputPerSecond(UiResourceType.Energy) is > 0 and var output
        ? (int)((CityResourceProvider.GetMaximum(UiResourceType.Energy) - GetAvailableEnergy()) / output) : int.MaxValue;

    public bool IsShieldActive() => ShieldEnd >= Time.CurrentTime;
    public bool IsReadyForRandomTeleport() => GetAvailableEnergy() >= GetRandomTeleportCost();
    public bool IsReadyForShielding() => GetAvailableEnergy() >= GetShieldCost();
    /// <summary>
    /// Reads 0 in the last second, in which IsShieldActive still answers true.
    /// </summary>
    public int GetShieldDurationInSec() => (int)(ShieldEnd - Time.CurrentTime);
    public double GetAvailableEnergy() => CityResourceProvider.GetValue(UiResourceType.Energy);
    /// <summary>
    /// Taken from the obelisk's current level with the player's modifiers, so a cost of 0 grows
    /// along with it.
    /// </summary>
    public int GetEnergyCapacity() => BuildingDataProvider.GetStorageCapacity(
        UiBuildingType.Obelisk, BuildingDataProvider.GetCurrentMandatoryBuildingLevel(UiBuildingType.Obelisk),
        UiResourceType.Energy, ModificationMode.ApplyModifiers);
    public int GetShieldCost() => OrAll(StartupDataProvider.GetObeliskShieldCost());
    public int GetTotalShieldDurationInSec() => (int)StartupDataProvider.GetTotalShieldDurationSecs();
    public int GetRandomTeleportCost() => OrAll(StartupDataProvider.GetObeliskRandomTeleportCost());

    /// <summary>
    /// A cost of 0 stands for a full store: with a capacity of 1000 it becomes 1000, while a cost
    /// of 300 stays 300.
    /// </summary>
    int OrAll(int cost) => cost != 0 ? cost : GetEnergyCapacity();
}
