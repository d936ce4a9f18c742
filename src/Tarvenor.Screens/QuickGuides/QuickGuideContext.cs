using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.QuickGuides;

/// <summary>Opens the quick guide on a topic.</summary>
public sealed record QuickGuideContext(QuickGuideTabType m_tabToShow) : IDialogContext;
