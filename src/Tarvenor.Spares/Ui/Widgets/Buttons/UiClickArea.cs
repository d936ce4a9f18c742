namespace Tarvenor.Ui.Widgets.Buttons;

/// An invisible area that can be clicked.
public sealed class UiClickArea : EmptyGraphic;
