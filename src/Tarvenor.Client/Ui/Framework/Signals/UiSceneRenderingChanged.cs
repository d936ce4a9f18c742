namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The scene behind the interface is drawn, or no longer.</summary>
public sealed class UiSceneRenderingChanged : Signal<bool>;
