namespace Tarvenor.Ui.Data.Alliances;

/// <summary>A member of an alliance as lists show one.</summary>
public sealed class AllianceMemberData
{
    public int m_id = -1;
    public string m_name = "";
    public long m_power = -1;
    public UiAllianceRank m_rank = UiAllianceRank.Invalid;
    public int m_avatar = -1;
    public int m_palaceLevel = -1;
    public int m_vipLevel = -1;
}
