using Tarvenor.Core;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Shows monsters, with a plate over each living one that is not selected.</summary>
public sealed class WmMonsterView() : WmEntityView<MapDataMonster>(WmEntityType.Monster, EntityFlags.Monster)
{
    /// <summary>False if no living monster is drawn on the tile.</summary>
    public bool SetMonsterAnimationState(IntVector2 tile, bool isAttacking)
    {
        if (GetRenderable(tile) is not WmMonsterRenderable monster) return false;
        monster.AnimationState = isAttacking ? WmAnimationState.Attack : WmAnimationState.Idle;
        return true;
    }

    protected override void Decorate(MapDataMonster monster, Vector3 position, bool isSelected)
    {
        if (monster.IsDead || isSelected) ReleaseUnitMarker(monster.Position);
        else AddUnitMarker(monster.Position).Initialize(monster, UnitMarkerPosition(position));
    }
}
