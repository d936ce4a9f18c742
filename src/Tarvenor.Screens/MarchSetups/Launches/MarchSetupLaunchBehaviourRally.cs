/*
 * Starts a new rally or joins an existing one, depending on the current rally selection. A new
 * rally first goes through the message box, whose confirmation calls SendInitiateRally; joining
 * goes straight to SendJoinRally unless the rally would expire before the army arrives. An
 * accepted join does not close the screen by itself: OnRallyDataChanged closes it once the rally
 * data lists the player. The same method closes an initiator's screen when another player already
 * leads a rally on the same dungeon.
 */
using Tarvenor.Model.Marches;
using Tarvenor.Model.Rallies;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.MarchSetups.Launches;

/// <summary>Starts a rally, after asking when it sets out, or joins one.</summary>
public sealed class MarchSetupLaunchBehaviourRally : MarchSetupLaunchBehaviourBase
{
    /// <summary>-1 for none.</summary>
    long m_waitingForRallyToJoin = -1;

    [Inject] public RallyModelChangedSignal RallyModelChangedSignal { get; set; }

    [Authored] public UiInitRallyMessageBox m_initRallyMessageBox;

    /// <summary>
    /// For an initiator the base class skips its stamina check, because the click only opens the
    /// message box, which checks the stamina when he confirms.
    /// </summary>
    public override bool UsesStaminaButton => ViewModel.IsStaminaRequired && !Rally.IsRallyInitiator;

    static UiRallySelectionData Rally => SelectionModel.RallySelectionData;

    public override string GetLocalizedStartLabel() =>
        UiTextTools.Localize(Rally.IsRallyInitiator ? "base.setuparmy.start_rally_attack" : "base.setuparmy.join_rally_button_label");

    protected override void AddListeners()
    {
        // Forgets a join from an earlier opening, which could otherwise close this one at the
        // first change of a rally that already lists the player.
        m_waitingForRallyToJoin = -1;
        RallyModelChangedSignal.AddListener(OnRallyDataChanged);
    }

    protected override void RemoveListeners() => RallyModelChangedSignal.RemoveListener(OnRallyDataChanged);

    protected override void StartMarchPreConditionsChecked()
    {
        // Equal times are enough to join: with 300 seconds left, a march of 300 goes out unasked,
        // while with 299 left the player has to confirm first.
        if (Rally.IsRallyInitiator) m_initRallyMessageBox.Open(SendInitiateRally, ViewModel.IsStaminaRequired);
        else if (Data.RallyInfoDataProvider.GetRemainingExpiryDuration(Rally.SelectedRallyId) >= ViewModel.GetMarchDurationSec()) SendJoinRally();
        else
            MessageBox?.ShowDialog("base.setuparmy.title_march_takes_too_long_to_arrive", "base.setuparmy.body_march_takes_too_long_to_arrive", _ =>
            {
                SendJoinRally();
                return true;
            }, null, negative: true);
    }

    /// <summary>
    /// After these two refusals the screen stays open, so that the player can change the army and
    /// try again.
    /// </summary>
    protected override bool ClosesAfter(UiMarchErrorType error) =>
        error is not (UiMarchErrorType.RallyTroopSizeExceeded or UiMarchErrorType.DungeonExpiresBeforeArrival) && base.ClosesAfter(error);

    /// <summary>Who joins goes back to the rally once it lists him.</summary>
    protected override void OnAccepted()
    {
        // Checks at once, in case the rally data already lists the player; otherwise the next
        // signal does it.
        if (Rally.IsRallyInitiator) base.OnAccepted();
        else OnRallyDataChanged();
    }

    void SendJoinRally()
    {
        // Set before the request goes out, because the rally may change before the answer arrives,
        // and OnRallyDataChanged ignores a joining player while this is -1.
        long rally = m_waitingForRallyToJoin = Rally.SelectedRallyId;
        var (troops, guardian, shield) = (AppliedTroops(), AppliedGuardianUniqueId(), State.ShieldLossConfirmed);
        Send(march => march.JoinRally(rally, troops, guardian, shield));
    }

    void SendInitiateRally()
    {
        long target = Rally.SelectedRallyTargetId, apostate = Rally.SelectedRallyTargetChildId;
        int delay = m_initRallyMessageBox.GetSelectedSeconds(), stamina = ViewModel.GetStaminaCosts();
        var (troops, guardian, shield, kind) = (AppliedTroops(), AppliedGuardianUniqueId(), State.ShieldLossConfirmed, Rally.MarchType);
        switch (Rally.SelectedRallyTargetType)
        {
            case WmEntityType.City:
                Send(march => march.SendCityRally(true, target, delay, troops, guardian, shield));
                break;
            case WmEntityType.Dungeon:
                // Of the four requests only this one carries the stamina cost and the id of the
                // target's child.
                Send(march => march.SendDungeonRally(true, target, apostate, delay, troops, guardian, shield, stamina, UiResourceType.Stamina));
                break;
            case WmEntityType.AllianceBuilding:
                Send(march => march.SendAllianceBuildingRally(true, target, delay, troops, guardian, shield, kind));
                break;
            case WmEntityType.ThroneWarsLocation:
                Send(march => march.SendThroneWarsLocationRally(true, target, delay, troops, guardian, shield, kind));
                break;
            default:
                // For other targets no request is made, and the callback is not told of a march.
                CloseDialog();
                break;
        }
    }

    /// <summary>The rally lists the player now, or somebody else of the alliance was faster at the same apostate.</summary>
    void OnRallyDataChanged()
    {
        var rallies = Data.RallyInfoDataProvider;
        if (!Rally.IsRallyInitiator)
        {
            if (m_waitingForRallyToJoin != -1 && rallies.AlreadyJoinedRally(Rally.SelectedRallyId)) InformMarchSentSuccess(closeDialog: true, goBack: true);
        }
        else if (Rally.SelectedRallyTargetType == WmEntityType.Dungeon
            && rallies.GetInitiatorId(Rally.SelectedRallyTargetId, Rally.SelectedRallyTargetChildId) is var initiator
            && initiator != -1 && initiator != Data.PlayerDataProvider.GetId())
        {
            CloseDialog();
            MessageBoxTools.ShowRallyUnderWay();
        }
    }
}
