using Tarvenor.Ui.Data.Alliances;

namespace Tarvenor.Ui.Screens.Alliances.Members;

/// <summary>The members of any alliance.</summary>
public sealed class UiAllianceInfoMemberList : UiAllianceInfoMemberListBase
{
    sealed class AlliancePlayerDataAllianceMember(AllianceMemberData member) : IAlliancePlayerData
    {
        public long Id => member.m_id;
        public string Name => member.m_name;
        public long Power => member.m_power;
        public int VipLevel => member.m_vipLevel;
        public UiAllianceRank Rank => member.m_rank;
        public int Avatar => member.m_avatar;
    }

    /// <summary>Keeps the rows until the members are loaded, so that a profile leads back to the same place.</summary>
    public override void UpdateContent(UiLogicEventType updateType)
    {
        if (GetMemberCount() > 0) base.UpdateContent(updateType);
    }

    protected override int GetMemberCount() => Data.AllianceDataProvider.GetMemberCount(AllianceId);
    protected override IAlliancePlayerData GetMember(int index) => new AlliancePlayerDataAllianceMember(Data.AllianceDataProvider.GetMember(index));

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.AllianceMemberData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        if (DialogManager?.GoingBack != true) Clear();
    }

    /// <summary>The model holds the members of one alliance at a time.</summary>
    protected override void RemoveListeners()
    {
        base.RemoveListeners();
        Data.AllianceDataProvider.ResetMembers();
        DeselectAllEntries();           // otherwise the next click on the same member would do nothing
    }

    protected override void OnAllianceIdChanged()
    {
        Clear();
        base.OnAllianceIdChanged();
    }
}
