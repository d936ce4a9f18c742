/*
 * Gives each dungeon a level flag and, while LastApostate is set, a pooled fire that is tracked by
 * the key of its tile.
 */
using Tarvenor.Core;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Shows dungeons with their level flags. A dungeon burns while only its last apostate is left.</summary>
public sealed class WmDungeonView() : WmEntityView<MapDataDungeon>(WmEntityType.Dungeon, EntityFlags.Dungeon)
{
    readonly Dictionary<long, SceneObject> m_burningDungeons = [];

    protected override void Decorate(MapDataDungeon dungeon, Vector3 position, bool isSelected)
    {
        AddBuildingMarker(dungeon.Position).Initialize(dungeon, BuildingMarkerPosition(position));
        // The fire follows LastApostate both ways. One that already burns is left alone, since a
        // second would overwrite its entry and the first could no longer be returned to the pool.
        if (!dungeon.LastApostate) ReleaseBurningDungeonEffect(dungeon.Position);
        else if (!m_burningDungeons.ContainsKey(KeyOf(dungeon.Position))) AddBurningDungeonEffect(dungeon.Position, position);
    }

    protected override void ReleaseDecorations(IntVector2 tile)
    {
        base.ReleaseDecorations(tile);
        ReleaseBurningDungeonEffect(tile);
    }

    void AddBurningDungeonEffect(IntVector2 tile, Vector3 position)
    {
        var effect = m_burningDungeons[KeyOf(tile)] = m_poolManager.GetBurningDungeon();
        effect.Transform.LocalPosition = position;
        effect.SetActive(true);
    }

    void ReleaseBurningDungeonEffect(IntVector2 tile)
    {
        // Does nothing for a tile without a fire, so callers need not check first.
        if (m_burningDungeons.Remove(KeyOf(tile), out var effect)) m_poolManager.ReleaseBurningDungeon(effect);
    }
}
