namespace Tarvenor.Frame.Options;

/// The option, its value, and whether that means on.
public sealed class OptionChangedSignal : Signal<OptionsModel.Option, float, bool>;
