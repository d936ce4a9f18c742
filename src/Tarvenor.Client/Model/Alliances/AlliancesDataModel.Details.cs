namespace Tarvenor.Model.Alliances;

/// <summary>What only the page of an alliance shows: its leader, descriptions and level.</summary>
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
    /// <summary>-1 before the details are loaded.</summary>
    public int GetAllianceLevel(int id) => GetAllianceDetail(id)?.level ?? -1;
    /// <summary>-1 before the details are loaded.</summary>
    public long GetAllianceXp(int id) => GetAllianceDetail(id)?.experience ?? -1;
}
