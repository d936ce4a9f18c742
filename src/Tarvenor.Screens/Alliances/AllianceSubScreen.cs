using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Alliances;

/// A page of the alliance dialog, and what the bars show with it.
public sealed class AllianceSubScreen
{
    public AllianceSubScreenType m_screenType;
    public SceneObject m_screenRoot;
    public UiServerDrivenView? m_screenView;
    public List<UiActionButtonType> m_actionBarItems = [];
    public UiActionButtonType m_selectedActionBarItem = UiActionButtonType.Invalid;
    /// `Invalid` shows a button that closes the dialog instead.
    public AllianceSubScreenType m_backButtonTarget;
}
