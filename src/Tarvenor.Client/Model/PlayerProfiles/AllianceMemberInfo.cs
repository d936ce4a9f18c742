namespace Tarvenor.Model.PlayerProfiles;

/// <summary>The alliance of a player, and his rank there.</summary>
public readonly record struct AllianceMemberInfo(int m_allianceId, string? m_allianceTag, string? m_allianceName, UiAllianceRank m_playerRank);
