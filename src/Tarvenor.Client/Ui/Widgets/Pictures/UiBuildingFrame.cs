/*
 * Translates the state of a building into a style type for the selector, once on waking and again
 * whenever State changes. Writing m_state directly does not restyle the frame.
 */
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Pictures;

/// Frames the picture of a building by how far it is.
public sealed class UiBuildingFrame : UiBehaviour
{
    public enum ImageState
    {
        InProgress = 0,
        Finished = 1,
        Locked = 2,
    }

    [Authored] public UiStyleSelector m_style;
    [Authored] public ImageState m_state;

    public ImageState State
    {
        get => m_state;
        set
        {
            // An equal value returns early, so repeated refreshes do not set the style again.
            if (value == m_state) return;
            m_state = value;
            ShowState();
        }
    }

    protected override void OnWake() => ShowState();

    void ShowState() => m_style.SetType(m_state switch
    {
        ImageState.Finished => UiStyleType.Selected,
        ImageState.Locked => UiStyleType.Disabled,
        _ => UiStyleType.Default,
    });
}
