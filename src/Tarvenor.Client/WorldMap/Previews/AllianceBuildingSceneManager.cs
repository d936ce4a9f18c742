namespace Tarvenor.WorldMap.Previews;

/// <summary>Gives each preview of an alliance building a place of its own in the world: side by side, and far from everything else.</summary>
public sealed class AllianceBuildingSceneManager
{
    const int SPACE = 200;

    static readonly Vector3 s_scenePlacementOffset = new(0, -3000, 0);

    readonly Stack<SceneSlot> m_freeSlots = [];
    int m_sceneCount;

    /// <summary>Builds the scene as a child of the widget that shows it.</summary>
    public SceneSlot GetSceneForBuilding(SceneObject parent, AllianceBuildingType type, bool showTerrain)
    {
        if (!m_freeSlots.TryPop(out var slot)) slot = new(s_scenePlacementOffset + Vector3.UnitX * (SPACE * m_sceneCount++));
        slot.m_scene = AllianceBuildingPreviewScene.Create(parent, slot.m_offset, type, showTerrain);
        return slot;
    }

    public void ReleaseScene(SceneSlot slot)
    {
        Life.Destroy(slot.m_scene.OrNone()?.SceneObject);
        slot.m_scene = null;
        m_freeSlots.Push(slot);
    }

    /// <summary>A place, and the scene that stands there.</summary>
    public sealed class SceneSlot(Vector3 offset)
    {
        public readonly Vector3 m_offset = offset;
        public AllianceBuildingPreviewScene? m_scene;
    }
}
