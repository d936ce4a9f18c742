using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Alliances.Helps;

/// Who needs help, and how much of it the player has got himself.
public sealed class UiHelpRequestScreen : UiServerDrivenView
{
    [Authored] public UiAllianceHelpRequestList m_helpRequestList;
    [Authored] public UiAllianceSentHelpRequestList m_sentHelpRequestList;
}
