namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>An invisible area that can be clicked.</summary>
public sealed class UiClickArea : EmptyGraphic;
