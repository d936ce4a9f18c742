namespace Tarvenor.Ui.Framework.Signals;

/// The scene behind the interface is drawn, or no longer.
public sealed class UiSceneRenderingChanged : Signal<bool>;
