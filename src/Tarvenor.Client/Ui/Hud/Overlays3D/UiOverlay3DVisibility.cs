namespace Tarvenor.Ui.Hud.Overlays3D;

/// <summary>Fades a marker out while its position turns away from the camera.</summary>
[LateOrder(40)]
public sealed class UiOverlay3DVisibility : Component
{
    [Authored] public Vector3 m_targetPos;
    [Authored] public CanvasGroup m_canvasGroup;
    [Authored] public float m_preferredAlignment = UiOverlay3DHelper.FULL_ALIGNMENT, m_fadeOutFactor = UiOverlay3DHelper.FULL_ALIGNMENT;

    public bool IsVisible => m_canvasGroup.Alpha > 0;

    protected override void OnLateFrame() => m_canvasGroup.Alpha = UiOverlay3DHelper.GetVisibility(m_targetPos, m_preferredAlignment, m_fadeOutFactor);
}
