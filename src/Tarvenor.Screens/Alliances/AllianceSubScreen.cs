using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Alliances;

/// A page of the alliance dialog, and the state of the bars while it is open.
public sealed class AllianceSubScreen
{
    public AllianceSubScreenType m_screenType;
    public SceneObject m_screenRoot;
    public UiServerDrivenView? m_screenView;
    public List<UiActionButtonType> m_actionBarItems = [];
    public UiActionButtonType m_selectedActionBarItem = UiActionButtonType.Invalid;
    /// `Invalid` shows a close button instead.
    public AllianceSubScreenType m_backButtonTarget;
}
