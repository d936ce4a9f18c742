using Tarvenor.Core;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Base class of the entities that cover several tiles.
/// Each is a clone of a template that stands in the middle of its area, and is not pooled.</summary>
/// <param name="modelSide">The tiles that the model covers along one side; it is scaled to the area.</param>
public abstract class WmAreaObject(EntityFlags type, WmEntityType entityType, float modelSide) : WmObject(type)
{
    static readonly List<MeshRenderer> s_parts = [];

    IntVector2 m_dimension;

    protected SceneObject? m_gameObject;

    /// <summary>An area of two by two has its middle on the anchor tile's own position.</summary>
    public override float GetOffsetX() => m_dimension.x / 2f - 1;
    public override float GetOffsetZ() => m_dimension.y / 2f - 1;
    public override WmEntityType GetEntityType() => entityType;

    protected static float ScaleFor(IntVector2 dimension, float modelSide) => Math.Min(dimension.x, dimension.y) / modelSide;

    public void Initialize(SceneObject template, IntVector2 dimension, in WmTilePlace place, IPoolMgr poolMgr)
    {
        m_dimension = dimension;
        m_gameObject = Life.Clone(template, poolMgr.Transform);
        m_gameObject.Transform.LocalScale = new(ScaleFor(dimension, modelSide));
        UpdatePosition(place);
    }

    public override bool IsMet(Ray ray, out float distance)
    {
        distance = float.PositiveInfinity;
        s_parts.Clear();
        m_gameObject?.GetAllInChildren(s_parts);
        foreach (var part in s_parts)
            if (part.IsMet(ray, out float met)) distance = MathF.Min(distance, met);
        return float.IsFinite(distance);
    }

    public override void Release(IPoolMgr poolMgr)
    {
        OnDisable(poolMgr);
        base.Release(poolMgr);
    }

    protected override void OnEnable(IPoolMgr poolMgr, WmMaterialState? materialState)
    {
        if (m_gameObject == null) return;
        m_gameObject.Transform.LocalPosition = m_position;
        m_gameObject.SetActive(true);
    }

    protected override void OnDisable(IPoolMgr poolMgr)
    {
        Life.Destroy(m_gameObject);
        m_gameObject = null;
    }
}
