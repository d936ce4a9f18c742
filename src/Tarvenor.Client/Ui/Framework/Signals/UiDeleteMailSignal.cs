namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Deletes a mail.</summary>
public sealed class UiDeleteMailSignal : UiMailSignal;
