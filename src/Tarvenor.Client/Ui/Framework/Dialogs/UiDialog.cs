namespace Tarvenor.Ui.Framework.Dialogs;

/// An overlay that arranges the bars above and below it.
public class UiDialog : UiOverlay;
