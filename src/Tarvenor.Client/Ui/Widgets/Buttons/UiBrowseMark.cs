namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>Marks a button that leads from page to page or from window to window, so that it can be clicked quickly although each one is new.</summary>
public sealed class UiBrowseMark : Component, IClickedInARow;
