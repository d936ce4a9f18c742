/*
 * Shows the selected building in full: state, boosts, marches, invasion and the means to demolish
 * it. Data events and rank changes both end in UpdateAllianceBuildingRelatedContent, which first
 * decides whether the dialog may stay open and then fills it through ShowState, ShowGeneralInfo
 * and ShowInvasion. UpdateContent also requests the marches when building data has come. The
 * building is looked up from the selection at each use. Closing has two triggers: the check on
 * alliance and state, and the signal that a building was deleted.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Alliances;
using Tarvenor.Ui.Data.AllianceBuildings;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.AllianceBuildings.Boosts;
using Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;
using Tarvenor.Ui.Screens.AllianceBuildings.Widgets;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.WorldMap.Previews;

namespace Tarvenor.Ui.Screens.AllianceBuildings;

/// <summary>The screen of one alliance building, or of a type that the alliance has not placed yet.
/// It closes when the building is gone, or belongs to the player's alliance no longer.</summary>
public sealed class UiAllianceBuildingMainDialog : UiServerDrivenView
{
    [Authored] public UiAllianceBuildingPreview m_buildingPreview;
    [Authored] public Text m_buildingName, m_buildingLevel, m_allianceTag, m_description;
    [Authored] public UiAllianceBuildingRequirements m_requirementsComponent;
    [Authored] public UiAllianceBuildingViewModelDrivenProgressbar m_progressBar;
    [Authored] public UiAllianceBuildingViewModelDrivenStatusComponent m_statusComponent;
    [Authored] public UiAllianceBuildingViewModelDrivenTimerComponent m_timerComponent;
    [Authored] public UiAllianceBuildingViewModelDrivenAdditionalInfo m_additionalInfo;
    [Authored] public UiAllianceBuildingViewModelDrivenMainDialogBottomComponent m_bottomActionComponent;
    [Authored] public UiAllianceBuildingInvadedBottomComponent m_buildingInvadedComponent;
    [Authored] public UiAllianceBuildingBoostListContainer m_globalBoostList, m_territoryBoostList;
    [Authored] public AllianceBuildingInvadedContainer m_invadedContainer;
    [Authored] public SceneObject m_marches;
    [Authored] public UiButton m_demolishButton, m_infoButton;

    [Inject] public IAllianceBuildingsService AllianceBuildingService { get; set; }
    [Inject] public AllianceBuildingOrders Orders { get; set; }
    [Inject] public AllianceBuildingsViewModelProvider AllianceBuildingsViewModelProvider { get; set; }
    [Inject] public AllianceOwnPlayerRankChangeSignal OwnPlayerRankChangeSignal { get; set; }
    [Inject] public AllianceBuildingsModelDeletedSignal BuildingDeletedSignal { get; set; }

    static IAllianceBuildingsDataProvider Buildings => Data.AllianceBuildingsDataProvider;

    /// <summary>
    /// Doesn't ask for HasBuildingInstance, because a type that isn't placed yet is shown here too.
    /// Code that needs a real building has to test that itself.
    /// </summary>
    static AllianceBuildingFullData? SelectedBuilding =>
        SelectionModel.SelectedAllianceBuilding is { } selected ? Buildings.GetBuildingFullData(selected.Type, selected.Id) : null;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        UpdateAllianceBuildingRelatedContent();
        // Tests for flags, so either one is enough, also among others. An update with just player
        // data or building state data gives 0 and causes no request.
        bool isNews = (updateType & (UiLogicEventType.AllianceBuildingData | UiLogicEventType.WasDirty)) != 0;
        // A type that isn't placed has no marches to ask for.
        if (isNews && SelectedBuilding is { HasBuildingInstance: true } building) AllianceBuildingService.GetMarches(building.BuildingId);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // Player data is included because leaving or changing the alliance can close the dialog.
        UpdateEventType(UiLogicEventType.AllianceBuildingData | UiLogicEventType.AllianceBuildingUiStateData | UiLogicEventType.PlayerData);
        m_demolishButton.SetClickCallback(OnDemolishClicked);
        m_infoButton.SetClickCallback(_ => AllianceBuildingButtons.OpenModifierList());
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        OwnPlayerRankChangeSignal.AddListener(OnOwnPlayerRankChanged);
        BuildingDeletedSignal.AddListener(OnBuildingDeleted);
    }

    protected override void RemoveListeners()
    {
        // Mirrors AddListeners: the same methods are taken off, and the base class comes last
        // instead of first.
        OwnPlayerRankChangeSignal.RemoveListener(OnOwnPlayerRankChanged);
        BuildingDeletedSignal.RemoveListener(OnBuildingDeleted);
        base.RemoveListeners();
    }

    void UpdateAllianceBuildingRelatedContent()
    {
        // With no selection or no data, the dialog stays open and unchanged.
        if (SelectedBuilding is not { } building) return;
        // && binds tighter than ||: the dialog closes if the player has no alliance, or if there
        // is info and the alliance doesn't hold the building. A type without info passes the
        // second test, so it can be shown before it is placed.
        if (!Data.PlayerDataProvider.InAlliance() || building.Info is { } info && !IsHeldByAlliance(info))
        {
            DialogManager?.CloseCurrent(DialogType.AllianceBuildingMain);
            return;
        }
        // Comes after the check, so a building that closes the dialog isn't drawn. Both methods
        // below get this one state.
        var state = Data.AllianceBuildingUiStateProvider.GetBuildingState(building);
        ShowState(building, state);
        ShowGeneralInfo(building, state);
        ShowInvasion(building);
        // Marches and description exclude each other: a placed building shows its marches, one not
        // yet placed shows what it is for.
        m_marches.SetActive(building.HasBuildingInstance);
        m_description.SceneObject.SetActive(!building.HasBuildingInstance);
        // Null info gives false, since the pattern in CanDemolish doesn't match null, so the
        // button is hidden for a type that isn't placed.
        m_demolishButton.SceneObject.SetActive(CanDemolish(building.Info));
        m_demolishButton.SetOrder(AllianceBuildingOrders.KeyOf(building.BuildingId));
    }

    static bool IsHeldByAlliance(AllianceBuildingInfo info)
    {
        int alliance = Data.PlayerDataProvider.GetAllianceId();
        // Owner and invader both count as holders. With owner 7 and invader 9, the dialog stays
        // open for alliances 7 and 9 and closes for 12. In the states Invalid and Demolished it
        // closes for everyone.
        return info.State is not (AllianceBuildingState.Invalid or AllianceBuildingState.Demolished) && (info.IsOwner(alliance) || info.IsInvader(alliance));
    }

    /// <summary>After an invasion, the owners have to win the building back first. The invaders tear it down with troops, which its card sends.</summary>
    static bool CanDemolish(AllianceBuildingInfo? building) => building is { InvaderAllianceId: -1 }
        && building.IsOwner(Data.PlayerDataProvider.GetAllianceId()) && Data.AllianceDataProvider.HasPermission(UiAlliancePermission.DemolishAllianceBuilding);

    /// <summary>
    /// Has a builder make each part's view model from the same building and state. The requirements
    /// are the exception: they take the type and state directly.
    /// </summary>
    void ShowState(AllianceBuildingFullData building, AllianceBuildingUiState state)
    {
        var viewModels = AllianceBuildingsViewModelProvider;
        m_requirementsComponent.UpdateRequirements(building.Type, state);
        m_progressBar.UpdateByViewModel(viewModels.ProgressViewModelBuilder.GetViewModel(building, state));
        m_statusComponent.UpdateByViewModel(viewModels.StatusComponentViewModelBuilder.GetViewModel(building, state));
        m_timerComponent.UpdateByViewModel(viewModels.TimerComponentViewModelBuilder.GetViewModel(building, state));
        m_additionalInfo.UpdateByViewModel(viewModels.AdditionalInfoViewModelBuilder.GetViewModel(building, state));
        m_bottomActionComponent.UpdateByViewModel(viewModels.MainDialogBottomActionViewModelBuilder.GetViewModel(building, state));
        // One view model holds both lists, so the builder runs once for the two containers.
        var boosts = viewModels.AllianceBuildingBoostEntryModelBuilder.GetViewModel(building, state);
        m_globalBoostList.UpdateByViewModel(boosts.GlobalModifiers);
        m_territoryBoostList.UpdateByViewModel(boosts.TerritoryModifiers);
    }

    void ShowGeneralInfo(AllianceBuildingFullData building, AllianceBuildingUiState state)
    {
        m_buildingPreview.SetBuildingType(building.Type, UiAllianceBuildingPreview.IsDisabled(state));
        m_buildingPreview.SetData(AllianceBuildingStateInfo.GetFromBuildingId(Buildings, building.BuildingId, Data.PlayerDataProvider.GetAllianceId()));
        m_buildingName.Value = UiTextTools.GetAllianceBuildingName(building.Type);
        m_buildingLevel.Value = UiTextTools.Fill("base.label.level_x", Buildings.GetBuildingLevel(building));
        // The level text is set in any case, but a building that isn't researched doesn't show it.
        m_buildingLevel.SceneObject.SetActive(Data.AllianceBuildingUiStateProvider.IsResearched(building));
        // The key contains the type's enum name, so renaming a value of AllianceBuildingType needs
        // a matching text key.
        m_description.Value = UiTextTools.Localize($"enums.AllianceBuildingDescription.{building.Type}");
        // The instance is tested first, because a type that isn't placed has no owner to compare
        // and must not count as foreign.
        bool isForeign = building.HasBuildingInstance && !Buildings.IsBuildingFromOwnAlliance(building.BuildingId);
        m_allianceTag.SceneObject.SetActive(isForeign);
        // Info can be null for a type that isn't placed; the tag is hidden then.
        m_allianceTag.Value = UiTextTools.FormatPlayerName(building.Info?.AllianceTag, building.Info?.AllianceName);
    }

    void ShowInvasion(AllianceBuildingFullData building)
    {
        m_invadedContainer.SetState(building.BuildingId);
        // True while another alliance holds a building of the player's own. The bottom part is
        // filled just in that case, and hidden otherwise.
        bool isLost = Buildings.IsOwnAndInvaded(building.BuildingId);
        m_buildingInvadedComponent.SceneObject.SetActive(isLost);
        if (isLost) m_buildingInvadedComponent.UpdateByAllianceBuildingData(building);
    }

    /// <summary>
    /// The permission to demolish may have changed with the rank. Up or down makes no difference,
    /// as everything is worked out again.
    /// </summary>
    void OnOwnPlayerRankChanged(bool isPromoted) => UpdateAllianceBuildingRelatedContent();

    void OnBuildingDeleted(long buildingId)
    {
        // The signal carries the id of whichever building was deleted, so it is compared with the
        // selection. With nothing selected, null equals no id.
        if (SelectionModel.SelectedAllianceBuilding?.Id == buildingId) DialogManager?.CloseCurrent(DialogType.AllianceBuildingMain);
    }

    /// <summary>The dialog closes when the server has demolished the building.</summary>
    bool OnDemolishClicked(UiButton button)
    {
        // The id is copied out here and used by the callback below, so the order goes to the
        // building the player was asked about, even if the selection changes while the box is
        // open. A type that isn't placed gives false, and no box appears.
        if (SelectedBuilding is not { HasBuildingInstance: true, BuildingId: var id }) return false;
        // The order goes out from the callback, not from the click. True is returned as soon as
        // the question is put, before there is an answer.
        MessageBox?.ShowDemolishSelectedAllianceBuilding(_ => Orders.Demolish(id));
        return true;
    }
}
