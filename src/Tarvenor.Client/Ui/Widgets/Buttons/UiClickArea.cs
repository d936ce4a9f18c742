namespace Tarvenor.Ui.Widgets.Buttons;

/// Takes the pointer and is not seen.
public sealed class UiClickArea : EmptyGraphic;
