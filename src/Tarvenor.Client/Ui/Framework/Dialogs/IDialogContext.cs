namespace Tarvenor.Ui.Framework.Dialogs;

/// Marks the parameters that a dialog is opened with.
public interface IDialogContext;
