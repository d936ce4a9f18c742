using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Alliances;

/// <summary>A page of the alliance dialog, and the state of the bars while it is open.</summary>
public sealed class AllianceSubScreen
{
    public AllianceSubScreenType m_screenType;
    public SceneObject m_screenRoot;
    public UiServerDrivenView? m_screenView;
    public List<UiActionButtonType> m_actionBarItems = [];
    public UiActionButtonType m_selectedActionBarItem = UiActionButtonType.Invalid;
    /// <summary>`Invalid` shows a close button instead.</summary>
    public AllianceSubScreenType m_backButtonTarget;
}
