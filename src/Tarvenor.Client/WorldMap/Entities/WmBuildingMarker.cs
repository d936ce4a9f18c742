/*
 * Places the flag, writes its level and styles it. Each public Initialize first calls the private
 * one, which positions the marker and sets the level beside an empty name. The style then follows
 * from the relation, while a dungeon gets the hostile theme with a skull.
 */
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Framework;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>The level flag of a city, farming ground or dungeon that has no name plate. Its colour tells whose the entity is.</summary>
public sealed class WmBuildingMarker : WmMarker
{
    [Authored] public WmPlate m_plate;

    public void Initialize(ICityDataProvider cities, MapDataCity city, Vector3 position)
    {
        Initialize(position, city.PalaceLevel);
        m_plate.SetStyle(WmRelations.Of(cities, city));
    }

    public void Initialize(IFarmingGroundDataProvider grounds, MapDataFarmingGround ground, Vector3 position)
    {
        Initialize(position, ground.Level);
        var relation = WmRelations.Of(grounds, ground);
        // Only a neutral ground carries the sign of its resource; with another relation the plate
        // gets that relation's own style.
        if (relation == Relation.Neutral) m_plate.SetStyle(Theme.Of(relation), WmRelations.SignOf(ground.ResourceType));
        else m_plate.SetStyle(relation);
    }

    public void Initialize(MapDataDungeon dungeon, Vector3 position)
    {
        Initialize(position, dungeon.Level);
        m_plate.SetStyle(Theme.Of(Relation.Hostile), Sign.Skull);
    }

    void Initialize(Vector3 position, int level)
    {
        Initialize(position);
        m_plate.SetTexts("", level);
    }
}
