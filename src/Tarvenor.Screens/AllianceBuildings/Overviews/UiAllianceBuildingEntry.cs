/*
 * Fills one card with a building's picture, name, level, state and hints, and leads to its screen.
 * The overview dialog calls SetBuildingTypeId at each content update; this works out the
 * building's state once, and has a builder turn building and state into a view model for most
 * parts. The clicks use the stored type and id: they go through Select, which puts the building
 * into the shared SelectionModel, and then open the next dialog.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Data.AllianceBuildings;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;
using Tarvenor.Ui.Screens.AllianceBuildings.Widgets;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.WorldMap.Previews;

namespace Tarvenor.Ui.Screens.AllianceBuildings.Overviews;

/// <summary>One building of the overview. A click opens its screen.</summary>
public sealed class UiAllianceBuildingEntry : UiView
{
    [Authored] public UiAllianceBuildingPreview m_buildingPreview;
    [Authored] public Text m_buildingName, m_buildingLevel, m_hint;
    [Authored] public UiAllianceBuildingViewModelDrivenProgressbar m_progressBar;
    [Authored] public UiAllianceBuildingViewModelDrivenStatusComponent m_statusComponent;
    [Authored] public UiAllianceBuildingViewModelDrivenAdditionalInfo m_additionalInfo;
    [Authored] public UiAllianceBuildingRequirements m_requirementsComponent;
    [Authored] public AllianceBuildingInvadedContainer m_invadedContainer;
    [Authored] public UiButton m_overviewButton, m_entryClickArea, m_infoButton;

    /// <summary>
    /// Null until the dialog has assigned a building to this card.
    /// </summary>
    AllianceBuildingTypeIdData? m_buildingTypeIdData;

    [Inject] public AllianceBuildingsViewModelProvider ViewModelProvider { get; set; }

    static IAllianceBuildingsDataProvider Buildings => Data.AllianceBuildingsDataProvider;

    public void SetBuildingTypeId(AllianceBuildingTypeIdData data)
    {
        // Stored before the lookup, so a click can select the building even while its data is
        // missing. In that case the card keeps what it showed before.
        m_buildingTypeIdData = data;
        if (Buildings.GetBuildingFullData(data.Type, data.Id) is not { } building) return;
        // One state for all parts below, so that they can't contradict each other within an
        // update.
        var state = Data.AllianceBuildingUiStateProvider.GetBuildingState(building);
        m_requirementsComponent.UpdateRequirements(data.Type, state);
        m_progressBar.UpdateByViewModel(ViewModelProvider.ProgressViewModelBuilder.GetViewModel(building, state));
        m_statusComponent.UpdateByViewModel(ViewModelProvider.StatusComponentViewModelBuilder.GetViewModel(building, state));
        m_additionalInfo.UpdateByViewModel(ViewModelProvider.AdditionalInfoViewModelBuilder.GetViewModel(building, state));
        m_overviewButton.Show(ViewModelProvider.OverviewButtonViewModelBuilder.GetViewModel(building, state));
        m_invadedContainer.SetState(building.BuildingId);

        m_hint.Value = ViewModelProvider.OverviewHintViewModelBuilder.GetViewModel(building, state).HintText;
        // An empty hint is switched off, so it isn't left as a blank line.
        m_hint.SceneObject.SetActive(m_hint.Value != "");
        m_buildingPreview.SetBuildingType(data.Type, UiAllianceBuildingPreview.IsDisabled(state));
        m_buildingPreview.SetData(AllianceBuildingStateInfo.GetFromBuildingId(Buildings, building.BuildingId, Data.PlayerDataProvider.GetAllianceId()));
        m_buildingName.Value = UiTextTools.GetAllianceBuildingName(data.Type);
        m_buildingLevel.Value = UiTextTools.Fill("base.label.level_x", Buildings.GetBuildingLevel(building));
        // The level is filled in either way but shown just for a researched building.
        m_buildingLevel.SceneObject.SetActive(Data.AllianceBuildingUiStateProvider.IsResearched(building));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // The selection has to come first, since the main dialog takes its building from
        // SelectionModel. If Select returns false, && keeps the dialog from opening.
        m_entryClickArea.SetClickCallback(_ => Select() && DialogType.AllianceBuildingMain.OpenDialog(closeOthers: true));
        m_infoButton.SetClickCallback(_ => Select() && AllianceBuildingButtons.OpenModifierList());
    }

    /// <summary>
    /// False if the card has no building yet; the selection then stays as it was.
    /// </summary>
    bool Select()
    {
        if (m_buildingTypeIdData is not { } building) return false;
        SelectionModel.SetSelectedAllianceBuilding(building.Type, building.Id);
        return true;
    }
}
