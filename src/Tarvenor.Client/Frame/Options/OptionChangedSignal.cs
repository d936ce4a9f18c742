namespace Tarvenor.Frame.Options;

/// Raised with the option, its value, and whether the value means "on".
public sealed class OptionChangedSignal : Signal<OptionsModel.Option, float, bool>;
