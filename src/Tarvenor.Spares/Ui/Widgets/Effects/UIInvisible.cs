namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>A graphic that takes the pointer and draws nothing.</summary>
public sealed class UIInvisible : EmptyGraphic;
