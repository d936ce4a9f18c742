namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>Marks an arrow that leads from page to page, so that it can be clicked quickly although each page is a new one.</summary>
public sealed class UiBrowseMark : Component, IClickedInARow;
