namespace Tarvenor.Ui.Screens.StrategicMaps;

/// Reads a pinch from the touches. The mouse wheel's pinch counts only if the wheel was turned over the strategic map.
public sealed class ZoomPinchController
{
    float m_lastDistance;
    bool m_wheelAccepted;

    public void AcceptWheel() => m_wheelAccepted = true;

    /// The factor by which the fingers have spread since the last frame. False if there is no pinch, or it has only just begun.
    public bool GetZoomFactor(out float factor, out Vector2 center)
    {
        var previous = m_lastDistance;
        factor = 1;
        center = default;
        m_lastDistance = 0;
        if (Input.TouchCount != 2 || Input.GetTouch(0).Synthetic && !m_wheelAccepted) return false;

        Touch first = Input.GetTouch(0), second = Input.GetTouch(1);
        if (first.Phase == TouchPhase.Ended)
        {
            m_wheelAccepted = false;
            return false;
        }
        m_lastDistance = Vector2.Distance(first.Position, second.Position);
        if (previous < 1 || m_lastDistance < 1) return false;
        factor = m_lastDistance / previous;
        center = (first.Position + second.Position) / 2;
        return true;
    }
}
