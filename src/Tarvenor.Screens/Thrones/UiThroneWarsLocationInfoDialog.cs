/*
 * Shows the selected throne location with its name, the alliance that holds it, a hint and a
 * countdown for the war. OnFirstFrame names the events that the dialog follows and wires the two
 * info buttons. UpdateContent then reads the selection anew at each update, and so does the click
 * on the alliance button, so no copy of the location is kept. Only the last state of war is
 * remembered, which lets the ticks of the clock skip all but the countdown.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.AllianceBuildings.Widgets;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.Thrones;

/// <summary>The throne's card on the map.</summary>
public sealed class UiThroneWarsLocationInfoDialog : UiServerDrivenView
{
    [Authored] public UiPointOfInterestViewModelDrivenInfoButtons m_buttonsComponent;
    [Authored] public Text m_locationName, m_allianceName, m_warText, m_hintText;
    [Authored] public UiButton m_allianceInfoButton, m_throneWarsLocationInfoButton;

    /// <summary>
    /// The state of war at the last full refresh, against which each tick is compared.
    /// </summary>
    bool m_wasWar;

    [Inject] public ThroneWarsLocationViewModelProvider ThroneWarsLocationViewModelProvider { get; set; }

    static MapDataThroneWarsLocation? SelectedLocation => Data.WmThroneWarsAreaOfInterestsDataProvider.GetSelectedEntity();

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (SelectedLocation is not { } location) return;
        bool isWar = ShowWar(location);
        // ShowWar has already written the countdown, so a plain tick can stop here. When the war
        // begins, isWar is true and m_wasWar still false, and that tick goes on to renew the
        // buttons and the hint.
        if (updateType == UiLogicEventType.OneSecondUpdate && isWar == m_wasWar) return;
        m_wasWar = isWar;
        m_locationName.Value = UiTextTools.Localize(location.LocationId);
        m_buttonsComponent.UpdateByViewModel(ThroneWarsLocationViewModelProvider.GetViewModel(location));
        m_hintText.Value = ThroneWarsLocationViewModelProvider.GetObstacle(location);
        m_hintText.SceneObject.SetActive(m_hintText.Value != "");
        var holder = location.OccupyingAllianceInfo;
        m_allianceName.SceneObject.SetActive(holder != null);
        m_allianceInfoButton.SceneObject.SetActive(holder != null);
        m_allianceName.Value = holder == null ? "" : UiTextTools.FormatPlayerName(holder.tag, holder.name);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.ThroneWarsLocationData | UiLogicEventType.ExtendedMarchData);
        m_throneWarsLocationInfoButton.SetClickCallback(_ => DialogType.KingMenu.OpenDialog(closeOthers: true));
        m_allianceInfoButton.SetClickCallback(OnShowAllianceInfo);
    }

    /// <summary>Counts down to the end of the war, or to the next one. Returns whether there is a war now.</summary>
    bool ShowWar(MapDataThroneWarsLocation location)
    {
        long now = Data.ServerTimeModel.CurrentTime;
        bool isWar = location.IsWarAt(now);
        // Clamped because the clock can pass the awaited moment before the location data is
        // renewed: a start at 1000 and a time of 1005 without war give 0, not -5.
        long rest = Math.Max(0, (isWar ? location.WarEndsAt : location.WarStartsAt) - now);
        m_warText.SceneObject.SetActive(location.WarEndsAt > 0);
        m_warText.Value = UiTextTools.Fill(
            isWar ? "base.thronewars.war_ends" : "base.thronewars.war_begins", UiTextTools.FormatRemainingTime(rest, twoParts: true));
        return isWar;
    }

    static bool OnShowAllianceInfo(UiButton button)
    {
        // The holder may have changed or gone since the last refresh, so it is looked up at the
        // click. Without one, nothing opens.
        if (SelectedLocation?.OccupyingAllianceInfo is not { } holder) return false;
        return DialogType.AllianceInfo.OpenDialog(new AllianceInfoContext(holder.id), closeOthers: true);
    }
}
