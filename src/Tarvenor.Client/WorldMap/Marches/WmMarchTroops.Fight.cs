using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Marches;

// Lets the figures of an attack surround their target. The first one strikes where it arrives; the others fan out behind it, walk around the target
// to their places, and join in.
public sealed partial class WmMarchTroops
{
    /// <summary>How far behind the first figure the others leave the ribbon, in tiles.</summary>
    const float FAN_OUT_DISTANCE = 0.9f;
    /// <summary>They hurry, so that all of them fight before the march ends.</summary>
    const float HASTE = 1.6f;

    /// <summary>The sound and the flashes of the fight, active while it is seen.</summary>
    [Authored] public SceneObject m_fight;

    bool m_isFighting, m_shouldHideAnimation;
    /// <summary>From the corner of the target's area to its middle.</summary>
    Vector3 m_targetCenterOffset;
    float m_circleRadius;

    Vector3 CircleCentre => GetLocalPosition(Beeline.EndPos) + m_targetCenterOffset;

    /// <summary>False for as long as the map does not know the target.</summary>
    bool TryStartFighting()
    {
        var march = MapDataMarch!;
        if (Services.Map.GetEntity(march.Target.x, march.Target.y) is not { } target) return false;
        var size = target.GetDimension();
        m_isFighting = true;
        m_shouldHideAnimation = !target.ShouldShowAttackAnimationForMarch(march);
        m_targetCenterOffset = new Vector3(size.x - 1, 0, size.y - 1) / 2;
        m_circleRadius = m_entityRadius + (Math.Max(size.x, size.y) - 1) / 2f;
        Services.TroopsAttacking.Dispatch(march.Id, march.Target, true);
        return true;
    }

    void StopFighting()
    {
        if (m_isFighting) Services.TroopsAttacking.Dispatch(MapDataMarch!.Id, MapDataMarch.Target, false);
        m_isFighting = m_shouldHideAnimation = false;
        m_fight.SetActive(false);
    }

    /// <summary>The places to the left and to the right of the first figure are taken in turn.</summary>
    void PlaceUnitOnCircle(int index, bool atOnce)
    {
        float arrival = MathF.Atan2(-Beeline.Direction.X, -Beeline.Direction.Y), step = MathF.Tau / m_troopData.Count * ((index + 1) / 2);
        var troop = m_troopData[index];
        troop.m_placeOnCircle = index % 2 == 0 ? arrival - step : arrival + step;
        troop.m_angle = atOnce ? troop.m_placeOnCircle : arrival;
        troop.m_radius = atOnce ? m_circleRadius : Math.Max(m_circleRadius, Beeline.Length - PlaceOfColumn - troop.m_offset.Y);
    }

    void MoveOnCircle(TroopData troop)
    {
        float step = HASTE * m_groundSpeed * Time.Delta;
        troop.m_radius = Approach(troop.m_radius, m_circleRadius, step);
        troop.m_angle = Approach(troop.m_angle, troop.m_placeOnCircle, step / troop.m_radius);
        var outwards = new Vector3(MathF.Sin(troop.m_angle), 0, MathF.Cos(troop.m_angle));
        var position = CircleCentre + outwards * troop.m_radius;
        bool isThere = troop.m_angle == troop.m_placeOnCircle && troop.m_radius == m_circleRadius;
        var heading = isThere ? -outwards : position - troop.m_unit.Position;
        troop.m_unit.Position = position;
        if (heading != Vector3.Zero) troop.m_unit.LookAt = new(heading.X, heading.Z);
        if (isThere && troop.m_unit.AnimationState != WmAnimationState.Attack) troop.m_unit.AnimationState = WmAnimationState.Attack;
    }

    static float Approach(float value, float target, float step) => MathF.Abs(target - value) <= step ? target : value + MathF.CopySign(step, target - value);
}
