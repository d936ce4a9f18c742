using Tarvenor.Model.Cities;
using Tarvenor.Rules;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.AllianceBuildings.Widgets;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.Thrones;

/// The throne's card on the map.
public sealed class UiThroneWarsLocationInfoDialog : UiServerDrivenView
{
    [Authored] public UiPointOfInterestViewModelDrivenInfoButtons m_buttonsComponent;
    [Authored] public Text m_locationName, m_allianceName, m_hintText;
    [Authored] public UiButton m_allianceInfoButton, m_throneWarsLocationInfoButton;

    [Inject] public ThroneWarsLocationViewModelProvider ThroneWarsLocationViewModelProvider { get; set; }
    [Inject] public PlayerCityModel PlayerCityModel { get; set; }

    static MapDataThroneWarsLocation? SelectedLocation => Data.WmThroneWarsAreaOfInterestsDataProvider.GetSelectedEntity();

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (SelectedLocation is not { } location) return;
        m_locationName.Value = UiTextTools.Localize(location.LocationId);
        m_buttonsComponent.UpdateByViewModel(ThroneWarsLocationViewModelProvider.GetViewModel(location));
        m_hintText.SceneObject.SetActive(!Data.ThroneWarsDataProvider.IsLocationWithinBattlegrounds(PlayerCityModel.Coordinates, location.LocationId));
        var holder = location.OccupyingAllianceInfo;
        m_allianceName.SceneObject.SetActive(holder != null);
        m_allianceInfoButton.SceneObject.SetActive(holder != null);
        m_allianceName.Value = holder == null ? "" : UiTextTools.FormatPlayerName(holder.tag, holder.name);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.ThroneWarsLocationData | UiLogicEventType.ExtendedMarchData);
        m_throneWarsLocationInfoButton.SetClickCallback(_ => DialogType.KingMenu.OpenDialog(closeOthers: true));
        m_allianceInfoButton.SetClickCallback(OnShowAllianceInfo);
    }

    static bool OnShowAllianceInfo(UiButton button)
    {
        if (SelectedLocation?.OccupyingAllianceInfo is not { } holder) return false;
        SelectionModel.SelectedAllianceId = holder.id;
        return DialogType.AllianceInfo.OpenDialog(closeOthers: true);
    }
}
