namespace Tarvenor.Ui.Data.Alliances;

/// <summary>A player who wants to join an alliance.</summary>
public sealed class JoinRequestData
{
    public long m_id = -1;
    public string? m_name;
    public long m_power;
    public int m_avatar;
    public int m_vipLevel;
}
