/*
 * Names the invaded building and its invader, and wires two buttons that act on the building last
 * passed in. UpdateByAllianceBuildingData keeps the building's info, which both click handlers
 * read later. Spying goes through the selection on the map, while recapturing dispatches a rally
 * signal with the building's id.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.AllianceBuildings.Widgets;

/// <summary>Who has taken a building of the player's alliance, and the ways to get it back.</summary>
public sealed class UiAllianceBuildingInvadedBottomComponent : UiView
{
    const string KEY_BUILDING_INVADED_HEADLINE = "base.alliance_buildings.own_building_invaded_headline";

    [Authored] public Text m_headline, m_allianceName;
    [Authored] public UiButton m_spyButton, m_recaptureButton;

    /// <summary>
    /// Null until the first update that carries info; until then both handlers refuse the click.
    /// </summary>
    AllianceBuildingInfo? m_building;

    [Inject] public OpenMarchSetupAllianceBuildingRallySignal RallySignal { get; set; }
    [Inject] public UiGoToMapCoordsSelectEntitySignal GoToMapSignal { get; set; }

    public void UpdateByAllianceBuildingData(AllianceBuildingFullData building)
    {
        // Without info the former texts and the former building stay.
        if (building.Info is not { } info) return;
        m_building = info;
        m_headline.Value = UiTextTools.Fill(KEY_BUILDING_INVADED_HEADLINE, UiTextTools.GetAllianceBuildingName(building.Type));
        m_allianceName.Value = UiTextTools.FormatPlayerName(info.InvaderAllianceTag, info.InvaderAllianceName);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_spyButton.SetClickCallback(OnSpyClicked);
        m_recaptureButton.SetClickCallback(OnRecaptureClicked);
    }

    /// <summary>A spy needs a target that is selected on the map. If the map does not show the building, its card opens there instead.</summary>
    bool OnSpyClicked(UiButton button)
    {
        // Also refuses a building without coordinates. Of several tiles the first one stands for
        // the building.
        if (m_building is not { Coordinates: [var tile, ..] }) return false;
        SelectionModel.UpdateSelectedCoordinates(tile, WmEntityType.AllianceBuilding);
        // Read after the selection above, so that it concerns this building's tile. Whether the
        // dialog opens decides the result of the click.
        if (Data.WmAllianceAreaOfInterestsDataProvider.GetSelectedEntity() != null) return DialogType.SetupSpy.OpenDialog(closeOthers: true);
        GoToMapSignal.Dispatch(tile, WmEntityType.AllianceBuilding);
        return true;
    }

    bool OnRecaptureClicked(UiButton button)
    {
        if (m_building == null) return false;
        RallySignal.Dispatch(m_building.BuildingId);
        return true;
    }
}
