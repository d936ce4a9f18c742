using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.QuickGuides;

/// <summary>Opens the quick guide on its topic. Going back returns to the screen that the button stands in.</summary>
public sealed class QuickGuideButton : Component
{
    [Authored] public QuickGuideTabType m_tabToOpen;
    [Authored] public UiButton m_button;

    protected override void OnWake() => m_button.SetClickCallback(_ =>
        UiView.DialogManager?.OpenWithParameters(DialogType.QuickGuide, new QuickGuideContext(m_tabToOpen), closeOthers: true, overrideAddToHistory: false)
            ?? false);
}
