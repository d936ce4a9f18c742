using Tarvenor.Core;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Tells the picker which monster or march a collider belongs to.</summary>
public sealed class WmMonsterCollider : Component
{
    [Authored] public WmMonster m_monsterData;

    public IntVector2 GridPos => m_monsterData.GridPos;
    public MapDataMarch? MarchData => m_monsterData.MarchData;
}
