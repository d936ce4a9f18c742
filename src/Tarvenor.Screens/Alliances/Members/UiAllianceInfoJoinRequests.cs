/*
 * Shows the requests to join the player's own alliance as rows, by wrapping each request as an
 * IAlliancePlayerData that the base class can filter, sort and fill in. AddListeners sets the
 * alliance id and asks the service for the requests, and updates of the alliance data then refill
 * the list through UpdateContent. That method also restores the selection and sets the headline
 * and the object for an empty list.
 */
using Tarvenor.Model.Alliances;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Alliances.Members;

/// <summary>The applications to join the player's alliance.</summary>
public sealed class UiAllianceInfoJoinRequests : UiAllianceInfoMemberListBase
{
    sealed class AlliancePlayerDataJoinRequest(JoinRequestData request) : IAlliancePlayerData
    {
        public long Id => request.m_id;
        /// <summary>
        /// A null name becomes empty, for which the row's OpenProfile returns false instead of
        /// dispatching.
        /// </summary>
        public string Name => request.m_name ?? "";
        public long Power => request.m_power;
        public int VipLevel => request.m_vipLevel;
        public UiAllianceRank Rank => UiAllianceRank.Invalid;
        public int Avatar => request.m_avatar;
    }

    [Authored] public Text m_candidateCount;
    [Authored] public SceneObject m_noJoinRequests;

    [Inject] public IAlliancesService Service { get; set; }

    /// <summary>Keeps the selected application selected as long as it exists. The one that takes its place is selected next.</summary>
    public override void UpdateContent(UiLogicEventType updateType)
    {
        int place = GetSelectedIndex();
        // Read before the base call, which refills the rows. The fallback -1 matches no row,
        // because the base class skips that id.
        long selected = (GetSelectedEntry() as UiAllianceInfoMemberEntry)?.PlayerOrJoinRequestId ?? -1;
        base.UpdateContent(updateType);
        int count = GetMemberCount(), same = m_activeEntryObjects.FindIndex(row => ((UiAllianceInfoMemberEntry)row).PlayerOrJoinRequestId == selected);
        // If the last of three rows was selected and its request is gone, Min(2, 2 - 1) selects
        // row 1. An empty list gives -1.
        SetSelectedEntry(same >= 0 ? same : Math.Min(place, count - 1), notify: true);
        m_noJoinRequests.SetActive(count == 0);
        m_candidateCount.Value = UiTextTools.Fill("base.alliances.JoinRequestsHeadline", count);
    }

    protected override int GetMemberCount() => Data.AllianceDataProvider.GetJoinRequestCount();
    protected override IAlliancePlayerData GetMember(int index) => new AlliancePlayerDataJoinRequest(Data.AllianceDataProvider.GetJoinRequest(index));

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.AllianceData);
    }

    /// <summary>The login data contains only the number of applications, so they are requested here.</summary>
    protected override void AddListeners()
    {
        base.AddListeners();
        // Comes before the request, because NotifyDirty is ignored while the id is -1.
        AllianceId = Data.AllianceDataProvider.GetAllianceId();
        Service.ListJoinRequests();
    }
}
