namespace Tarvenor.Ui.Framework.Signals;

/// The screens on display need another amount of a resource.
public sealed class UiRequiredResourceChangedSignal : Signal<UiResourceType, int>;
