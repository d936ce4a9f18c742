namespace Tarvenor.Ui.Framework.Views;

/// Makes a press a drag after the same way of the hand on every screen.
public sealed class UiDragThresholdConverter : Component
{
    const float INCH_PER_CM = 0.39370078f;

    [Authored] public float m_dragThresholdCm = 1;

    /// 0 when the screen does not know how fine it is.
    public static int CmToPixel(float cm) => (int)MathF.Round(Screen.Dpi * cm * INCH_PER_CM);

    protected override void OnFirstFrame()
    {
        if ((EventSystem.Current ?? Get<EventSystem>()) is { } system) system.DragPixels = CmToPixel(m_dragThresholdCm);
    }
}
