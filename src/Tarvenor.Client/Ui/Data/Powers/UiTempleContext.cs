using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Data.Powers;

/// Opens a temple on one tree. The power to show travels in the selection model.
public sealed record UiTempleContext(UiDivinePowerGroup m_divinePowerGroup) : IDialogContext;
