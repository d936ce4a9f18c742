using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Pictures;
using static Tarvenor.Model.AllianceBuildings.AllianceBuildingUiState;

namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

/// <summary>Tells how many troops are in a building, or when its stock will be full again.</summary>
public sealed class AllianceBuildingAdditionalInfoViewModelBuilder : AbstractAllianceBuildingViewModelProvider<UiAllianceBuildingAdditionalInfoViewModel>
{
    public override UiAllianceBuildingAdditionalInfoViewModel GetViewModel(AllianceBuildingFullData building, AllianceBuildingUiState uiState) => uiState switch
    {
        Unknown or LockedByCategory or LockedByResearch or LockedByMissingBuilding or NotResearched or ResearchingInProgress or WaitingForPlacement
            or ActiveState or Demolished => UiAllianceBuildingAdditionalInfoViewModel.Hidden,
        Regenerating => GetRegenerationTime(building.BuildingId),
        _ => GetTroops(building, hasLimit: uiState is not (ActiveStateWaitingToFarm or ActiveStateFarming)),
    };

    UiAllianceBuildingAdditionalInfoViewModel GetRegenerationTime(long buildingId)
    {
        Func<string> time = () => UiTextTools.FormatRemainingTime(
            Data.AllianceBuildingsDataProvider.GetPlunderRegeneratingRemainingSecs(buildingId), twoParts: true);
        return new()
        {
            IconDataType = UiIcon.DataType.Duration,
            InfoName = UiTextTools.Localize("base.affairs.time_remaining"),
            Text = time,
            ShortText = time,
            ShouldUpdateEverySecond = true,
        };
    }

    /// <summary>Whoever holds the building knows its troops.</summary>
    UiAllianceBuildingAdditionalInfoViewModel GetTroops(AllianceBuildingFullData building, bool hasLimit)
    {
        bool isHeldByAlliance = building.Info is { } info && Data.PlayerDataProvider.IsAllied(info.AllianceId)
            && (info.InvaderAllianceId == -1 || Data.PlayerDataProvider.IsAllied(info.InvaderAllianceId));
        if (!isHeldByAlliance) return UiAllianceBuildingAdditionalInfoViewModel.Hidden;

        long limit = hasLimit ? Data.ModifierDataProvider.ApplyModifiersLong(building.LevelData.MaxTroopsCapacity, UiModifierTarget.AbBuildingCapacity) : 0;
        Func<string> troops = () =>
            UiTextTools.FormatTroopAmount(Data.AllianceBuildingsDataProvider.GetAllianceBuildingInfo(building.BuildingId)?.CurrentTroopCapacity ?? 0);
        return new()
        {
            IconDataType = UiIcon.DataType.TotalTroopAmount,
            InfoName = UiTextTools.Localize("base.common.troops"),
            Text = limit > 0 ? () => UiTextTools.FormatXofY(troops(), UiTextTools.FormatTroopAmount(limit)) : troops,
            ShortText = troops,
        };
    }
}
