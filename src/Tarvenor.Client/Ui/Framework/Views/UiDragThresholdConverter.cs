namespace Tarvenor.Ui.Framework.Views;

/// <summary>Sets the drag threshold in pixels from a physical distance, so that it is the same on every display.</summary>
public sealed class UiDragThresholdConverter : Component
{
    const float INCH_PER_CM = 0.39370078f;

    [Authored] public float m_dragThresholdCm = 1;

    /// <summary>Returns 0 if the display's DPI is unknown.</summary>
    public static int CmToPixel(float cm) => (int)MathF.Round(Screen.Dpi * cm * INCH_PER_CM);

    protected override void OnFirstFrame()
    {
        if ((EventSystem.Current ?? Get<EventSystem>()) is { } system) system.DragPixels = CmToPixel(m_dragThresholdCm);
    }
}
