using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Data;

namespace Tarvenor.Ui.Screens.AllianceBuildings.Marches;

/// The marches at a building: the player's own first, then those that a guardian leads, and later ones before earlier ones.
public sealed class UiAllianceBuildingAllianceBuildingMarchEntryListViewModel
{
    readonly List<UiAllianceBuildingMarchViewModel> m_marches;

    public UiAllianceBuildingAllianceBuildingMarchEntryListViewModel(long buildingId, IUiLogicData data)
    {
        var ids = data.AllianceBuildingMarchDataProvider.GetMarchIdsForAllianceBuilding(buildingId);
        m_marches = [.. ids.Select(id => new UiAllianceBuildingMarchViewModel(id, buildingId, data)).Reverse()
            .OrderByDescending(march => march.IsOwnEntry).ThenByDescending(march => march.HasGuardian)];
        CanHaveMultipleGuardians = data.AllianceBuildingsDataProvider.GetAllianceBuildingInfo(buildingId)?.IsActionPossible(AllianceBuildingAction.Farm)
            ?? false;
        CanSendMarch = !m_marches.Exists(march => march is { IsOwnEntry: true, IsValid: true })
            && data.AllianceBuildingMarchDataProvider.CanSendMarch(buildingId);
    }

    /// At other buildings, one guardian leads all troops.
    public bool CanHaveMultipleGuardians { get; }
    /// The player has no march there yet, and there is room for one.
    public bool CanSendMarch { get; }
    /// Also while all of them are on their way home.
    public bool HasMarchEntry => m_marches.Count > 0;

    /// The march of the guardian who leads all troops.
    public UiAllianceBuildingMarchViewModel? GetGuardianMasterViewModel() =>
        CanHaveMultipleGuardians ? null : m_marches.Find(march => march is { IsValid: true, HasGuardian: true });

    public List<UiAllianceBuildingMarchViewModel> GetMarchList()
    {
        var master = GetGuardianMasterViewModel();
        return m_marches.FindAll(march => march.IsValid && march != master);
    }
}
