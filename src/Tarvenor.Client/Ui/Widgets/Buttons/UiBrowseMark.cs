namespace Tarvenor.Ui.Widgets.Buttons;

/// Marks an arrow that leads from page to page, so that it can be clicked quickly although each page is a new one.
public sealed class UiBrowseMark : Component, IClickedInARow;
