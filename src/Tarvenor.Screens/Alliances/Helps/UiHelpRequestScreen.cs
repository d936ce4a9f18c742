using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Alliances.Helps;

/// <summary>The page for help requests: those of other members, and those of the player.</summary>
public sealed class UiHelpRequestScreen : UiServerDrivenView
{
    [Authored] public UiAllianceHelpRequestList m_helpRequestList;
    [Authored] public UiAllianceSentHelpRequestList m_sentHelpRequestList;
}
