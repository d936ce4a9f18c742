namespace Tarvenor.Ui.Hud.Overlays3D;

/// Keeps a rectangle over a place of the 3D scene, after the camera has moved.
[LateOrder(40)]
public sealed class UiOverlay3DAlignment : Component
{
    [Authored] public Vector3 m_targetPos;
    [Authored] public RectTransform? m_uiTransform;

    public bool HasUiTransform => m_uiTransform.Exists();

    public void SetUiTransform(RectTransform rect) => m_uiTransform = rect;

    /// Goes there at once.
    public void SetTargetPos(Vector3 worldPos)
    {
        m_targetPos = worldPos;
        if (HasUiTransform) UiOverlay3DHelper.ApplyToRectTransform(m_uiTransform!, reference: null, worldPos, camera: null);
    }

    /// <param name="target">Is moved if it has no rectangle of its own.</param>
    public void Refresh(Camera? camera = null, RectTransform? target = null, RectTransform? reference = null)
    {
        if (UiOverlay3DHelper.SkipUpdate || (m_uiTransform.OrNone() ?? target) is not { } rect) return;
        UiOverlay3DHelper.ApplyToRectTransform(rect, reference, m_targetPos, camera);
    }

    public float GetVisibility() => UiOverlay3DHelper.GetVisibility(m_targetPos);

    protected override void OnLateFrame() => Refresh();
}
