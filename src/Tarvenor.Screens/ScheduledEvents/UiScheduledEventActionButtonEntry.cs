/*
 * Shows one kind of deed as a captioned button and, on a click, dispatches that kind through a
 * signal; the list sets the kind through ActionButtonType.
 */
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>A button that leads to one kind of deed that earns points.</summary>
public sealed class UiScheduledEventActionButtonEntry : UiListEntry
{
    const string LOCA = "base.scheduled_event_action_buttons";

    [Inject] public ScheduledEventCallToActionSignal CallToActionSignal { get; set; }

    [Authored] public UiButton m_button;
    [Authored] public Text m_caption;

    /// <summary>
    /// Setting the type also writes the caption. The type's name forms two keys, ending in _lineA
    /// and _lineB, and the two texts are joined by a space. Renaming an enum value therefore
    /// requires renaming its keys.
    /// </summary>
    public UiScheduledEventStageActionButtonType ActionButtonType
    {
        get;
        set
        {
            field = value;
            m_caption.Value = $"{UiTextTools.Localize(LOCA, $"{value}_lineA", useCache: true)} {UiTextTools.Localize(LOCA, $"{value}_lineB", useCache: true)}";
        }
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_button.SetClickCallback(OnButtonClick);
    }

    bool OnButtonClick(UiButton button)
    {
        CallToActionSignal.Dispatch(ActionButtonType);
        return true;
    }
}
