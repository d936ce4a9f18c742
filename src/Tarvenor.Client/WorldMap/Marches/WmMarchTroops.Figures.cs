using Tarvenor.Ui.Framework;
using Tarvenor.Vocabulary.Converters;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;
using Tarvenor.WorldMap.Figures;

namespace Tarvenor.WorldMap.Marches;

// Chooses the figures of the column and their order.
public sealed partial class WmMarchTroops
{
    const int SOLDIER_COUNT = 6, SOLDIERS_PER_ROW = 3;

    /// <summary>In tiles, from the middle of one figure to that of the next.</summary>
    [Authored] public float m_distanceBetweenGuardians = 0.9f, m_distanceAfterGuardians = 0.6f, m_distanceAfterTroops = 0.5f, m_troopOffsetSidewards = 0.16f;

    readonly List<TroopData> m_troopData = [];
    float m_groundSpeed;

    void SpawnTroops(MapDataMarch march)
    {
        if (Services.Marches.IsTradeMarch(march)) AddTroop(march, TroopAssets.Merchant, default);
        else if (Services.Marches.IsSpyMarch(march)) AddTroop(march, TroopAssets.Raven, default);
        else SpawnArmy(march);
        m_groundSpeed = 0;
    }

    /// <summary>A speed-up changes it on the way.</summary>
    void UpdateGroundSpeed()
    {
        float speed = Beeline.Length / Math.Max(1, MapDataMarch!.ArrivalAt - MapDataMarch.StartAt);
        if (speed == m_groundSpeed) return;
        m_groundSpeed = speed;
        foreach (var troop in m_troopData) troop.m_unit.GroundSpeed = speed;
    }

    /// <summary>Guardians walk first. Soldiers follow in rows of three, of which the middle one is half a row ahead.
    /// The last row is at the column's point.</summary>
    void SpawnArmy(MapDataMarch march)
    {
        var guardians = march.Army?.guardians ?? [];
        int soldiers = march.Type == WmMarchType.ReturningGuardian ? 0 : SOLDIER_COUNT;
        float frontOfSoldiers = soldiers == 0 ? 0 : (soldiers / SOLDIERS_PER_ROW - 0.5f) * m_distanceAfterTroops;
        for (int i = 0; i < guardians.Count; i++)
        {
            var unit = Services.Pools.GetMonsterRenderable();
            unit.InitializeAsMarchGuardian(Services.Pools, march, guardians[i].guardianId, guardians[i].evolutionLevel, Beeline.Direction,
                WmAnimationState.Walk);
            Add(unit, new(0, frontOfSoldiers + (soldiers == 0 ? 0 : m_distanceAfterGuardians) + (guardians.Count - 1 - i) * m_distanceBetweenGuardians));
        }
        for (int i = 0; i < soldiers; i++)
        {
            int place = i % SOLDIERS_PER_ROW, rowsBehind = soldiers / SOLDIERS_PER_ROW - 1 - i / SOLDIERS_PER_ROW;
            var offset = place == 0 ? new Vector2(0, 0.5f) : new Vector2(place == 1 ? -1 : 1, 0);
            offset = new(offset.X * m_troopOffsetSidewards, (rowsBehind + offset.Y) * m_distanceAfterTroops);
            AddTroop(march, TroopAssets.Of(AttributeOfSoldier(march.Army, (i + 0.5f) / soldiers)), offset);
        }
    }

    /// <summary>The soldiers stand for the kinds of troops in proportion to their numbers.</summary>
    /// <param name="share">Which soldier, from 0 (the first) to 1 (the last).</param>
    UiTroopAttribute AttributeOfSoldier(Shr.Army? army, float share)
    {
        float index = share * Services.Marches.GetTroopsAmount(MapDataMarch!);
        foreach (var troop in army?.troops ?? [])
        {
            index -= troop.amount;
            if (index < 0) return Services.Troops.GetAttribute(UiEnumHelper.Convert(troop.troopId));
        }
        return UiTroopAttribute.Infantry;
    }

    void AddTroop(MapDataMarch march, string type, Vector2 offset)
    {
        var unit = Services.Pools.GetTroopRenderable();
        unit.Initialize(Services.Pools, march, type, Theme.OnMap(WmRelations.Of(Services.Marches.GetMarchColorScheme(march))));
        Add(unit, offset);
    }

    void Add(IMarchTroopUnit unit, Vector2 offset)
    {
        unit.Enabled = false;
        unit.LookAt = Beeline.Direction;
        unit.AnimationState = WmAnimationState.Walk;
        m_troopData.Add(new(unit, offset));
    }
}
