/*
 * Handles the clicks on a rally row and turns them into orders, questions or a change of screen.
 * Each handler checks again what the row shows and returns whether it acted, since the rally may
 * have moved on since the last update. Leaving, kicking and disbanding share one button, whose
 * meaning depends on the viewer and the row. Joining gives no order here: it stores the rally in
 * the shared selection and opens the army setup.
 */
using Tarvenor.Model.Marches;
using Tarvenor.Model.Rallies;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Alliances.Rallies;

/// <summary>The buttons of a row: join, leave and speed up, and for the leader also send home and cancel.</summary>
public sealed partial class UiAllianceRallyDetailEntry
{
    [Inject] public RallyOrders Orders { get; set; }
    [Inject] public MarchOrders MarchOrders { get; set; }
    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }
    [Inject] public UiSetupArmySignal SetupArmySignal { get; set; }

    bool OnClickInfo(UiButton button)
    {
        // Toggled first, because the arrow and the selection below both read the new Collapsed
        // value. Selecting an expanded row makes the list scroll to it; collapsing it selects -1.
        m_rallyArmy.ToggleVisibility();
        ShowInfoSign();
        List.SetSelectedEntry(m_rallyArmy.Collapsed ? -1 : Index, notify: true);
        return true;
    }

    /// <summary>Stores the participant at the click, because the row may show another one by the time the player answers the question.</summary>
    bool OnClickAction(UiButton button)
    {
        if (RallyId < 0 || !IsWaiting) return false;
        var (rally, player) = (RallyId, DisplayedPlayerId);
        // The cases go from the leader's own row to the leader's view of others, and then to the
        // viewer's own row. An army still marching to the rally is recalled by its march; one that
        // has arrived leaves the rally.
        if (IsPlayerInitiator && Index == 0) MessageBoxTools.ShowDisbandRallyWarning(CostsStamina, _ => Orders.Stop(rally));
        else if (IsPlayerInitiator) MessageBoxTools.ShowKickRallyParticipantWarning(m_playerName.Value, _ => Orders.Kick(rally, player));
        else if (!IsOwn) return false;
        else if (Rallies.GetPlayerRemainingMarchingTime(rally, player) > 0) return MarchOrders.Recall(Rallies.GetPlayerMarchId(rally, player));
        else return Orders.Leave(rally);
        return true;
    }

    bool OnClickSpeedUp(UiButton button)
    {
        if (!IsOwn) return false;
        SelectionModel.SetSelectedMarchId(Rallies.GetPlayerMarchId(RallyId, DisplayedPlayerId));
        OpenInventorySignal.Dispatch(UiInventoryContext.SpeedUpMarch, UiResourceType.Invalid, false, 0);
        return true;
    }

    bool OnClickJoin(UiButton button)
    {
        if (RallyId < 0) return false;
        // The first obstacle decides, in this order: stamina, membership, distance, phase. Missing
        // stamina and a target out of range show a message, the other two refuse silently, and all
        // four return false.
        if (!Data.StateModel.IsAffordable(UiResourceType.Stamina)) MessageBoxTools.ShowMissingStamina();
        else if (Rallies.AlreadyJoinedRally(RallyId)) return false;
        else if (!Data.WmMarchDataProvider.IsValidMarchDistance(Rallies.GetInitiatorLocation(RallyId))) MessageBoxTools.ShowOutOfMarchRange();
        else if (IsWaiting)
        {
            SelectRally();
            SetupArmySignal.Dispatch();
            return true;
        }
        return false;
    }

    void SelectRally()
    {
        SelectionModel.SelectPlainMarch();
        var selection = SelectionModel.RallySelectionData;
        // The id is stored twice because the army setup clears the selected one.
        // UiAllianceRallyDetailList restores the rally from the previous id when the player comes
        // back.
        selection.SelectedRallyId = selection.PreviousSelectedRallyId = RallyId;
        selection.SelectedRallyTargetType = Rallies.GetRallyTargetType(RallyId);
        selection.SelectedRallyTargetId = Rallies.GetRallyTargetId(RallyId);
        selection.SelectedRallyTargetChildId = Rallies.GetRallyTargetChildId(RallyId);
    }
}
