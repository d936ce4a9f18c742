namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The screens on display need another amount of a resource.</summary>
public sealed class UiRequiredResourceChangedSignal : Signal<UiResourceType, int>;
