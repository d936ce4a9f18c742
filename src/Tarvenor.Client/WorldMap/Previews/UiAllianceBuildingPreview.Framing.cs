namespace Tarvenor.WorldMap.Previews;

// Moves the building into a part of the picture.
public sealed partial class UiAllianceBuildingPreview
{
    static readonly Vector3[] s_corners = new Vector3[4];

    /// <summary>In degrees.</summary>
    [Authored] public float m_cameraFOV = 25;
    [Authored] public float m_baseScale = 1;
    /// <summary>The width over the height that a building needs.</summary>
    [Authored] public float m_buildingAspect = 1.5f;
    /// <summary>The part of the picture in which the building stands; none for all of it.</summary>
    [Authored] public RectTransform? m_buildingAreaTransform;
    [Authored] public UiAllianceBuildingAreaByType[] m_uiAllianceBuildingAreaByType = [];

    (Vector2 Offset, float Scale, Vector2 Pixels) m_framing;

    /// <summary>How much smaller the building becomes to fit into the inner rectangle.</summary>
    public static float GetRelativeScale(Vector2 area, Vector2 inner, float buildingAspect) =>
        area.Y <= 0 ? 1 : MathF.Min(inner.X / buildingAspect, inner.Y) / area.Y;

    /// <summary>The shift of the lens that brings the building to the middle of the inner rectangle.</summary>
    public static Vector2 GetOffCenterCameraPosition(Rect area, Rect inner) =>
        area.Width == 0 || area.Height == 0 ? Vector2.One : Vector2.One - 2 * (inner.Center - area.Min) / area.Size;

    static Rect GetUIRect(RectTransform transform)
    {
        transform.WorldCorners(s_corners);
        return Rect.FromMinMax(new(s_corners[0].X, s_corners[0].Y), new(s_corners[2].X, s_corners[2].Y));
    }

    void SetBuildingAreaTransform(AllianceBuildingType type)
    {
        if (m_buildingAreaTransform == null || Array.Find(m_uiAllianceBuildingAreaByType, area => area.Type == type) is not { Transform: var template }) return;
        m_buildingAreaTransform.AnchorMin = template.AnchorMin;
        m_buildingAreaTransform.AnchorMax = template.AnchorMax;
        m_buildingAreaTransform.AnchoredPosition = template.AnchoredPosition;
        m_buildingAreaTransform.SizeDelta = template.SizeDelta;
    }

    /// <summary>True if the picture has to be taken again, also because its size has changed.</summary>
    bool FrameBuilding(AllianceBuildingPreviewScene scene)
    {
        var (offset, scale) = (Vector2.Zero, m_baseScale);
        var area = SceneObject.Rect!;
        if (m_buildingAreaTransform is { } inner)
        {
            scale *= GetRelativeScale(area.Size, inner.Size, m_buildingAspect);
            offset = GetOffCenterCameraPosition(GetUIRect(area), GetUIRect(inner));
        }
        var framing = (offset, scale, new Vector2(scene.m_camera.PixelWidth, scene.m_camera.PixelHeight));
        if (framing == m_framing) return false;
        m_framing = framing;
        scene.SetCameraData(offset, scale, m_cameraFOV);
        return true;
    }
}
