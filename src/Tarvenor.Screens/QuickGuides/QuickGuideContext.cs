using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.QuickGuides;

/// Opens the quick guide on a topic.
public sealed record QuickGuideContext(QuickGuideTabType m_tabToShow) : IDialogContext;
