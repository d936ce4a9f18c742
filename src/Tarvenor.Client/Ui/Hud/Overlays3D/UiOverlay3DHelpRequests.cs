/*
 * Shows or removes a single marker according to the current data. OnFirstFrame sets the click
 * callback and the event types that concern the marker; UpdateContent then works everything out
 * afresh from the embassy's slot, its status and the request count, and keeps no state of its own
 * between updates. A click hides the marker by signal and sends the help.
 */
using Tarvenor.Model.HelpRequests;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Slots;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Hud.Overlays3D;

/// <summary>The number of help requests of the alliance, shown over an idle embassy. A click answers all of them.</summary>
public sealed class UiOverlay3DHelpRequests : UiRoundMarkerOverlayBase
{
    [Inject] public BuildingSlotModel Overlay3DModel { get; set; }
    [Inject] public HelpOrders HelpOrders { get; set; }
    [Inject] public UiHideHelpAllOverlayMarkerSignal HideHelpAllOverlayMarkerSignal { get; set; }

    [Authored] public UiButton m_helpAllButton;

    public override bool Is3DOverlay => true;

    public static void PlayHelpAllSound() => GameSounds.Play(GameSound.HelpAll);

    /// <summary>Looks the embassy up each time, because it can be built, moved or torn down.</summary>
    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        int slot = Data.BuildingDataProvider.GetSlotId(UiBuildingType.Embassy), count = Data.HelpRequestsDataProvider.GetIncomingHelpRequestCount();
        // Each of the three conditions suffices to remove the marker: no requests, no building in
        // the slot, or an embassy that is busy, for example with an upgrade.
        if (count == 0 || Overlay3DModel.GetBuilding(slot) is not { } embassy || Data.BuildingDataProvider.GetStatus(slot) != UiBuildingState.Idle)
        {
            Remove(instant: true);
            return;
        }
        // Set before Open, so that the marker appears over the right building even if the embassy
        // has moved.
        Target = embassy;
        m_look.Show(Sign.Alliance, Theme.Of(Relation.Ally), UiTextTools.FormatNumberValue(count));
        Open(instant: false);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_helpAllButton.SetClickCallback(OnHelpAllButtonClicked);
        UpdateEventType(UiLogicEventType.BuildingData | UiLogicEventType.PlayerData | UiLogicEventType.AllianceData | UiLogicEventType.HelpRequestsData);
    }

    protected override void OnDisabled()
    {
        // Removed instantly, since a disabled component gets no more frames for a fade.
        Remove(instant: true);
        base.OnDisabled();
    }

    bool OnHelpAllButtonClicked(UiButton button)
    {
        // Dispatched before the result of AssistAll is known, so the marker is told to hide in
        // either case; only that result goes back to the button.
        HideHelpAllOverlayMarkerSignal.Dispatch();
        return HelpOrders.AssistAll();
    }
}
