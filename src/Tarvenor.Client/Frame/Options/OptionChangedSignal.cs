namespace Tarvenor.Frame.Options;

/// <summary>Raised with the option, its value, and whether the value means "on".</summary>
public sealed class OptionChangedSignal : Signal<OptionsModel.Option, float, bool>;
