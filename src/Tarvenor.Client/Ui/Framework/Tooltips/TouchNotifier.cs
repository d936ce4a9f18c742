namespace Tarvenor.Ui.Framework.Tooltips;

/// <summary>Tells when a finger or the mouse button goes up, wherever that is.</summary>
public sealed class TouchNotifier : Component
{
    int m_enabledIn;

    public event Action? OnClick;

    protected override void OnEnabled() => m_enabledIn = Time.Frame;

    /// <summary>What switched this on may be the very touch that ends now. The control under the touch hears of its end first.</summary>
    protected override void OnLateFrame()
    {
        if (Time.Frame != m_enabledIn && Input.TouchCount > 0 && Input.GetTouch(0).Phase == TouchPhase.Ended) OnClick?.Invoke();
    }
}
