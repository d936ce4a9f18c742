namespace Tarvenor.Ui.Framework.Dialogs;

/// Whatever a feature hands to the dialog that it opens.
public interface IDialogContext;
