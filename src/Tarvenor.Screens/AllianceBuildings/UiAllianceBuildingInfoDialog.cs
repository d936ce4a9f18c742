/*
 * Shows the selected building's picture, level, alliance, state and actions, for own and foreign
 * buildings alike. Two paths keep it current: data events reach UpdateContent, which closes the
 * card or redraws it through ShowBuilding, and the map's signal makes the card request the
 * building's info from the service. Nothing about the building is stored here; SelectedBuilding
 * looks it up from the selection at each use, so a click handler has to expect null as well.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;
using Tarvenor.Ui.Screens.AllianceBuildings.Widgets;
using Tarvenor.Ui.Screens.MapCards;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Loops;
using Tarvenor.WorldMap.Data;
using static Tarvenor.Vocabulary.UiLogicEventType;

namespace Tarvenor.Ui.Screens.AllianceBuildings;

/// <summary>The card of an alliance building on the map. It closes when the building is gone.</summary>
public sealed class UiAllianceBuildingInfoDialog : UiServerDrivenView
{
    [Authored] public UiWorldmapEntityImage m_image;
    [Authored] public Text m_buildingName, m_buildingLevel, m_allianceName, m_hintText;
    [Authored] public UiAllianceBuildingViewModelDrivenProgressbar m_progressBar;
    [Authored] public UiAllianceBuildingViewModelDrivenStatusComponent m_statusComponent;
    [Authored] public UiAllianceBuildingViewModelDrivenTimerComponent m_timerComponent;
    [Authored] public UiPointOfInterestViewModelDrivenInfoButtons m_buttonsComponent;
    [Authored] public UiAllianceBuildingFarmingComponent m_farmingComponent;
    [Authored] public AllianceBuildingInvadedContainer m_invadedContainer;
    [Authored] public UiColorAnim m_uiColorAnim;
    [Authored] public UiButton m_allianceBuildingInfoButton, m_allianceInfoButton;

    [Inject] public WmAllianceBuildingUpdatedSignal AllianceBuildingUpdatedSignal { get; set; }
    [Inject] public IAllianceBuildingsService AllianceBuildingService { get; set; }
    [Inject] public AllianceBuildingsViewModelProvider AllianceBuildingsViewModelProvider { get; set; }

    static IAllianceBuildingsDataProvider Buildings => Data.AllianceBuildingsDataProvider;

    /// <summary>Null if it is gone.</summary>
    static AllianceBuildingFullData? SelectedBuilding => SelectionModel.SelectedAllianceBuilding is { } selected
        && Buildings.GetBuildingFullData(selected.Type, selected.Id) is { HasBuildingInstance: true } building ? building : null;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // The pattern fails, and the card closes, if nothing is selected, the building has no
        // instance, its info is null, or its state is Invalid or Demolished. Past this point,
        // building and info are not null.
        if (SelectedBuilding is not { Info: { State: not (AllianceBuildingState.Invalid or AllianceBuildingState.Demolished) } info } building)
        {
            DialogManager?.CloseCurrent(DialogType.AllianceBuildingInfo);
            return;
        }
        // Set before the test below, so that rally data alone can start or stop the animation.
        m_uiColorAnim.Enabled = Buildings.IsUnderAttack(building.BuildingId);
        // An equality test, not a test for a flag: an update with nothing but rally data ends
        // here, while one that brings building data along still redraws the card.
        if (updateType != RallyData) ShowBuilding(building, info);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // Rally data is included for the attack animation; the other two are for ShowBuilding.
        UpdateEventType(RallyData | UiLogicEventType.AllianceBuildingData | AllianceBuildingUiStateData);
        m_allianceBuildingInfoButton.SetClickCallback(_ => AllianceBuildingButtons.OpenModifierList());
        m_allianceInfoButton.SetClickCallback(OnShowAllianceInfo);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        AllianceBuildingUpdatedSignal.AddListener(OnAllianceBuildingUpdated);
    }

    protected override void RemoveListeners()
    {
        // Takes the same method that AddListeners gave, or the signal would go on calling a card
        // that no longer listens.
        AllianceBuildingUpdatedSignal.RemoveListener(OnAllianceBuildingUpdated);
        base.RemoveListeners();
    }

    void ShowBuilding(AllianceBuildingFullData building, AllianceBuildingInfo info)
    {
        // Worked out once and passed to each builder, so that the parts agree on the state.
        var state = Data.AllianceBuildingUiStateProvider.GetBuildingState(building);
        var viewModels = AllianceBuildingsViewModelProvider;
        m_progressBar.UpdateByViewModel(viewModels.ProgressViewModelBuilder.GetViewModel(building, state));
        m_statusComponent.UpdateByViewModel(viewModels.StatusComponentViewModelBuilder.GetViewModel(building, state));
        m_timerComponent.UpdateByViewModel(viewModels.TimerComponentViewModelBuilder.GetViewModel(building, state));
        m_buttonsComponent.UpdateByViewModel(viewModels.InfoDialogButtonsBuilder.GetViewModel(building, state));
        // Has to run before the hint is switched below, which depends on whether this component is
        // active.
        m_farmingComponent.UpdateComponent(building.BuildingId);
        m_invadedContainer.SetState(building.BuildingId);

        // Decides the name's colour, the button to the alliance and the hint: an own building gets
        // the ally colour and may show a hint, a foreign one gets the hostile colour and the
        // button.
        bool isOwn = Buildings.IsBuildingFromOwnAlliance(building.BuildingId);
        m_image.SetAllianceBuildingType(building.Type);
        m_buildingName.Value = UiTextTools.GetAllianceBuildingName(building.Type);
        m_buildingLevel.Value = UiTextTools.Fill("base.label.level_x", info.Level);
        m_allianceName.Value = UiTextTools.FormatPlayerName(info.AllianceTag, info.AllianceName);
        m_allianceName.Color = Theme.Of(isOwn ? Relation.Ally : Relation.Hostile);
        m_allianceInfoButton.SceneObject.SetActive(!isOwn);
        // There is no room for both.
        m_hintText.SceneObject.SetActive(isOwn && !m_farmingComponent.SceneObject.ActiveSelf);
        // Set even while the hint is hidden, so the text is current when it appears.
        m_hintText.Value = viewModels.InfoDialogHintViewModelBuilder.GetViewModel(building, state);
    }

    /// <summary>The map tells only that something has changed.</summary>
    void OnAllianceBuildingUpdated(MapDataAllianceBuilding building, int observers, bool changedRenderable)
    {
        // Signals about other buildings are ignored, and with no selection the null id equals
        // none. The signal's own data isn't drawn; it just causes the request.
        if (building.Id == SelectionModel.SelectedAllianceBuilding?.Id) AllianceBuildingService.GetBuildingInfo(building.Id);
    }

    static bool OnShowAllianceInfo(UiButton button)
    {
        // The building may have gone since the card was drawn. Then no dialog opens.
        if (SelectedBuilding is not { Info: { } info }) return false;
        return DialogType.AllianceInfo.OpenDialog(new AllianceInfoContext(info.AllianceId), closeOthers: true);
    }
}
