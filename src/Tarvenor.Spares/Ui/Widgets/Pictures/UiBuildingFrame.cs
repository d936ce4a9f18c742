/*
 * Translates a construction state into one of three styles; OnWake and the State setter both go
 * through ShowState.
 */
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Pictures;

/// <summary>Styles the frame of a building's picture by the state of its construction.</summary>
public sealed class UiBuildingFrame : UiBehaviour
{
    public enum ImageState
    {
        InProgress = 0,
        Finished = 1,
        Locked = 2,
    }

    [Authored] public UiStyleSelector m_style;
    /// <summary>
    /// Writing this field directly leaves the style as it was; only the State property refreshes
    /// it.
    /// </summary>
    [Authored] public ImageState m_state;

    public ImageState State
    {
        get => m_state;
        set
        {
            if (value == m_state) return;
            m_state = value;
            ShowState();
        }
    }

    /// <summary>
    /// The setter skips a value equal to the present one, so the authored state needs this call to
    /// be shown.
    /// </summary>
    protected override void OnWake() => ShowState();

    void ShowState() => m_style.SetType(m_state switch
    {
        ImageState.Finished => UiStyleType.Selected,
        ImageState.Locked => UiStyleType.Disabled,
        _ => UiStyleType.Default,
    });
}
