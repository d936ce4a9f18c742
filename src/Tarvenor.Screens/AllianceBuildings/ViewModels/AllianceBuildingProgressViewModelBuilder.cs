using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.ProgressBars;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Model.AllianceBuildings.AllianceBuildingUiState;
using static Tarvenor.Ui.Widgets.ProgressBars.UiGenericProgressBar.Color;

namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

/// <summary>Shows how far a building is: its research, its construction or its stock.</summary>
public sealed class AllianceBuildingProgressViewModelBuilder : AbstractAllianceBuildingViewModelProvider<UiAllianceBuildingProgressViewModel>
{
    public override UiAllianceBuildingProgressViewModel GetViewModel(AllianceBuildingFullData building, AllianceBuildingUiState uiState) => uiState switch
    {
        Unknown or LockedByCategory or LockedByResearch or LockedByMissingBuilding or WaitingForPlacement or Demolished =>
            UiAllianceBuildingProgressViewModel.Hidden,
        NotResearched => GetResearchPoints(building.StaticData.RequiredDivinePowerId),
        ResearchingInProgress => GetResearchTime(building.StaticData.RequiredDivinePowerId),
        ActiveStateFarming or ActiveStateWaitingToFarm or Regenerating => GetFarmingPoints(building),
        DestructingState or ActiveStateArmyApproaching or InvadedState => GetConstructionPoints(building, Enemy),
        DamagedState or Repairing => GetConstructionPoints(building, Orange),
        _ => GetConstructionPoints(building, Green),
    };

    UiAllianceBuildingProgressViewModel GetConstructionPoints(AllianceBuildingFullData building, UiGenericProgressBar.Color color) => new()
    {
        MaxProgress = building.LevelData.ConstructionPoints,
        RemainingProgress = () => Math.Max(0, Data.AllianceBuildingsDataProvider.GetConstructionPointsRemaining(building.Info)),
        Color = Data.AllianceBuildingsDataProvider.IsBuildingFromOwnAlliance(building.BuildingId) ? color : Enemy,
        ShouldUpdateEverySecond = building.Info is { ConstructionPointsPerSecond: not 0 },
        IconDataType = UiIcon.DataType.ConstructionPoints,
    };

    UiAllianceBuildingProgressViewModel GetFarmingPoints(AllianceBuildingFullData building)
    {
        long total = building.LevelData.ResourcesTotal;
        return new()
        {
            MaxProgress = total,
            RemainingProgress = () => Math.Max(0, total - Data.AllianceBuildingsDataProvider.GetPlunderResourcesAmount(building.Info)),
            Color = Blue,
            ShouldUpdateEverySecond = building.Info is { ResourceAmountChangePerSecond: not 0 },
            IconDataType = UiIcon.DataType.Resource,
            ResourceType = UiEnumHelper.Convert(building.LevelData.ResourceType),
        };
    }

    /// <summary>What the alliance has donated for the research.</summary>
    UiAllianceBuildingProgressViewModel GetResearchPoints(string powerId)
    {
        int total = Data.DivinePowersDataProvider.GetCost(out _, powerId, Data.DivinePowersDataProvider.GetLevel(powerId) + 1, 0);
        int donated = Data.DivinePowersDataProvider.GetCurrentDonation(powerId);
        return new()
        {
            MaxProgress = total,
            RemainingProgress = () => Math.Max(0, total - donated),
            Color = Green,
            IconDataType = UiIcon.DataType.AllianceDivinePowerDonation,
        };
    }

    UiAllianceBuildingProgressViewModel GetResearchTime(string powerId) => new()
    {
        Progress = Data.DivinePowersDataProvider.GetProgress(powerId),
        RemainingProgress = () => Data.DivinePowersDataProvider.GetRemainingSeconds(powerId),
        ValueType = UiGenericProgressBar.ValueType.Time,
        Color = Blue,
        IconDataType = UiIcon.DataType.Duration,
        ShouldUpdateEverySecond = true,
        ReduceMode = false,
    };
}
