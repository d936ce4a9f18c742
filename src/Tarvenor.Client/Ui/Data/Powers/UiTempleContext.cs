using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Data.Powers;

/// <summary>Opens a temple on one tree. The power to show travels in the selection model.</summary>
public sealed record UiTempleContext(UiDivinePowerGroup m_divinePowerGroup) : IDialogContext;
