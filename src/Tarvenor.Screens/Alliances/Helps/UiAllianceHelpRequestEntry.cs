/*
 * Shows one ally's request and sends the player's help for it. Initialize fills the row and
 * remembers the request's id, which the click callback from OnFirstFrame uses later.
 */
using Tarvenor.Model.HelpRequests;
using Tarvenor.Rules;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Alliances.Helps;

/// <summary>A member's help request. The row is removed once the server has accepted the player's help.</summary>
public sealed class UiAllianceHelpRequestEntry : UiListEntry
{
    [Authored] public FacePart m_profileImage;
    [Authored] public Text m_memberName, m_taskInfo;
    [Authored] public UiButton m_helpButton;

    long m_requestId;

    [Inject] public HelpOrders Orders { get; set; }

    public void Initialize(Resp.HelpRequest request)
    {
        m_requestId = request.id;
        // Avatar numbers start at 1: a missing requester or an avatar of 0 gives avatar_1.
        m_profileImage.Show($"avatar_{Math.Max(1, request.requester?.avatar ?? 0)}", Theme.Of(Relation.Ally));
        m_memberName.Value = ForeignText.Clean(request.requester?.name ?? "");
        if (HelpTasks.Describe(request) is { } task) m_taskInfo.Value = task;
        // The key depends on the request, so it is set anew with each Initialize.
        m_helpButton.SetOrder(HelpOrders.KeyOf(m_requestId));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // The lambda reads the id at the time of the click, so one registration serves whichever
        // request the row shows.
        m_helpButton.SetClickCallback(_ => Orders.GrantHelp(m_requestId));
    }
}
