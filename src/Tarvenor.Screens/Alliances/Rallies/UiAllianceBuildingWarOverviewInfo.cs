/*
 * Shows the war around one building, found through TargetId. A new id requests an update, and
 * UpdateContent then goes from the target to its war, from the war's first rally to the building,
 * and from there to the header, the state widgets and one rally container for each side. On the
 * way it stores the building's coordinates in m_place, which the click handler shared by two
 * buttons reads later. ShowState needs the full data of the building and leaves its three widgets
 * alone without it. Disabling the view sets the target back to -1.
 */
using Tarvenor.Core;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Rallies;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;
using Tarvenor.Ui.Screens.AllianceBuildings.Widgets;
using Tarvenor.Ui.Screens.Dungeons;
using Tarvenor.Ui.Widgets.Buttons;
using static Tarvenor.Vocabulary.UiLogicEventType;

namespace Tarvenor.Ui.Screens.Alliances.Rallies;

/// <summary>The war for a building: what it is, and the rallies of both sides.</summary>
public sealed class UiAllianceBuildingWarOverviewInfo : UiServerDrivenView
{
    const string MAP_ACTION_BUTTON_KEY = "base.alliance_buildings.overview_button_goto";

    /// <summary>
    /// Written by UpdateContent and read by OnClickGoTo. s_invalid means there is no place to go
    /// to, and the click is then refused.
    /// </summary>
    IntVector2 m_place = IntVector2.s_invalid;

    [Authored] public UiAllianceBuildingHeaderBase m_building;
    [Authored] public UiAllianceBuildingViewModelDrivenProgressbar m_progressBar;
    [Authored] public UiAllianceBuildingViewModelDrivenStatusComponent m_statusComponent;
    [Authored] public UiAllianceBuildingViewModelDrivenAdditionalInfo m_additionalInfo;
    [Authored] public UiButton m_actionButton;
    [Authored] public Text m_actionButtonText;
    [Authored] public UiAllianceBuildingRallyContainer m_friendlyRallyContainer, m_enemyRallyContainer;

    [Inject] public UiGoToMapCoordsSelectEntitySignal GotoMapSignal { get; set; }
    [Inject] public AllianceBuildingsViewModelProvider AllianceBuildingsViewModelProvider { get; set; }

    /// <summary>-1 if no building is shown.</summary>
    public long TargetId
    {
        get;
        set
        {
            // An equal id causes no update. Because OnDisabled resets the id to -1, setting the
            // same building again after reopening counts as a change and refreshes the view.
            if (value == field) return;
            field = value;
            NotifyDirty(delayedUpdate: false);
        }
    } = -1;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var rallies = Data.RallyInfoDataProvider;
        // If no war is found for the target, nothing below runs and the widgets keep their
        // content. The same holds if the first rally has no building details.
        if (!rallies.TryGetWarInfoByTarget(TargetId, out AllianceWarInfo? war)) return;
        if (Data.PvPRallyDetailDataProvider.GetAllianceBuildingInfo(war!.FirstRally) is not { } building) return;
        // For the player's own buildings, the model is more recent than the details of a rally.
        if (Data.AllianceBuildingsDataProvider.GetAllianceBuildingInfo(building.BuildingId) is { } own) building = own;
        m_building.SetData(building);
        m_building.m_invadedBanderole.SetActive(false);         // the status says it
        ShowState(building);
        // A building without coordinates yields s_invalid here instead of a default vector, so
        // that OnClickGoTo can recognise it.
        m_place = building.Coordinates.FirstOrDefault(IntVector2.s_invalid);
        m_actionButtonText.Value = UiTextTools.Fill(MAP_ACTION_BUTTON_KEY, m_place.x, m_place.y);

        bool isOwn = building.IsOwner(Data.PlayerDataProvider.GetAllianceId());
        // Both containers get the same flag, because it tells who owns the building and not whose
        // rallies are listed. Each container picks its headline by it.
        Show(m_friendlyRallyContainer, rallies.GetFriendlyRalliesByTarget(TargetId), isOwn);
        Show(m_enemyRallyContainer, rallies.GetEnemyRalliesByTarget(TargetId), isOwn);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_actionButton.SetClickCallback(OnClickGoTo);
        m_building.m_infoButton.SetClickCallback(OnClickGoTo);
        UpdateEventType(RallyData | UiLogicEventType.AllianceBuildingData | AllianceBuildingUiStateData);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        TargetId = -1;
    }

    void ShowState(AllianceBuildingInfo info)
    {
        // The view models are built from the full data and the UI state together, so without full
        // data none of the three widgets is updated.
        if (Data.AllianceBuildingsDataProvider.GetBuildingFullData(info) is not { } building) return;
        var state = Data.AllianceBuildingUiStateProvider.GetBuildingState(building);
        m_progressBar.UpdateByViewModel(AllianceBuildingsViewModelProvider.ProgressViewModelBuilder.GetViewModel(building, state));
        m_statusComponent.UpdateByViewModel(AllianceBuildingsViewModelProvider.StatusComponentViewModelBuilder.GetViewModel(building, state));
        m_additionalInfo.UpdateByViewModel(AllianceBuildingsViewModelProvider.AdditionalInfoViewModelBuilder.GetViewModel(building, state));
    }

    static void Show(UiAllianceBuildingRallyContainer container, List<long> rallies, bool isOwnBuilding)
    {
        // A side without rallies is hidden as a whole, and its container is not initialized, so
        // its old cards stay in place unseen until the side has rallies again.
        container.SceneObject.SetActive(rallies.Count > 0);
        if (rallies.Count > 0) container.Initialize(rallies, isOwnBuilding);
    }

    bool OnClickGoTo(UiButton button)
    {
        if (m_place == IntVector2.s_invalid) return false;
        GotoMapSignal.Dispatch(m_place, WmEntityType.AllianceBuilding);
        return true;
    }
}
