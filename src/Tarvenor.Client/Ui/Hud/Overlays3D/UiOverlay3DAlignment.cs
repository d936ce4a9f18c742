namespace Tarvenor.Ui.Hud.Overlays3D;

/// <summary>Keeps a rectangle of the interface over a position in the 3D scene.</summary>
[LateOrder(40)]
public sealed class UiOverlay3DAlignment : Component
{
    [Authored] public Vector3 m_targetPos;
    [Authored] public RectTransform? m_uiTransform;

    public bool HasUiTransform => m_uiTransform.Exists();

    public void SetUiTransform(RectTransform rect) => m_uiTransform = rect;

    /// <summary>Also moves the rectangle at once.</summary>
    public void SetTargetPos(Vector3 worldPos)
    {
        m_targetPos = worldPos;
        if (HasUiTransform) UiOverlay3DHelper.ApplyToRectTransform(m_uiTransform!, reference: null, worldPos, camera: null);
    }

    /// <param name="target">The rectangle to move if `m_uiTransform` is not set.</param>
    public void Refresh(Camera? camera = null, RectTransform? target = null, RectTransform? reference = null)
    {
        if (UiOverlay3DHelper.SkipUpdate || (m_uiTransform.OrNone() ?? target) is not { } rect) return;
        UiOverlay3DHelper.ApplyToRectTransform(rect, reference, m_targetPos, camera);
    }

    public float GetVisibility() => UiOverlay3DHelper.GetVisibility(m_targetPos);

    protected override void OnLateFrame() => Refresh();
}
