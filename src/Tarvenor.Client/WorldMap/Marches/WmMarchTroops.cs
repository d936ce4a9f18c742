using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Marches;

/// <summary>A column of figures that walks along the ribbon: guardians and soldiers, a merchant or a raven. It leaves at the edge of its origin.
/// At its target the figures vanish one after the other, or surround it and fight.</summary>
public sealed partial class WmMarchTroops : WmMarchBase
{
    /// <summary>How much of the way is left free at a farming ground, in tiles.</summary>
    const float DISTANCE_TO_FARMING_GROUND = 0.2f;
    /// <summary>The column's point comes a little nearer to the target than the figures may, so that all of them arrive.</summary>
    const float END_RADIUS_TOLERANCE_FACTOR = 0.9f;
    /// <summary>The room that any figure needs around its place, in tiles.</summary>
    const float FIGURE_RADIUS = 1;

    /// <summary>How much of the way is left free at other targets, and at the city that the march comes from.</summary>
    [Authored] public float m_entityRadius = 0.6f, m_homeTownRadius = 0.2f;

    float m_startRadius, m_endRadius;
    bool m_attacks, m_marchingToNeighborTile, m_isVisible;
    /// <summary>The first figures of the list that have reached the target.</summary>
    int m_troopsArrivedAtTarget;

    /// <summary>The middle of the column, but never a point beyond the target.</summary>
    public override Vector3 SnapPoint => GetLocalPosition(Middle);

    protected override Vector3 Offset => new(-0.5f, 0.1f, -0.5f);
    protected override Vector2 PositionOnBeeline => PointAt(PlaceOfColumn);

    /// <summary>In tiles from the origin, like all places on the way.</summary>
    float PlaceOfColumn => m_startRadius + Progress * (Beeline.Length - m_startRadius - END_RADIUS_TOLERANCE_FACTOR * m_endRadius);
    Vector2 Middle => PointAt(Math.Min(PlaceOfColumn + ColumnLength / 2, Beeline.Length));
    float ColumnLength => m_troopData.Count == 0 ? 0 : m_troopData[0].m_offset.Y;

    public override void Initialize(WmMarchServices services, MapDataMarch march)
    {
        base.Initialize(services, march);
        var marches = services.Marches;
        m_startRadius = marches.IsReturningFarmingMarch(march) ? DISTANCE_TO_FARMING_GROUND
            : marches.IsReturningMarch(march) ? m_entityRadius : m_homeTownRadius;
        m_endRadius = marches.IsApproachingFarmingMarch(march) ? DISTANCE_TO_FARMING_GROUND
            : marches.IsReturningMarch(march) || marches.IsTradeMarch(march) ? m_homeTownRadius
            : m_entityRadius;
        m_attacks = marches.IsApproachingFighterMarch(march);
        m_marchingToNeighborTile = marches.IsMarchToNeighborTile(march);
        m_troopsArrivedAtTarget = 0;
        m_isVisible = false;
        SpawnTroops(march);
        UpdatePosition();
        UpdateArrivals(atOnce: true);
    }

    public override void Release()
    {
        StopFighting();
        foreach (var troop in m_troopData) troop.m_unit.Release(Services.Pools);
        m_troopData.Clear();
        base.Release();
    }

    protected override void UpdateRenderer()
    {
        UpdateArrivals(atOnce: false);
        var middle = Middle;
        bool isVisible = Services.Viewport.IsVisible(middle.X, middle.Y, ColumnLength / 2 + m_entityRadius + FIGURE_RADIUS), wasVisible = m_isVisible;
        m_isVisible = isVisible;
        if (!isVisible && !wasVisible) return;
        UpdateGroundSpeed();
        bool isFightSeen = isVisible && m_isFighting && !m_shouldHideAnimation;
        m_fight.SetActive(isFightSeen);
        if (isFightSeen) m_fight.Transform.Position = CircleCentre;
        for (int i = 0; i < m_troopData.Count; i++)
        {
            var troop = m_troopData[i];
            bool isShown = isVisible && troop.m_visible && !m_shouldHideAnimation;
            troop.m_unit.Enabled = isShown;
            if (!isShown) continue;
            if (m_isFighting && i < m_troopsArrivedAtTarget) MoveOnCircle(troop);
            else Walk(troop);
        }
    }

    Vector2 PointAt(float place) => Beeline.StartPos + Beeline.Direction * place;

    void Walk(TroopData troop)
    {
        var toTheRight = new Vector3(Beeline.Direction.Y, 0, -Beeline.Direction.X);
        troop.m_unit.Position = GetLocalPosition(PointAt(PlaceOfColumn + troop.m_offset.Y)) + toTheRight * troop.m_offset.X;
    }

    /// <summary>The figures arrive in the order of the list.</summary>
    void UpdateArrivals(bool atOnce)
    {
        while (m_troopsArrivedAtTarget < m_troopData.Count)
        {
            var troop = m_troopData[m_troopsArrivedAtTarget];
            float left = Beeline.Length - PlaceOfColumn - troop.m_offset.Y, enough = m_endRadius + (m_isFighting ? FAN_OUT_DISTANCE : 0);
            bool isThere = left <= enough || m_attacks && m_marchingToNeighborTile;
            if (!isThere || m_attacks && !m_isFighting && !TryStartFighting()) return;
            if (m_attacks) PlaceUnitOnCircle(m_troopsArrivedAtTarget, atOnce);
            else troop.m_visible = false;
            m_troopsArrivedAtTarget++;
        }
    }
}
