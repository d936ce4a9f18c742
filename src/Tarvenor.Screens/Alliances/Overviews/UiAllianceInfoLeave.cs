using Tarvenor.Model.Alliances;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Alliances.Overviews;

/// <summary>Leaves the alliance, or disbands it if the player is its leader. Not possible while the player has marches with other members.</summary>
public sealed class UiAllianceInfoLeave : UiAllianceView
{
    [Authored] public UiButton m_btLeave;
    [Authored] public ButtonPart m_look;

    [Inject] public AllianceOrders Orders { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_look.Caption!.Value = Localize(IsLeader ? "Disband" : "Leave");
    }

    protected override void OnWake()
    {
        base.OnWake();
        UpdateEventType(UiLogicEventType.AllianceData);
        m_btLeave.SetClickCallback(OnBtLeave);
        m_btLeave.SetOrder(AllianceOrders.MembershipKey);
    }

    /// <summary>Returns the end of the text keys that explain why the player cannot leave, or null if he can.</summary>
    static string? GetObstacle() =>
        IsLeader && Data.RallyInfoDataProvider.GetRallyCount() > 0 ? "disband_while_active_rally"
        : Data.RallyInfoDataProvider.IsPlayerPartOfAnyRally(Data.PlayerDataProvider.GetId()) ? "leave_while_active_in_rally"
        : Data.IncomingReportsDataProvider.IsBeingReinforced() ? "leave_while_being_reinforced"
        : Data.ExtendedMarchDataProvider.HasMarchOfType(UiMarchType.Reinforcement) ? "leave_while_reinforcing_ally"
        : null;

    bool OnBtLeave(UiButton button)
    {
        if (GetObstacle() is { } obstacle)
            MessageBox?.ShowInfo($"base.alliances.title_{obstacle}", $"base.alliances.body_{obstacle}", negative: true);
        else if (IsLeader)
            AllianceOverlayType.DisbandAlliance.OpenOverlay();
        else
            MessageBox?.ShowDialog("base.alliances.title_leaveAllianceConfirmation", "base.alliances.body_leaveAllianceConfirmation",
                _ => Orders.Leave(), _ => true, negative: false);
        return true;
    }
}
