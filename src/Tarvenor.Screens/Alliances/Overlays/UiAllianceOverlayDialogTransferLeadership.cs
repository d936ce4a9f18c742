using Tarvenor.Frame.Orders;
using Tarvenor.Model.Alliances;
using Tarvenor.Rules;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Alliances.Overlays;

/// <summary>Transfers the leadership to another member.</summary>
public sealed class UiAllianceOverlayDialogTransferLeadership : UiAllianceOverlayDialog
{
    [Authored] public Text m_playerName;

    protected override OrderKey? Order => AllianceOrders.KeyOfMember(SelectedMemberId);

    public override bool OnConfirmClicked(UiButton button)
    {
        int member = SelectedMemberId;
        return Orders.ChangeMember(member, service => service.TransferLeadership(member), OnOrderDone(() =>
            ReloadRows(Data.AllianceDataProvider.GetMemberIndex(member), Data.AllianceDataProvider.GetMemberIndex(Data.PlayerDataProvider.GetId()))));
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        m_playerName.Value = ForeignText.Clean(SelectedMemberName);
        SetErrorText("base.alliances.transfer_leadership_hint", localize: true);
    }

    /// <summary>Reloads both members, because their ranks have changed.</summary>
    void ReloadRows(int first, int second)
    {
        if (first < 0 || second < 0) return;
        int start = Math.Min(first, second), count = Math.Abs(first - second) + 1;
        Orders.Load(service => service.ListMembers(start, count, forceNewData: false));
    }
}
