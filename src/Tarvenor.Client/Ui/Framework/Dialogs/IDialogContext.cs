namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>Marks the parameters that a dialog is opened with.</summary>
public interface IDialogContext;
