/*
 * Passes a click on with itself as the argument, so that a listener to several stars knows which
 * one was meant. It does not select itself: the listener decides that and calls SetSelected.
 */
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Framework.Boxes;

/// <summary>One of the stars of a rating.</summary>
public sealed class UiStarButton : UiBehaviour
{
    [Authored] public UiButton m_button;
    [Authored] public UiStyleSelector m_styleSelector;

    public event Action<UiStarButton>? OnClicked;

    public void SetSelected(bool selected) => m_styleSelector.SetType(selected ? UiStyleType.Selected : UiStyleType.Default);

    protected override void OnWake() => m_button.SetClickCallback(_ =>
    {
        OnClicked?.Invoke(this);
        return true;
    });
}
