using Tarvenor.Core;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.WorldMap.Data;

/// <summary>Where a member of the player's alliance lives.</summary>
public readonly record struct AllianceMemberData(UiPlayerInfo m_playerInfo, IntVector2 m_coordinates);
