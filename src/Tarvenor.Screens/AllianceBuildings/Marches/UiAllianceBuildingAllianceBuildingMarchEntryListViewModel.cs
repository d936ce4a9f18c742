using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Data;

namespace Tarvenor.Ui.Screens.AllianceBuildings.Marches;

/// <summary>The marches at a building: the player's own first, then those that a guardian leads, and later ones before earlier ones.</summary>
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

    /// <summary>At other buildings, one guardian leads all troops.</summary>
    public bool CanHaveMultipleGuardians { get; }
    /// <summary>The player has no march there yet, and there is room for one.</summary>
    public bool CanSendMarch { get; }
    /// <summary>Also while all of them are on their way home.</summary>
    public bool HasMarchEntry => m_marches.Count > 0;

    /// <summary>The march of the guardian who leads all troops.</summary>
    public UiAllianceBuildingMarchViewModel? GetGuardianMasterViewModel() =>
        CanHaveMultipleGuardians ? null : m_marches.Find(march => march is { IsValid: true, HasGuardian: true });

    public List<UiAllianceBuildingMarchViewModel> GetMarchList()
    {
        var master = GetGuardianMasterViewModel();
        return m_marches.FindAll(march => march.IsValid && march != master);
    }
}
