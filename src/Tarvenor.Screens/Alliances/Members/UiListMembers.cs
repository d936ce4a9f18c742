using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Screens.Alliances.Members;

/// <summary>The tabs for members and applications. Hidden for members who may not answer applications.</summary>
public sealed class UiListMembers : UiAllianceView
{
    [Authored] public SceneObject m_topButtons;
    /// <summary>The objects of each tab: the list, and the card of the selected player.</summary>
    [Authored] public SceneObject[] m_members = [], m_candidates = [];
    [Authored] public Toggle m_membersTab, m_candidatesTab;
    [Authored] public BadgePart m_candidatesCount;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (!Provider.IsPartOfAlliance()) return;           // the dialog leaves this page
        m_candidatesCount.Count = Provider.GetJoinRequestCount();
        bool isAllowed = Provider.HasPermission(UiAlliancePermission.ProcessInviteRequests);
        m_topButtons.SetActive(isAllowed);
        Show(candidates: isAllowed && m_candidatesTab.IsOn);
    }

    protected override void OnWake()
    {
        base.OnWake();
        UpdateEventType(UiLogicEventType.AllianceData);
        m_candidatesTab.Changed += Show;
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        AllianceId = Data.AllianceDataProvider.GetAllianceId();
        if (DialogManager?.GoingBack != true) m_membersTab.IsOn = true;         // an applicant's profile leads back to the applications
    }

    void Show(bool candidates)
    {
        foreach (var part in m_members) part.SetActive(!candidates);
        foreach (var part in m_candidates) part.SetActive(candidates);
    }
}
