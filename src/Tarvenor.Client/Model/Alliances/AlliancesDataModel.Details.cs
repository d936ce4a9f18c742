namespace Tarvenor.Model.Alliances;

/// What only the page of an alliance shows: its leader, descriptions and level.
public sealed partial class AlliancesDataModel
{
    public void UpdateDetail(Resp.AllianceDetail detail)
    {
        if (detail.alliance is not { } info) return;
        m_alliancesDetail[info.id] = detail;
        Update(info.Copy());
        AlliancesDetailDataModelChangedSignal.Dispatch(info.id);
    }

    public bool RemoveDetail(Resp.AllianceDetail detail)
    {
        if (detail.alliance is not { id: var id } || !m_alliancesDetail.Remove(id)) return false;
        AlliancesDetailDataModelChangedSignal.Dispatch(id);
        return true;
    }

    public Resp.AllianceDetail? GetAllianceDetail(int id) => m_alliancesDetail.GetValueOrNull(id);
    public Shr.PlayerInfo? GetAllianceOwner(int id) => GetAllianceDetail(id)?.owner;
    /// -1 before the details are loaded.
    public int GetAllianceLevel(int id) => GetAllianceDetail(id)?.level ?? -1;
    /// -1 before the details are loaded.
    public long GetAllianceXp(int id) => GetAllianceDetail(id)?.experience ?? -1;
}
