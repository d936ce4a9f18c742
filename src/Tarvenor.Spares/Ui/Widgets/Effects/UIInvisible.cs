namespace Tarvenor.Ui.Widgets.Effects;

/// A graphic that takes the pointer and draws nothing.
public sealed class UIInvisible : EmptyGraphic;
