using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Framework.Tooltips;

/// <summary>Opens a button's tooltip on a click, or when the mouse rests on the button. The tooltip closes when the mouse leaves.
/// After a click the mouse has to come anew, because the player has read the button by then.</summary>
public sealed class TooltipTrigger : Component, IPointerEnter, IPointerExit
{
    const float REST_SECONDS = 0.5f;

    Action? m_open;
    /// <summary>Seconds until the tooltip opens; 0 while nothing is counting down.</summary>
    float m_remaining;
    bool m_openedByRest;

    /// <param name="open">Opens the tooltip with the button's current content.</param>
    public static void AddTo(UiButton button, Action open)
    {
        AddHover(button, open);
        button.SetClickCallback(_ =>
        {
            open();
            return true;
        });
    }

    /// <summary>For a button that does something else when clicked.</summary>
    public static void AddHover(UiButton button, Action open) => button.SceneObject.GetOrAdd<TooltipTrigger>().m_open = open;

    public void OnPointerEnter(PointerEvent e) => m_remaining = REST_SECONDS;
    public void OnPointerExit(PointerEvent e) => Stop();

    protected override void OnFrame()
    {
        if (Input.TouchCount > 0) m_remaining = 0;
        if (m_remaining <= 0) return;
        m_remaining -= Time.UnscaledDelta;
        if (m_remaining > 0 || Get<Selectable>() is { IsInteractable: false }) return;
        m_openedByRest = true;
        m_open?.Invoke();
    }

    protected override void OnDisabled() => Stop();

    void Stop()
    {
        if (m_openedByRest) UiView.ToolTip.OrNone()?.Close();
        m_openedByRest = false;
        m_remaining = 0;
    }
}
