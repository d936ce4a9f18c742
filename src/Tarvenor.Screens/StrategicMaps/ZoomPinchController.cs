namespace Tarvenor.Ui.Screens.StrategicMaps;

/// <summary>Reads a pinch from the touches. The mouse wheel's pinch counts only if the wheel was turned over the strategic map.</summary>
public sealed class ZoomPinchController
{
    /// <summary>The engine turns a notch of the wheel into a pinch within so many frames.</summary>
    const int PINCH_DELAY_FRAMES = 2;

    float m_lastDistance;
    int m_wheelUntilFrame;

    public void AcceptWheel() => m_wheelUntilFrame = Time.Frame + PINCH_DELAY_FRAMES;

    /// <summary>The factor by which the fingers have spread since the last frame. False if there is no pinch, or it has only just begun.</summary>
    public bool GetZoomFactor(out float factor, out Vector2 center)
    {
        var previous = m_lastDistance;
        factor = 1;
        center = default;
        m_lastDistance = 0;
        if (Input.TouchCount != 2 || Input.GetTouch(0).Synthetic && Time.Frame > m_wheelUntilFrame) return false;

        Touch first = Input.GetTouch(0), second = Input.GetTouch(1);
        AcceptWheel();
        if (first.Phase == TouchPhase.Ended) return false;
        m_lastDistance = Vector2.Distance(first.Position, second.Position);
        if (previous < 1 || m_lastDistance < 1) return false;
        factor = m_lastDistance / previous;
        center = (first.Position + second.Position) / 2;
        return true;
    }
}
