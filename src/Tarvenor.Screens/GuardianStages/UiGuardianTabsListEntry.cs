/*
 * Reacts to changes of its selected and disabled state, which the tab list or a click brings
 * about. Selection switches the content first and then tells the listeners of two signals.
 */
using Tarvenor.Model.Gear.ScreenSignals;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>One tab of the guardian dialog. It also moves the stage's camera.</summary>
public sealed class UiGuardianTabsListEntry : UiTabListButton
{
    const float DISABLED_ALPHA = 0.4f;

    [Inject] public UiGuardianTabSelectedSignal GuardianTabSelectedSignal { get; set; }
    [Inject] public GuardianGearBreakAnimationsSignal GuardianGearBreakAnimationsSignal { get; set; }

    [Authored] public UiGuardianTabType m_type;
    [Authored] public UiGuardianTabs m_tabContentContainer;

    public UiGuardianTabType GetTabType() => m_type;

    protected override void OnSelectedStateChanged(bool selected)
    {
        if (selected) m_tabContentContainer.SetTabContent(m_type);
        base.OnSelectedStateChanged(selected);
        // Also sent when the tab loses its selection, then with false, so listeners have to check
        // the second value.
        GuardianTabSelectedSignal.Dispatch(m_type, selected);
        GuardianGearBreakAnimationsSignal.Dispatch();
    }

    protected override void OnDisabledStateChanged(bool disabled)
    {
        m_text.SceneObject.GetOrAdd<CanvasGroup>().Alpha = disabled ? DISABLED_ALPHA : 1;
        base.OnDisabledStateChanged(disabled);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // For a disabled tab the callback returns false before OnClick runs, so a click cannot
        // select it.
        m_button.SetClickCallback(button => !Disabled && OnClick(button));
    }
}
