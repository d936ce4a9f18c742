/*
 * Sends the order that makes the selected member leader, then reloads the rows of both members
 * once the server has answered.
 */
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Alliances.Overlays;

/// <summary>Transfers the leadership to another member.</summary>
public sealed class UiAllianceOverlayDialogTransferLeadership : UiAllianceOverlayDialogMember
{
    public override bool OnConfirmClicked(UiButton button)
    {
        // The id is kept from the click, but the row indexes are looked up when the answer
        // arrives.
        int member = SelectedMemberId;
        return Orders.ChangeMember(member, service => service.TransferLeadership(member), OnOrderDone(() =>
            ReloadRows(Data.AllianceDataProvider.GetMemberIndex(member), Data.AllianceDataProvider.GetMemberIndex(Data.PlayerDataProvider.GetId()))));
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        SetErrorText("base.alliances.transfer_leadership_hint", localize: true);
    }

    /// <summary>Reloads both members, because their ranks have changed.</summary>
    void ReloadRows(int first, int second)
    {
        // A negative index means that a member has no row. Otherwise one request covers both rows
        // and those between: indexes 7 and 2 give start 2 and count 6.
        if (first < 0 || second < 0) return;
        int start = Math.Min(first, second), count = Math.Abs(first - second) + 1;
        Orders.Load(service => service.ListMembers(start, count, forceNewData: false));
    }
}
